/**
 * Hints and titles for browsing art, with the notices that explain why videos stand still while
 * casting or the mobile player is in use.
 */
export const artTour = {
  castingPlaceholder: 'Videos are paused during AirPlay & Cast',
  playbackPlaceholder: 'Videos are paused during Mobile Player playback',
  scrollHint: 'Swipe up to see more art',
  zoomHint: 'Click to Zoom In/Out',
  hashtagsScreenTitle: 'Hashtag your way to inspiration!',
  suggestionsTitle: 'Recommended for You:',
  genresTitle: 'Saved Genres:',
};
