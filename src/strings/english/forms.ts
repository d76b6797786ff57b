export const forms = {
  takeNote: 'Please note',
  discardContinue: 'Discard & Continue',
  unsavedChanges: 'The form you were editing has not been saved.',
  leave: 'Leave',
  stayOnPage: 'Stay on Page',
  cancel: 'Cancel',
  goBack: 'Back to Form',
};
