/** Orders that the service relays to TV apps. Each entry is its own text. */
const NAMES = [
  'PlayerPause',
  'PlayerResume',
  'PlayerVolumeDown',
  'PlayerVolumeUp',
  'PlayerMute',
  'PlayerUnmute',
  'PlayerShuffleOn',
  'PlayerShuffleOff',
  'PlayerLoopOn',
  'PlayerLoopOff',
  'PlayerBrightnessUp',
  'PlayerBrightnessDown',
  'PlayerNextAW',
  'PlayerPrevAW',
  'PlayerNextChannel',
  'PlayerPrevChannel',
  'PlayerToggleSidebar',
  'PlayerToggleAWInfo',
  'PlayerToggleChannel',
  'PlayerToggleCollection',
  'PlayerJumpToCH',
  'PlayerJumpToAW',
  'PlayerNavigationNowPlaying',
  'PlayerReboot',
  'PlayerRestart',
  'PlayerUpdateStatus',
  'PlayerSyncQueue',
  'PlayerSendChannelsAndArtworks',
  'PlayerPlay',
  'PlayerPlayWishlist',
  'PlayerPlayVault',
  'PlayerPlayPortfolio',
  'PlayerPlayEditorsPick',
  'PlayerPlayCreatedArtcasts',
  'PlayerPlaySubscribedArtcasts',
  'PlayerPlayCreatedCatalogs',
  'PlayerPlaySubscribedCatalogs',
  'PlayerDeleteAllDownloadedArtworks',
  'PlayerDeleteDownloadedArtwork',
  'PlayerDownloadArtwork',
] as const;

export type RemoteCommand = (typeof NAMES)[number];

export const REMOTE_COMMANDS = Object.fromEntries(NAMES.map((name) => [name, name])) as {
  [Name in RemoteCommand]: Name;
};

/** How a TV app takes what it is sent: now, in place of its queue, or after it. */
export const SEND_CONTENT_METHODS = {
  Play: 'Play',
  Replace: 'Replace',
  AddToQueue: 'AddToQueue',
} as const;

export type SendContentMethod = keyof typeof SEND_CONTENT_METHODS;
