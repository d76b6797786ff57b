import { countryCodesArray } from '@/models/countries';
import type { Member } from '@/models/member';
import { organizationTypes } from '@/models/registration';
import { isOrganization, titlesReverse } from '@/models/roles';
import { translate } from '@/strings/translate';

/** What a member is, such as "Artist" or "Gallery"; undefined when unknown. */
export function getUserRole(
  organizationType?: string | null,
  otherOrganizationType?: string | null,
  titles?: readonly string[] | null,
): string | undefined {
  const title = titles?.[0];
  if (!title) return undefined;
  if (!isOrganization(title)) {
    const key = titlesReverse[title];
    return key && translate('roles')[key];
  }
  if (organizationType === 'OT') return otherOrganizationType || undefined;
  return organizationTypes.find(({ id }) => id === organizationType)?.name;
}

/** The country's ISO code, or the stored text when it isn't a known country. */
export const getCountryCode = (country?: string) => (country && countryCodesArray[country]) || country;

/** "Artist (FR)"; each half stands alone where the other is unknown. */
export function getRoleAndCountry(member: Partial<Member>): string {
  const role = getUserRole(member.organization_type, member.organization_type_other, member.titles);
  const country = getCountryCode(member.country);
  return [role, country && `(${country})`].filter(Boolean).join(' ');
}
