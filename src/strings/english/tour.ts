export const tour = {
  slide1Title: 'Welcome to Orvo',
  slide1Text: 'A world of digital art, on every screen you own.',
  slide2Title: 'Discover Art',
  slide2Text:
    'Browse artworks, artcasts and catalogs by artists, galleries and curators from around the world.',
  slide3Title: 'Save What You Love',
  slide3Text: 'Save artworks, follow artists, and find it all again in My Area.',
  slide4Title: 'Play on Any Screen',
  slide4Text: 'Cast art from your phone, or pair your TV and control it with the remote.',
  slide5Title: 'Collect Art',
  slide5Text: 'Buy or borrow limited editions and keep them safe in your vault.',
  slide6Title: 'Share Your Art',
  slide6Text: 'Upload your own artworks, create playlists, and share them with the people you choose.',
};
