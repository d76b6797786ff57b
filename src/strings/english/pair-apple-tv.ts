export const pairAppleTV = {
  title: 'Pair with Apple TV app',
  step1BoldText: 'Search “Orvo Art” ',
  step1Text: 'on AppleTV App Store',
  step2BoldText: 'Download and install ',
  step2Text: 'the Orvo app on your Device',
  step3BoldText: 'Pair using QR scan ',
  step3Text: '(please follow the instructions on the screen).',
  step4Text: 'Start streaming art',
  actionButton: 'Scan QR on AppleTV',
  queueSentWithChanges: 'Please note that the playback queue on Apple TV will be played with some changes.',
};
