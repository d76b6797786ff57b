/** Fields of the last sign-up form for each kind of member, and the request made from them. */
import type { NewUser } from '@/api/account';
import type { Confirm } from '@/components/forms/form/use-service-check';
import { toStoredPhone } from '@/models/phone-number';
import { isEmail } from '@/models/validators';
import type { SignUpParams } from '@/routes/route-params';

export type MemberKind = 'private' | 'artist' | 'curator' | 'organization';

/** The text of a field, and whether it is valid. */
export interface Entry {
  text: string;
  isValid: boolean;
  /** Validates a text that the service hasn't checked yet. */
  confirm?: Confirm;
}

interface Entries {
  firstName: Entry;
  lastName: Entry;
  organizationName: Entry;
  /** Describes an organisation of the type "other". */
  otherOrgType: Entry;
  email: Entry;
  url: Entry;
  username: Entry;
  city: Entry;
}

export interface AccountDraft extends Entries {
  country: string;
  /** State of the US; kept, but not sent, while another country is chosen. */
  state: string;
  orgType: string | null;
  contactName: string;
  contactTitle: string;
  contactEmail: string;
  /** Without the calling code. */
  phone: string;
  callingCode: string;
}

export const UNITED_STATES = 'United States';
export const OTHER_TYPE = 'OT';

const REQUIRED: Record<MemberKind, (keyof Entries)[]> = {
  private: ['firstName', 'lastName', 'email'],
  artist: ['firstName', 'lastName', 'email', 'url', 'city'],
  curator: ['firstName', 'lastName', 'email', 'url', 'city'],
  organization: ['organizationName', 'email', 'url', 'city'],
};

/** Values from earlier steps or a social account count as valid until they are edited. */
const given = (text = ''): Entry => ({ text, isValid: text !== '' });

export const startDraft = ({ fname, lname, email, country, orgType }: SignUpParams): AccountDraft => ({
  firstName: given(fname),
  lastName: given(lname),
  organizationName: given(),
  otherOrgType: given(),
  email: given(email),
  url: given(),
  username: given(),
  city: given(),
  country: country ?? '',
  state: '',
  orgType: orgType ?? null,
  contactName: `${fname?.trim() ?? ''} ${lname?.trim() ?? ''}`.trim(),
  contactTitle: '',
  contactEmail: email ?? '',
  phone: '',
  callingCode: '',
});

const isGood = ({ text, isValid }: Entry) => text !== '' && isValid;

export const isContactEmailWrong = ({ contactEmail }: AccountDraft) =>
  contactEmail !== '' && !isEmail(contactEmail);

export function isComplete(kind: MemberKind, draft: AccountDraft): boolean {
  if (!REQUIRED[kind].every((name) => isGood(draft[name]))) return false;
  if (!draft.country || (draft.country === UNITED_STATES && !draft.state)) return false;
  if (kind === 'artist') return !draft.username.text || draft.username.isValid;
  if (kind !== 'organization') return true;
  const isTypeKnown = draft.orgType === OTHER_TYPE ? isGood(draft.otherOrgType) : Boolean(draft.orgType);
  return isTypeKnown && !isContactEmailWrong(draft);
}

/** Validates what the service hasn't checked while it was typed; the fields show the errors. */
export async function confirmNames({ email, url, username }: AccountDraft): Promise<boolean> {
  const answers = await Promise.all([email, url, username].map(({ confirm }) => confirm?.() ?? true));
  return answers.every(Boolean);
}

function toOwnFields(kind: MemberKind, draft: AccountDraft, isSocial: boolean) {
  const names = { first_name: draft.firstName.text, last_name: draft.lastName.text };
  const place = { url: draft.url.text, city: draft.city.text };
  switch (kind) {
    case 'private':
      return { ...names, ...(isSocial && { city: null }) };
    case 'artist':
      return { ...names, ...place, username: draft.username.text || null };
    case 'curator':
      return { ...names, ...place };
    case 'organization':
      return {
        ...place,
        first_name: draft.organizationName.text,
        organization_type: draft.orgType ?? undefined,
        ...(draft.orgType === OTHER_TYPE && { organization_type_other: draft.otherOrgType.text }),
        contact_name: draft.contactName,
        contact_title: draft.contactTitle,
        contact_email: draft.contactEmail,
        contact_phone: toStoredPhone(draft.callingCode, draft.phone),
      };
  }
}

export function toNewUser(kind: MemberKind, draft: AccountDraft, params: SignUpParams): NewUser {
  const { title = '', password = null, provider, oid, accessToken } = params;
  return {
    titles: [title],
    email: draft.email.text,
    password,
    country: draft.country,
    ...(draft.country === UNITED_STATES && { state: draft.state }),
    ...(provider && { provider, oid, accessToken }),
    ...toOwnFields(kind, draft, Boolean(provider)),
  };
}

export const nameOf = (kind: MemberKind, { organizationName, firstName, lastName }: AccountDraft) =>
  kind === 'organization' ? organizationName.text : `${firstName.text.trim()} ${lastName.text.trim()}`;

/** Suggests the personal part of the member's URL. */
export const toUrlName = (name: string) => name.trim().split(' ').join('-').toLowerCase();
