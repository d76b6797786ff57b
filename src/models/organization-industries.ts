/** The industries that atmospheres are grouped by, as the service names them. */
export const ORGANIZATION_INDUSTRY = [
  'hospitality',
  'healthcare',
  'corporate-and-office-spaces',
  'retail',
  'education',
  'real-estate',
  'wellness-and-spa-centers',
  'event-venues',
  'restaurants',
  'public-spaces',
  'other',
] as const;
