export const errors = {
  enterValidUrl: 'Enter a valid url.',
  nameIsNotValid: 'The name must contain at least 3 characters',
};
