/** Commands that the service relays to TV apps. Keys and values of `REMOTE_COMMANDS` are equal. */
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

/** What a TV app does with sent content: play it now, replace its queue, or add to the queue. */
export const SEND_CONTENT_METHODS = {
  Play: 'Play',
  Replace: 'Replace',
  AddToQueue: 'AddToQueue',
} as const;

export type SendContentMethod = keyof typeof SEND_CONTENT_METHODS;
