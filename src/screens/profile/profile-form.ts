/** Values of the profile form, and the request made from them. */
import { countries } from '@/models/countries';
import type { User } from '@/models/member';
import type { UserData } from '@/store/user-data';

export interface ProfileForm {
  visible: boolean;
  organizationType: string;
  organizationTypeOther: string;
  /** The name, for organisations. */
  firstName: string;
  lastName: string;
  username: string;
  country: string;
  city: string;
  url: string;
  about: string;
  gender: string;
  ageRange: string;
  /** Calling code and number, digits only. */
  phone: string;
}

/** Missing values become empty, so that they don't count as edits. */
export const toProfileForm = (user: UserData): ProfileForm => ({
  visible: Boolean(user.visible),
  organizationType: user.organization_type ?? '',
  organizationTypeOther: user.organization_type_other ?? '',
  firstName: user.first_name ?? '',
  lastName: user.last_name ?? '',
  username: user.username ?? '',
  country: user.country ?? '',
  city: user.city ?? '',
  url: user.url ?? '',
  about: user.about ?? '',
  gender: user.gender ?? '',
  ageRange: user.age_range ?? '',
  phone: user.contact_phone ?? '',
});

/** Without these, the record isn't fully loaded: saving it would delete the rest. */
export const hasRequired = ({ firstName, url }: ProfileForm) => firstName !== '' && url !== '';

export const toChanges = (form: ProfileForm): Partial<User> => ({
  visible: form.visible,
  first_name: form.firstName,
  last_name: form.lastName,
  about: form.about,
  organization_type: form.organizationType,
  username: form.username,
  city: form.city,
  // Without a choice, the field shows the first country.
  country: form.country || countries[0],
  url: form.url,
  organization_type_other: form.organizationTypeOther,
  gender: form.gender,
  age_range: form.ageRange,
  contact_phone: form.phone,
});
