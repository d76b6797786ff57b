import { createPlaybackLog, type StopReason } from '@/components/media/media-controls/playback-log';
import {
  APP_STATE_ORIGINS,
  PLAYER_ORIGINS,
  PLAYER_STOP_REASONS,
  PLAYER_TRIGGERS,
} from '@/messaging/analytics/names';
import { selectIsCasting } from '@/store/queue-selectors';
import { store } from '@/store/store';

import { logPlayerAction, type PlayerAction } from './log-player-action';

/** What became of each work that the queue came to, and how the person got there. */
export function createPlayReport() {
  let stopReason: StopReason = PLAYER_STOP_REASONS.CHANGE_ARTWORK;
  let trigger: string = PLAYER_TRIGGERS.MANUAL;
  /** Where it was last steered from, if that wasn't the sheet. */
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
    /** `reason` holds over the one that was announced. */
    close(reason = stopReason) {
      log.close(reason);
      stopReason = PLAYER_STOP_REASONS.CHANGE_ARTWORK;
    },
    /** A round has ended; another may follow. */
    endRound(isPictureInPicture = false) {
      log.endRound();
      origin = isPictureInPicture ? PLAYER_ORIGINS.PIP_MODE : undefined;
    },

    /** Tells why the next change of work comes. */
    expectChange(why: { reason?: StopReason; isAutomatic?: boolean; isFromLockScreen?: boolean }) {
      if (why.reason) stopReason = why.reason;
      if (why.isAutomatic) trigger = PLAYER_TRIGGERS.AUTO;
      if (why.isFromLockScreen) origin = PLAYER_ORIGINS.NATIVE_CONTROLS;
    },
    forgetOrigin: () => void (origin = undefined),

    /** One of the controls over the film was used. */
    logAction: (action: PlayerAction) => {
      const { position, duration } = log.counters();
      logPlayerAction(action, { currentTime: position, duration });
    },
  };
}

/** The player inside the app is one alone. */
export const playReport = createPlayReport();
