export const discoverCatalogs = {
  featured: 'Featured Catalogs',
  latest: 'Latest Catalogs',
  all: 'All Catalogs',
  changeView: 'Change View',
  subscribed: 'Added',
  curatedBy: 'Curated by',
  viewOptions: {
    featured: 'Featured',
    latest: 'Latest',
    all: 'All',
  },
};
