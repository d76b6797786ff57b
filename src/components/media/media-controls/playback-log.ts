import { PLAYER_STOP_REASONS } from '@/messaging/analytics/names';
import { logArtworkPlay, STOP_EVENT_KEY } from '@/messaging/analytics/playback-events';
import type { Channel } from '@/models/channel';
import type { PlayingItem } from '@/models/playing-item';
import { everySecond } from '@/platform/clock';

import { countProgress, countRound, countSeek, NOTHING_PLAYED } from './play-counters';
import { createStopEventStore } from './stop-event-store';

export type StopReason = (typeof PLAYER_STOP_REASONS)[keyof typeof PLAYER_STOP_REASONS];

/** How it plays at this moment. */
export interface PlayScene {
  origin: string;
  appState: string;
  fullscreen: boolean;
  loopEnabled: boolean;
  castingDeviceConnected: boolean;
}

/** In seconds. */
const STORE_INTERVAL = 15;

/** An event names the channel; it has no use for thousands of works. */
const withoutWorks = (channel: Channel | null) => channel && { ...channel, artworks: [], collections: [] };

/** One playback of one work: from its first moment, over all its rounds, to whatever ends it. */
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

    /** The next one to play; the report begins with its first moment. */
    open(next: PlayingItem, duration = 0) {
      item = next;
      counters = { ...NOTHING_PLAYED, duration };
    },
    /** True for the first moment. */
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
    /** Another round may follow. */
    endRound: () => void (counters = countRound(counters)),

    /** The app may be closed from here on without a word; `again` where it plays on meanwhile. */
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
