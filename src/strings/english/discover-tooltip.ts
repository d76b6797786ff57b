export const discoverTooltip = {
  learnMore: 'Learn More',
  gotIt: 'Got It!',
};
