/**
 * Maps device types to readable names. Two keys share one name, so a name can't identify its type.
 */
export const deviceTypes = {
  tvOS: 'Apple TV',
  webOS: 'LG TV',
  androidTV: 'Android TV',
  webPlayer: 'Web Player',
  tizen: 'Samsung TV',
  tizenAATV: 'Samsung TV',
  minix: 'Minix',
};
