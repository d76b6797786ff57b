export const gender = {
  male: 'Male',
  female: 'Female',
  other: 'Other',
  preferNotToDisclose: 'Prefer not to disclose',
};
