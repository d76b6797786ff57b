import { createPlaybackLog, type StopReason } from '@/components/media/media-controls/playback-log';
import {
  APP_STATE_ORIGINS,
  PLAYER_ACTIONS,
  PLAYER_ORIGINS,
  PLAYER_STOP_REASONS,
  PLAYER_TRIGGERS,
} from '@/messaging/analytics/names';
import { selectIsCasting } from '@/store/queue-selectors';
import { store } from '@/store/store';

import { logPlayerAction, type PlayerAction } from './log-player-action';

/** Logged without the position of the film. */
const SWIPES: PlayerAction[] = [
  PLAYER_ACTIONS.NEXT_SWIPE,
  PLAYER_ACTIONS.PREVIOUS_SWIPE,
  PLAYER_ACTIONS.CLOSE_FULLSCREEN_SWIPE,
];

/** Analytics of the app's player: for each work what started it, how long it played and what stopped it. */
export function createPlayReport() {
  let stopReason: StopReason = PLAYER_STOP_REASONS.CHANGE_ARTWORK;
  let trigger: string = PLAYER_TRIGGERS.MANUAL;
  /** Where the last command came from, if not from the sheet. */
  let origin: string | undefined;

  const log = createPlaybackLog(() => {
    const state = store.getState();
    const { collapsed, isAppInBackground, fullscreen, repeatMode } = state.videoPlayer;
    return {
      origin: origin ?? (collapsed ? PLAYER_ORIGINS.QUEUE_COLLAPSED : PLAYER_ORIGINS.QUEUE_EXPANDED),
      appState: isAppInBackground ? APP_STATE_ORIGINS.BACKGROUND : APP_STATE_ORIGINS.FOREGROUND,
      fullscreen,
      loopEnabled: repeatMode !== 'none',
      castingDeviceConnected: selectIsCasting(state),
    };
  });

  return {
    ...log,
    begin() {
      if (!log.begin(trigger)) return;
      trigger = PLAYER_TRIGGERS.MANUAL;
      origin = undefined;
      if (store.getState().videoPlayer.isAppInBackground) log.keepStored(true);
    },
    /** `reason` overrides the one set by `expectChange`. */
    close(reason = stopReason) {
      log.close(reason);
      stopReason = PLAYER_STOP_REASONS.CHANGE_ARTWORK;
    },
    /** The work has played to its end; it may loop. */
    endRound(isPictureInPicture = false) {
      log.endRound();
      origin = isPictureInPicture ? PLAYER_ORIGINS.PIP_MODE : undefined;
    },

    /** Sets the reason for the next change of work, before it happens. */
    expectChange(why: { reason?: StopReason; isAutomatic?: boolean; isFromLockScreen?: boolean }) {
      if (why.reason) stopReason = why.reason;
      if (why.isAutomatic) trigger = PLAYER_TRIGGERS.AUTO;
      if (why.isFromLockScreen) origin = PLAYER_ORIGINS.NATIVE_CONTROLS;
    },
    forgetOrigin: () => void (origin = undefined),

    logAction: (action: PlayerAction) => {
      if (SWIPES.includes(action)) return logPlayerAction(action);
      const { position, duration } = log.counters();
      logPlayerAction(action, { currentTime: position, duration });
    },
  };
}

/** Shared: the app has only one such player. */
export const playReport = createPlayReport();
