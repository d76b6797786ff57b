export const manageMyAccount = {
  warningDeleteMessage:
    'This will delete your Orvo account on ALL devices and erase forever all of your content, playlists, metadata, and personalized settings.',
  warningDeleteNote: 'Please note: this action is irrevocable',
  otherOptions: 'Other options:',
  weAreSorry: 'We’re sorry to see you go,',
  deleteInputPlaceholder: 'Hi,\nPlease delete my account…',
  whyDoYouWish: 'why do you wish to delete your Orvo account?',
  deleteFooter:
    'After you submit your request, we will disable your account. It may take up to 7 days to fully delete and remove all your data.',
};
