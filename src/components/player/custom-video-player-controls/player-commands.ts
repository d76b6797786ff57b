import { PLAYER_ACTIONS, PLAYER_STOP_REASONS } from '@/messaging/analytics/names';
import { store } from '@/store/store';
import { playNext, playPrevious, setMiniPaused, setPaused } from '@/store/video-player';

import { playReport } from './play-report';

export function play() {
  playReport.logAction(PLAYER_ACTIONS.PLAY);
  store.dispatch(setPaused(false));
  // Only one of the two players (this one and the preview on a work's page) may play at a time.
  store.dispatch(setMiniPaused(true));
}

export function pause() {
  playReport.logAction(PLAYER_ACTIONS.PAUSE);
  store.dispatch(setPaused(true));
}

const STEPS = {
  next: { action: PLAYER_ACTIONS.NEXT, reason: PLAYER_STOP_REASONS.NEXT, go: playNext },
  previous: { action: PLAYER_ACTIONS.PREVIOUS, reason: PLAYER_STOP_REASONS.PREVIOUS, go: playPrevious },
  nextBySwipe: { action: PLAYER_ACTIONS.NEXT_SWIPE, reason: PLAYER_STOP_REASONS.NEXT_SWIPE, go: playNext },
  previousBySwipe: {
    action: PLAYER_ACTIONS.PREVIOUS_SWIPE,
    reason: PLAYER_STOP_REASONS.PREVIOUS_SWIPE,
    go: playPrevious,
  },
};

export function step(way: keyof typeof STEPS, { isFromLockScreen = false } = {}) {
  const { action, reason, go } = STEPS[way];
  playReport.logAction(action);
  playReport.expectChange({ reason, isFromLockScreen });
  store.dispatch(go());
}
