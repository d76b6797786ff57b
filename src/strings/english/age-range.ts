/**
 * Age answers that need words rather than numbers, including declining to answer.
 */
export const ageRange = {
  under: 'Under 18',
  preferNotToDisclose: 'Prefer not to disclose',
};
