export const readyToPlay = {
  title1: 'Your Art is Live in 4K',
  title3: '(Find them anytime in My Area)',
};
