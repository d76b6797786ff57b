export const hints = {
  remoteMinimizeHint: 'Click "Minimize" to close and return.',
};
