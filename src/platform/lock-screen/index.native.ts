import { NativeModule, requireOptionalNativeModule } from 'expo';
import {
  type PlaybackControlName,
  type PlaybackNotificationInfo,
  PlaybackNotificationManager as notification,
} from 'react-native-audio-api';
import { Platform } from 'react-native';

import { closings } from '../video/closings';
import type { PlayerCommands, PlayingInfo } from './index';

export type { PlayerCommands, PlayingInfo };

const isIphone = Platform.OS === 'ios';

const CONTROLS = {
  play: 'play',
  pause: 'pause',
  seek: 'seekTo',
  next: 'nextTrack',
  previous: 'previousTrack',
} satisfies Record<keyof PlayerCommands, PlaybackControlName>;

type Button = Exclude<keyof PlayerCommands, 'seek'>;

/** Up to Android 12 the library ignores the buttons of its notice. */
declare class NoticeButtons extends NativeModule<{ press: (event: { button: Button }) => void }> {}

const noticeButtons = requireOptionalNativeModule<NoticeButtons>('NoticeButtons');

/** On iPhones the library turns these on, and they take the place of previous and next. */
const UNWANTED: PlaybackControlName[] = isIphone ? ['skipForward', 'skipBackward'] : [];

let commands: PlayerCommands = {};
let isListening = false;
/** What is shown. Android would show a cleared notice again with the next update. */
let notice: PlaybackNotificationInfo | undefined;

const RELEASE_MS = 1000;
let renewal: ReturnType<typeof setTimeout> | undefined;

/** On iPhones the video library clears the lock screen, whoever has filled it, when it releases a closed film. */
function renewSoon() {
  clearTimeout(renewal);
  renewal = setTimeout(() => notice && show(notice), RELEASE_MS);
}

/** Adds one permanent listener for each button; it calls the current `commands`. */
function listen() {
  if (isListening) return;
  isListening = true;
  if (isIphone) closings.add(renewSoon);
  noticeButtons?.addListener('press', ({ button }) => commands[button]?.());
  notification.addEventListener('playbackNotificationPlay', () => commands.play?.());
  notification.addEventListener('playbackNotificationPause', () => commands.pause?.());
  notification.addEventListener('playbackNotificationSeekTo', ({ value }) => commands.seek?.(value));
  notification.addEventListener('playbackNotificationNextTrack', () => commands.next?.());
  notification.addEventListener('playbackNotificationPreviousTrack', () => commands.previous?.());
}

let lastChange = Promise.resolve();

/**
 * iPhones carry out several calls at the same time, so that an older one can win: each waits for the one before. Ignores
 * errors: playback continues without lock-screen controls if the phone refuses them or the permission is missing.
 */
const attempt = (change: () => Promise<void>) => {
  lastChange = lastChange.then(change).catch(() => undefined);
};

function show(info: PlaybackNotificationInfo) {
  notice = info;
  attempt(() => notification.show(info));
  for (const name of UNWANTED) attempt(() => notification.enableControl(name, false));
  for (const name of Object.keys(CONTROLS) as (keyof PlayerCommands)[])
    attempt(() => notification.enableControl(CONTROLS[name], Boolean(commands[name])));
}

export function showOnLockScreen(info: PlayingInfo, newCommands: PlayerCommands) {
  commands = newCommands;
  listen();
  const { picture, ...texts } = info;
  show({
    // What is left out stays as it was for the work before.
    duration: 0,
    ...texts,
    // Android's library adds the picture once it has loaded, and ends the app if the notice is gone by then.
    ...(isIphone && { artwork: picture }),
    elapsedTime: 0,
    state: 'playing',
  });
}

export function updateLockScreen({ paused, elapsed }: { paused?: boolean; elapsed?: number }) {
  if (!notice) return;
  const change: PlaybackNotificationInfo = {
    ...(paused !== undefined && { state: paused ? 'paused' : 'playing' }),
    ...(elapsed !== undefined && { elapsedTime: elapsed }),
  };
  notice = { ...notice, ...change };
  attempt(() => notification.show(change));
}

export function clearLockScreen() {
  commands = {};
  notice = undefined;
  attempt(() => notification.hide());
}
