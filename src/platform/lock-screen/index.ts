/** The current media on the phone's lock screen or in the browser's media controls, with buttons that call the app. */
export interface PlayingInfo {
  title: string;
  artist: string;
  /** The URL of a picture. */
  picture?: string;
  /** In seconds; a picture has none. */
  duration?: number;
}

/** A command that is missing has no button. */
export interface PlayerCommands {
  play?: () => void;
  pause?: () => void;
  seek?: (seconds: number) => void;
  next?: () => void;
  previous?: () => void;
}

const ACTIONS = {
  play: 'play',
  pause: 'pause',
  seek: 'seekto',
  next: 'nexttrack',
  previous: 'previoustrack',
} satisfies Record<keyof PlayerCommands, MediaSessionAction>;

let length = 0;

function setCommands(commands: PlayerCommands) {
  for (const name of Object.keys(ACTIONS) as (keyof PlayerCommands)[]) {
    const command = commands[name];
    const handler = command && (({ seekTime = 0 }: MediaSessionActionDetails) => command(seekTime));
    navigator.mediaSession.setActionHandler(ACTIONS[name], handler ?? null);
  }
}

export function showOnLockScreen(info: PlayingInfo, commands: PlayerCommands) {
  if (!navigator.mediaSession) return;
  const { title, artist, picture, duration = 0 } = info;
  length = duration;
  navigator.mediaSession.metadata = new MediaMetadata({
    title,
    artist,
    artwork: picture ? [{ src: picture }] : [],
  });
  setCommands(commands);
}

export function updateLockScreen({ paused, elapsed }: { paused?: boolean; elapsed?: number }) {
  if (!navigator.mediaSession) return;
  if (paused !== undefined) navigator.mediaSession.playbackState = paused ? 'paused' : 'playing';
  if (elapsed !== undefined && Number.isFinite(length) && length > 0)
    navigator.mediaSession.setPositionState({ duration: length, position: Math.min(elapsed, length) });
}

export function clearLockScreen() {
  if (!navigator.mediaSession) return;
  navigator.mediaSession.metadata = null;
  navigator.mediaSession.playbackState = 'none';
  setCommands({});
}
