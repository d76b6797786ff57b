export const hints = {
  remoteMinimizeHint: ' to close and return.',
};
