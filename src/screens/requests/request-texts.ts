/** Requests that the staff carry out by hand. Their tools parse these texts, so every space counts. */
import { organizationTypes } from '@/models/registration';
import { isOrganization, titlesReverse } from '@/models/roles';
import type { Inquiry } from '@/routes/route-params';
import type { UserData } from '@/store/user-data';

/** Joins the lines, each indented by `blanks` spaces; empty lines stay empty. */
const layOut = (lines: string[], blanks = 16) =>
  `\n${lines.map((line) => line && ' '.repeat(blanks) + line).join('\n')}\n${' '.repeat(blanks - 4)}`;

/**
 * The space stays even if a part is missing: "Nord" without a last name gives "Nord ".
 */
export const getFullName = ({ first_name, last_name }: UserData) => `${first_name ?? ''} ${last_name ?? ''}`;

export const toEmailRequest = (user: UserData, email: string, message: string) =>
  layOut([
    'request to change email.',
    `id: ${user.id}.`,
    `name: ${getFullName(user)}.`,
    `current email: ${user.email}.`,
    `desired email: ${email}.`,
    `message user's: ${message}`,
  ]);

/**
 * What ChangeRole has collected; the sender's own data is passed separately.
 */
export interface RoleRequest {
  /** "1" to "5" */
  title: string;
  /**
   * An id from organizationTypes, such as "GA" for Gallery, or empty if none was chosen.
   */
  organizationType: string;
  additionalEmail: string;
  message: string;
}

/**
 * Roles are written as name and code, for example "collector(2)". An empty second address becomes
 * "-".
 */
export function toRoleRequest(user: UserData, request: RoleRequest) {
  const { title, organizationType, additionalEmail, message } = request;
  // Undefined if no type has this id; ChangeRole therefore keeps its button inactive until an
  // organisation has a type.
  const typeName = organizationTypes.find(({ id }) => id === organizationType)?.name;
  // The single space for other roles is truthy, so layOut indents it like a filled line and the
  // number of lines stays the same.
  return layOut([
    `id: ${user.id}.`,
    `name: ${getFullName(user)}.`,
    `email: ${user.email}.`,
    `addtional email: ${additionalEmail || '-'}.`,
    `current role: ${titlesReverse[user.title ?? '']}(${user.title}).`,
    `desired role: ${titlesReverse[title]}(${title}).`,
    isOrganization(title) ? `type role: ${typeName}` : ' ',
    `User's message: ${message}`,
  ]);
}

export function toInquiry(user: UserData, { chID, awID }: Inquiry, additionalEmail: string, message: string) {
  // A channel comes first, with the work beside it: chID "9" alone gives "CH ID: 9, AW ID: -",
  // awID 42 alone gives "AW ID: 42".
  const content = chID ? `CH ID: ${chID}, AW ID: ${awID ?? '-'}` : `AW ID: ${awID}`;
  return layOut([
    `Support Request: Content Inquiry - ${content}.`,
    '',
    'The user scanned the QR code of a hidden/unavailable content.',
    `channel ID: ${chID ?? '-'}.`,
    `artwork ID: ${awID ?? '-'}.`,
    `user ID: ${user.id}.`,
    `user name: ${user.display_name}.`,
    `current user email: ${user.email}.`,
    `additional user email: ${additionalEmail || '-'}.`,
    `message user's: ${message}`,
  ]);
}

/**
 * The platform is written in capitals, "ios" as "IOS". Organisations also go through getFullName
 * here, which leaves a space before the full stop.
 */
export const toDeletionRequest = (user: UserData, os: string, message: string) =>
  layOut([
    'Request to delete account from Mobile.',
    `OS: ${os.toUpperCase()}`,
    `id: ${user.id}.`,
    `name: ${getFullName(user)}.`,
    `current email: ${user.email}.`,
    `message user's: ${message}`,
  ]);

/**
 * Differs from the other texts: 12 blanks instead of 16, a full stop behind the message, and for
 * organisations first_name alone, without the trailing space of getFullName.
 */
export const toFreezeRequest = (user: UserData, message: string) =>
  layOut(
    [
      'Request to Freeze Account.',
      `id: ${user.id}.`,
      `name: ${isOrganization(user.title) ? user.first_name : getFullName(user)}.`,
      `current email: ${user.email}.`,
      `message user's: ${message}.`,
    ],
    12,
  );
