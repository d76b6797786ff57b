export const memberAboutPage = {
  memberIsPrivate: 'The artist you are trying to view is a private member.',
  memberIsPrivateFollow: 'Following unavailable: This member has not enabled the follow option.',
  follow: 'Follow',
  share: 'Share Profile',
  shareAccount: 'Share Account',
  featuredArtworks: 'Featured in Artworks',
  featuredArtcasts: 'Featured in Artcasts',
  featuredPlaylists: 'Featured in Playlists',
  featuredCatalogs: 'Featured in Catalogs',
  myBio: 'My Bio',
  contacts: 'Contacts & Social:',
  contentIsPrivate: 'This content is currently private',
};
