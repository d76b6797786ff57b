export const from = {
  search: 'Search',
  collect: 'Collect',
  stream: 'Stream',
  discover: 'Discover',
  artTour: 'Art Tour',
  myArea: 'My Area',
  overview: 'Overview',
  displays: 'Displays',
  settings: 'Settings',
  remote: 'Remote',
};
