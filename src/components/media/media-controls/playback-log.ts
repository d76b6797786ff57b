import { PLAYER_STOP_REASONS } from '@/messaging/analytics/names';
import { logArtworkPlay, STOP_EVENT_KEY } from '@/messaging/analytics/playback-events';
import type { Channel } from '@/models/channel';
import type { PlayingItem } from '@/models/playing-item';
import { everySecond } from '@/platform/clock';

import { countProgress, countRound, countSeek, NOTHING_PLAYED } from './play-counters';
import { createStopEventStore } from './stop-event-store';

export type StopReason = (typeof PLAYER_STOP_REASONS)[keyof typeof PLAYER_STOP_REASONS];

/** The current state of the player, for analytics. */
export interface PlayScene {
  origin: string;
  appState: string;
  fullscreen: boolean;
  loopEnabled: boolean;
  castingDeviceConnected: boolean;
}

/** In seconds. */
const STORE_INTERVAL = 15;

/** Events only name the channel; they don't need its thousands of works. */
const withoutWorks = (channel: Channel | null) => channel && { ...channel, artworks: [], collections: [] };

/** Logs one playback of one work, from its first moment over all rounds to its end. */
export function createPlaybackLog(readScene: () => PlayScene, storageKey: string = STOP_EVENT_KEY) {
  let item: PlayingItem | undefined;
  let counters = NOTHING_PLAYED;
  let logStop: ReturnType<typeof logArtworkPlay> | undefined;
  let stopRenewing = () => {};
  const stopEvent = createStopEventStore(storageKey);

  const summary = (stopReason: StopReason) => ({
    ...readScene(),
    duration: counters.duration,
    totalDuration: counters.total,
    playedDuration: counters.furthest,
    loopsNumber: counters.rounds,
    stopReason,
  });
  const forgetStored = () => {
    stopRenewing();
    stopEvent.forget();
  };

  return {
    counters: () => counters,
    isRunning: () => Boolean(logStop),

    /** Sets the next work to play; `begin` then logs its start. */
    open(next: PlayingItem, duration = 0) {
      item = next;
      counters = { ...NOTHING_PLAYED, duration };
    },
    /** Logs the start; true only for the first call. */
    begin(trigger: string): boolean {
      if (logStop || !item) return false;
      logStop = logArtworkPlay({ ...item, ...readScene(), trigger });
      return true;
    },
    close(reason: StopReason) {
      forgetStored();
      logStop?.(summary(reason));
      logStop = undefined;
    },

    setDuration: (duration: number) => void (counters = { ...counters, duration }),
    progress: (position: number) => void (counters = countProgress(counters, position)),
    seek: (position: number) => void (counters = countSeek(counters, position)),
    /** Counts a finished round; another may follow. */
    endRound: () => void (counters = countRound(counters)),

    /** Saves a stop event in case the system ends the app in the background; with `again`, repeatedly. */
    keepStored(again: boolean) {
      stopRenewing();
      const storeNow = () => {
        if (item)
          stopEvent.store({
            artwork: item.artwork,
            channel: withoutWorks(item.channel),
            ...summary(PLAYER_STOP_REASONS.APP_CLOSE),
          });
      };
      storeNow();
      if (!again) return;
      let seconds = 0;
      stopRenewing = everySecond(() => {
        seconds += 1;
        if (seconds % STORE_INTERVAL === 0) storeNow();
      });
    },
    forgetStored,
  };
}
