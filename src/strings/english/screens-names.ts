export const screensNames = {
  catalog: 'Catalog',
  member: 'Member',
  artcast: 'Devozor',
  artwork: 'Artwork',
  myArea: 'My Area',
  home: 'Home',
};
