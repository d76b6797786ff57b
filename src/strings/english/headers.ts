export const headers = {
  streamHeader: 'Stream Art',
  collectHeader: 'Collect Art',
  myAreaHeader: 'My Area',
  collectHeaderText: 'Buy or borrow limited editions of digital art',
  addGenreToFavorites: 'Add Genre to Saved',
  followMembers: 'Follow Members',
};
