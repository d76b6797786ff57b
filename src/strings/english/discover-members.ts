export const discoverMembers = {
  featured: 'Featured Members',
  latest: 'Latest Members',
  all: 'All Members',
  changeView: 'Change View',
  viewOptions: {
    featured: 'Featured',
    latest: 'Latest',
    all: 'All',
  },
};
