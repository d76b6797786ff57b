/*
 * Ties one playback log to a page being current and to the app's state. The log opens when the
 * page becomes active and closes when it stops being so, with the reason announced through
 * `expectStop` or else one derived from the swipe's direction. Announcements are kept in refs, so
 * they must be made before the playback begins or the page changes.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { createPlaybackLog, type StopReason } from '@/components/media/media-controls/playback-log';
import {
  APP_STATE_ORIGINS,
  PLAYER_MODES,
  PLAYER_ORIGINS,
  PLAYER_STOP_REASONS,
  PLAYER_TRIGGERS,
  PLAYER_TYPES,
} from '@/messaging/analytics/names';
import { logActOnPlayer, STOP_EVENT_KEY } from '@/messaging/analytics/playback-events';
import type { PlayingItem } from '@/models/playing-item';
import { store } from '@/store/store';
import { setMiniPaused } from '@/store/video-player';

import type { Neighbours } from '../../opened-artwork';

/**
 * Reads the store at the time of the call instead of subscribing, so it gives current values and
 * causes no renders.
 */
const readScene = () => {
  const { isAppInBackground, miniPlayerFullscreen, airplayConnected } = store.getState().videoPlayer;
  return {
    origin: PLAYER_ORIGINS.ARTWORK_INGO_PAGE,
    appState: isAppInBackground ? APP_STATE_ORIGINS.BACKGROUND : APP_STATE_ORIGINS.FOREGROUND,
    fullscreen: miniPlayerFullscreen,
    loopEnabled: true,
    castingDeviceConnected: airplayConnected,
  };
};

/** Logs each playback of a preview once, from its start until the user leaves the work. */
export function usePreviewLog(item: PlayingItem, isActive: boolean, neighbours?: Neighbours) {
  const { key } = useRoute();
  // The initializer runs once per mount, so the log survives renders. The route's key keeps the
  // stored stop events of two routes apart.
  const [log] = useState(() => createPlaybackLog(readScene, `${STOP_EVENT_KEY}-${key}`));
  const trigger = useRef<string>(PLAYER_TRIGGERS.AUTOPLAY);
  const stopReason = useRef<StopReason>(undefined);

  // Clears what was announced during an earlier visit, so an old button press can't explain the
  // next start or stop.
  const open = useEffectEvent(() => {
    log.open(item);
    stopReason.current = undefined;
    trigger.current = PLAYER_TRIGGERS.AUTOPLAY;
  });
  const leave = useEffectEvent(() => {
    // `index` is this page and `current` the one now in front: leaving page 2 for page 3 is a
    // swipe to the next, for page 1 to the previous. Without neighbours it counts as previous.
    const isForward = neighbours && neighbours.current > neighbours.index;
    const swipe = isForward ? PLAYER_STOP_REASONS.NEXT_SWIPE : PLAYER_STOP_REASONS.PREVIOUS_SWIPE;
    log.close(stopReason.current ?? swipe);
  });
  useEffect(() => {
    if (isActive) open();
    else leave();
  }, [isActive]);
  // In the background, the stored stop event already covers the rest of the playback.
  useEffect(
    () => () => {
      if (AppState.currentState !== 'background') log.close(PLAYER_STOP_REASONS.CHANGE_SCREEN);
    },
    [log],
  );

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // A film that still loads isn't logged yet, but would start unseen.
      if (state === 'background') store.dispatch(setMiniPaused(true));
      if (!log.isRunning()) return;
      if (state === 'active') {
        log.forgetStored();
        stopReason.current = PLAYER_STOP_REASONS.CHANGE_ARTWORK;
      } else {
        // Also reached in the `inactive` state, which the first check leaves out; there, a film is
        // paused only if its playback is running.
        store.dispatch(setMiniPaused(true));
        log.keepStored(false);
      }
    });
    return () => subscription.remove();
  }, [log]);

  return {
    ...log,
    // Has to follow the spread, as it replaces the log's own `begin` with one that fills in the
    // trigger.
    begin: () => log.begin(trigger.current),
    expectManualStart: () => void (trigger.current = PLAYER_TRIGGERS.MANUAL),
    expectStop: (reason: StopReason) => void (stopReason.current = reason),
    /** Call before the action takes effect: the event contains the state before it. */
    logAction(action: string) {
      const { miniPlayerPaused, miniPlayerFullscreen } = store.getState().videoPlayer;
      const { position, duration } = log.counters();
      logActOnPlayer({
        action,
        paused: miniPlayerPaused,
        playerType: PLAYER_TYPES.PREVIEW,
        playerMode: miniPlayerFullscreen ? PLAYER_MODES.FULLSCREEN : undefined,
        currentTime: position,
        duration,
      });
    },
  };
}

export type PreviewLog = ReturnType<typeof usePreviewLog>;
