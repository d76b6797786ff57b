import {
  type PlaybackControlName,
  PlaybackNotificationManager as notification,
} from 'react-native-audio-api';

import type { PlayerCommands, PlayingInfo } from './index';

export type { PlayerCommands, PlayingInfo };

const CONTROLS = {
  play: 'play',
  pause: 'pause',
  seek: 'seekTo',
  next: 'nextTrack',
  previous: 'previousTrack',
} satisfies Record<keyof PlayerCommands, PlaybackControlName>;

let commands: PlayerCommands = {};
let isListening = false;
/** Android would show a cleared notice again with the next update. */
let isShown = false;

/** Adds one permanent listener for each button; it calls the current `commands`. */
function listen() {
  if (isListening) return;
  isListening = true;
  notification.addEventListener('playbackNotificationPlay', () => commands.play?.());
  notification.addEventListener('playbackNotificationPause', () => commands.pause?.());
  notification.addEventListener('playbackNotificationSeekTo', ({ value }) => commands.seek?.(value));
  notification.addEventListener('playbackNotificationNextTrack', () => commands.next?.());
  notification.addEventListener('playbackNotificationPreviousTrack', () => commands.previous?.());
}

// Ignores errors: playback continues without lock-screen controls if the phone refuses them or the permission is
// missing.
const attempt = (change: Promise<void>) => void change.catch(() => undefined);

export function showOnLockScreen(info: PlayingInfo, newCommands: PlayerCommands) {
  commands = newCommands;
  isShown = true;
  listen();
  const { picture, ...texts } = info;
  attempt(notification.show({ ...texts, artwork: picture, elapsedTime: 0, state: 'playing' }));
  for (const name of Object.keys(CONTROLS) as (keyof PlayerCommands)[])
    attempt(notification.enableControl(CONTROLS[name], Boolean(commands[name])));
}

export function updateLockScreen({ paused, elapsed }: { paused?: boolean; elapsed?: number }) {
  if (!isShown) return;
  const state = paused ? 'paused' : 'playing';
  attempt(
    notification.show({
      ...(paused !== undefined && { state }),
      ...(elapsed !== undefined && { elapsedTime: elapsed }),
    }),
  );
}

export function clearLockScreen() {
  commands = {};
  isShown = false;
  attempt(notification.hide());
}
