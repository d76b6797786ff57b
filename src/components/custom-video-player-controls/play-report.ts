import { PLAYER_ORIGINS, PLAYER_STOP_REASONS, PLAYER_TRIGGERS } from '@/messaging/analytics/names';
import { logArtworkPlay } from '@/messaging/analytics/playback-events';
import type { Channel } from '@/models/channel';
import type { PlayingItem } from '@/models/playing-item';
import { store } from '@/store/store';

import { logPlayerAction, type PlayerAction } from './log-player-action';
import { countProgress, countRound, countSeek, NOTHING_PLAYED } from './play-counters';
import { forgetStopEvent, storeStopEvent } from './stored-stop-event';

type StopReason = (typeof PLAYER_STOP_REASONS)[keyof typeof PLAYER_STOP_REASONS];

const STORE_INTERVAL_MS = 15_000;

const readPlayer = () => store.getState().videoPlayer;

/** An event names the channel; it has no use for thousands of works. */
const withoutWorks = (channel: Channel | null) => channel && { ...channel, artworks: [], collections: [] };

/** One playback of one work: from its first moment, over all its rounds, to whatever ends it. */
export function createPlayReport() {
  let item: PlayingItem | undefined;
  let counters = NOTHING_PLAYED;
  let logStop: ReturnType<typeof logArtworkPlay> | undefined;
  let stopReason: StopReason = PLAYER_STOP_REASONS.CHANGE_ARTWORK;
  let trigger: string = PLAYER_TRIGGERS.MANUAL;
  /** Where it was last steered from, if that wasn't the sheet. */
  let origin: string | undefined;
  let storeTimer: ReturnType<typeof setInterval> | undefined;

  const scene = () => {
    const player = readPlayer();
    return {
      origin: origin ?? (player.collapsed ? PLAYER_ORIGINS.QUEUE_COLLAPSED : PLAYER_ORIGINS.QUEUE_EXPANDED),
      appState: player.isAppInBackground ? 'Background' : 'Foreground',
      fullscreen: player.fullscreen,
      loopEnabled: player.repeatMode !== 'none',
      castingDeviceConnected: player.airplayConnected || player.googleCastConnected,
    };
  };
  const summary = (reason: StopReason) => ({
    ...scene(),
    duration: counters.duration,
    totalDuration: counters.total,
    playedDuration: counters.furthest,
    loopsNumber: counters.rounds,
    stopReason: reason,
  });

  const keepStored = (again: boolean) => {
    clearInterval(storeTimer);
    const storeNow = () => {
      if (item)
        storeStopEvent({
          artwork: item.artwork,
          channel: withoutWorks(item.channel),
          ...summary(PLAYER_STOP_REASONS.APP_CLOSE),
        });
    };
    storeNow();
    if (again) storeTimer = setInterval(storeNow, STORE_INTERVAL_MS);
  };
  const forgetStored = () => {
    clearInterval(storeTimer);
    forgetStopEvent();
  };

  return {
    counters: () => counters,
    isRunning: () => Boolean(logStop),

    /** The next one to play; the report begins with its first moment. */
    open(next: PlayingItem, duration = 0) {
      item = next;
      counters = { ...NOTHING_PLAYED, duration };
    },
    begin() {
      if (logStop || !item) return;
      logStop = logArtworkPlay({ ...item, ...scene(), trigger });
      trigger = PLAYER_TRIGGERS.MANUAL;
      origin = undefined;
      if (readPlayer().isAppInBackground) keepStored(true);
    },
    /** `reason` holds over the one that was announced. */
    close(reason = stopReason) {
      forgetStored();
      logStop?.(summary(reason));
      logStop = undefined;
      stopReason = PLAYER_STOP_REASONS.CHANGE_ARTWORK;
    },

    setDuration: (duration: number) => void (counters = { ...counters, duration }),
    progress: (position: number) => void (counters = countProgress(counters, position)),
    seek: (position: number) => void (counters = countSeek(counters, position)),
    /** A round has ended; another may follow. */
    endRound(isPictureInPicture = false) {
      counters = countRound(counters);
      origin = isPictureInPicture ? PLAYER_ORIGINS.PIP_MODE : undefined;
    },

    /** Tells why the next change of work comes. */
    expectChange(why: { reason?: StopReason; isAutomatic?: boolean; isFromLockScreen?: boolean }) {
      if (why.reason) stopReason = why.reason;
      if (why.isAutomatic) trigger = PLAYER_TRIGGERS.AUTO;
      if (why.isFromLockScreen) origin = PLAYER_ORIGINS.NATIVE_CONTROLS;
    },
    forgetOrigin: () => void (origin = undefined),

    keepStored,
    forgetStored,

    /** One of the controls over the film was used. */
    logAction: (action: PlayerAction) =>
      logPlayerAction(action, { currentTime: counters.position, duration: counters.duration }),
  };
}

/** The player inside the app is one alone. */
export const playReport = createPlayReport();
