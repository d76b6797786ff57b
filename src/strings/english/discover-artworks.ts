/**
 * Texts for browsing artworks. The same three views have long names at the top level and short
 * ones in `viewOptions`.
 */
export const discoverArtworks = {
  featured: 'Featured Artworks',
  latest: 'Latest Artworks',
  all: 'All Artworks',
  changeView: 'Change View',
  shortMonth: 'mo',
  viewOptions: {
    featured: 'Featured',
    latest: 'Latest',
    all: 'All',
  },
};
