/** What the controls without a text of their own are called, for people who hear the screen. */
export const controls = {
  showPassword: 'Show password',
  hidePassword: 'Hide password',
  clearText: 'Clear text',
  showHelp: 'Show help',
  hideHelp: 'Hide help',
  callingCode: 'Country calling code',
  selectCallingCode: 'Select country calling code',
  webPage: 'Web page',
  previousPage: 'Previous page',
  nextPage: 'Next page',
  previousArtwork: 'Previous artwork',
  nextArtwork: 'Next artwork',
  uploadArt: 'Upload art',
};
