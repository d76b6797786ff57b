export const myAreaNoContent = {
  artcastsTitle: 'Added Artcasts',
  artcastsDescription: 'To display the Devozor in the highest resolution, and with no watermark, click Save.',
  artcastsButtonText: 'Explore Artcasts',
  favoritesTitle: 'Saved Artworks',
  favoritesDescription: 'Save the artworks you like, and you will find them all here.',
  playlistsTitle: 'Playlists',
  playlistsDescription:
    'A playlist is a selection of artworks that will be displayed on your screen one after another. You can create a new playlist at any time on your Orvo app and add artworks to it.',
  playlistsButtonText: 'Add artworks to a Playlist',
  vaultTitle: 'Vault & NFT',
  vaultDescription:
    'A Vault is an Orvo user’s private and secure storage space dedicated for preserving, storing, cataloging, and collecting digital assets.',
  vaultButtonText: 'Upload Artworks',
  portfolioTitle: 'Portfolio',
  portfolioDescription:
    'My Portfolio is Orvo artists’ and galleries’ private and secure dedicated area for uploading, cataloging, and managing artworks for transfer, loan, artcast, or sale.',
  portfolioButtonText: 'Upload Artworks',
  catalogsTitle: 'Added Catalogs',
  catalogsDescription:
    'A catalog is a selection of artworks grouped under a specific theme and is available to users for viewing, loans, and purchases. The catalog will display with a watermark unless purchased.',
  catalogsButtonText: 'Add Catalogs',
  displaysTitle: 'Displays',
  displaysDescription:
    '(1) Mobile - Cast art from your mobile app using AirPlay (iOS) or Cast (android).\n(2) AppleTV - Download and install the Orvo app from the AppStore on your AppleTV. \n(3) Samsung TV - Download and install the Tizen Player App on your Samsung TV screen.',
  displaysButtonText: 'Add New Display',
  displaysAdditionButtonText: 'Scan QR on TV',
};
