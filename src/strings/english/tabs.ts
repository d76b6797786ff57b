export const tabs = {
  discover: 'Discover',
  search: 'Search',
  myArea: 'My Area',
};
