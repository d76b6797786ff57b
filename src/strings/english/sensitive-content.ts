export const sensitiveContent = {
  title: 'This Artwork may contain graphic content',
  allowSensitive: 'Allow sensitive content',
  goSettings: 'Go to Settings',
  areYouSure: 'Are you sure?',
  includeAll: {
    T: 'We will include this definition on all 13+ rated artworks on the platform.',
    M: 'We will include this definition on all 17+ rated artworks on the platform.',
    A: 'We will include this definition on all 18+ rated artworks on the platform.',
  },
};
