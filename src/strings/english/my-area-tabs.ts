export const myAreaTabs = {
  all: 'All',
  myArt: 'My Art',
  playlists: 'Playlists',
  Displays: 'Displays',
};
