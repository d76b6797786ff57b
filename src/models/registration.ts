import { translate } from '@/strings/translate';

export type SocialProvider = 'facebook' | 'google' | 'apple';

/** The choices of the sign-up forms, with the values that the service stores for them. */
export interface RegistrationRole {
  name: string;
  /** Absent for roles that lead to a page of their own instead of a form. */
  title?: string;
  /** Null: the form asks for it. */
  orgType?: string | null;
}

const roleNames = translate('roles');

export const REGISTRATION_ROLES = {
  ART_FAN: { name: roleNames.artFan, title: '4' },
  COLLECTOR: { name: roleNames.collector, title: '2' },
  ARTIST: { name: roleNames.artist, title: '1' },
  CURATOR: { name: roleNames.curator, title: '3' },
  BUSINESS: { name: roleNames.businessVenue, title: '5', orgType: 'BS' },
  ORGANIZATION: { name: roleNames.artOrganization, title: '5', orgType: null },
  GALLERY: { name: roleNames.artGallery, title: '5', orgType: 'GA' },
  ARTIST_STUDIO: { name: roleNames.artistStudio, title: '5', orgType: 'AS' },
  OTHER_ORGANIZATION: { name: roleNames.enterprise },
} satisfies Record<string, RegistrationRole>;

export const AGE_RANGES = [
  { text: translate('ageRange').under, value: '<18' },
  { text: '18-24', value: '18-24' },
  { text: '25-34', value: '25-34' },
  { text: '35-44', value: '35-44' },
  { text: '45-54', value: '45-54' },
  { text: '55-64', value: '55-64' },
  { text: '64+', value: '>64' },
  { text: translate('ageRange').preferNotToDisclose, value: 'avoid' },
];

export const GENDERS = [
  { text: translate('gender').male, value: 'male' },
  { text: translate('gender').female, value: 'female' },
  { text: translate('gender').other, value: 'other' },
  { text: translate('gender').preferNotToDisclose, value: 'avoid' },
];

/** What `organization_type` of an organisation can be; "OT" comes with a free text. */
export const organizationTypes = [
  { id: 'BS', name: 'Business' },
  { id: 'GA', name: 'Gallery' },
  { id: 'AS', name: 'Artist Studio' },
  { id: 'IN', name: 'Institution' },
  { id: 'MU', name: 'Museum' },
  { id: 'AR', name: 'Archive' },
  { id: 'AC', name: 'Academy' },
  { id: 'AE', name: 'Art Event' },
  { id: 'HO', name: 'Public Installation' },
  { id: 'OT', name: 'Other' },
];
