/** What the service sends for a role or a title: a number, its text, or nothing. */
type Code = number | string | null | undefined;

const is = (value: Code, code: number) => Number(value) === code;

/** `role_id` of a user: the rank that the service's staff gave the account. */
export const roles = { admin: 1, basic: 2, pro: 3 } as const;

export const rolesReverse = { 1: 'admin', 2: 'basic', 3: 'pro' } as const;

/** `title` of a user: what kind of member the person signed up as. */
export const titles = { artist: 1, collector: 2, curator: 3, artFan: 4, organization: 5 } as const;

export type TitleKey = keyof typeof titles;

/** Keys of the `roles` texts and of the configuration files that choose content by title. */
export const titlesReverse: Readonly<Record<number | string, TitleKey | undefined>> = {
  1: 'artist',
  2: 'collector',
  3: 'curator',
  4: 'artFan',
  5: 'organization',
};

/** The titles as analytics and the support chat know them. */
export const titlesReverseCapitalize: Readonly<Record<number | string, string | undefined>> = {
  1: 'Artist',
  2: 'Collector',
  3: 'Curator',
  4: 'Art Fan',
  5: 'Organization',
};

/** `organization_type` of an organization, as the configuration files name it under `organizations`. */
export const orgTypes: Readonly<Record<string, string | undefined>> = {
  AC: 'academy',
  AR: 'archive',
  AE: 'artEvent',
  GA: 'gallery',
  HO: 'publicInstallation',
  IN: 'institution',
  MU: 'museum',
  BS: 'business',
  AS: 'artistStudio',
  OT: 'other',
};

export const isAdmin = (roleId: Code) => is(roleId, roles.admin);
/** Curators hold the role "pro"; the title "curator" gives no rights. */
export const isCurator = (roleId: Code) => is(roleId, roles.pro);

export const isArtist = (title: Code) => is(title, titles.artist);
export const isArtFan = (title: Code) => is(title, titles.artFan);
export const isOrganization = (title: Code) => is(title, titles.organization);
export const isBusiness = isOrganization;
export const isBusinessOrganization = (title: Code, organizationType: string | null | undefined) =>
  isOrganization(title) && organizationType === 'BS';
/** Whether people of this kind show works of their own; businesses only collect. */
export const isPortfolioAvailable = (title: Code, organizationType: string | null | undefined) =>
  isArtist(title) || (isOrganization(title) && !isBusinessOrganization(title, organizationType));
export const isPrivateUser = (title: Code) => !isOrganization(title);
