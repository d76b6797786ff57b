/**
 * Tells people that controlling their displays from here is still to come.
 */
export const comingSoon = {
  comingSoon: 'Coming Soon!',
  stayTuned: 'Stay tuned',
  control: 'Soon you will control your displays from here.',
};
