/**
 * A short notice for being offline, and a longer one with advice.
 */
export const connection = {
  noConnection: 'No connection',
  checkConnection: 'You seem to be offline, please check your network connection',
};
