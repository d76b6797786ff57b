import { AppState, type AppStateStatus } from 'react-native';

import { takeAppOrigin } from '@/messaging/analytics/app-origin';
import { logOpenApp } from '@/messaging/analytics/app-events';
import type { CloseEvent } from '@/messaging/analytics/log-analytics-event';
import { ANALYTICS_EVENTS } from '@/messaging/analytics/names';
import { takeUpChatMessage } from '@/platform/support-chat';
import { store } from '@/store/store';
import { setIsAppInBackground } from '@/store/video-player';

/** Logs "Close App"; set from "Open App" until then. */
let close: CloseEvent | undefined;

export function openApp() {
  close = logOpenApp(takeAppOrigin());
}

const noteState = (state: AppStateStatus) => store.dispatch(setIsAppInBackground(state !== 'active'));

function handleAppStateChange(state: AppStateStatus) {
  noteState(state);
  if (state === 'active') takeUpChatMessage().catch(() => undefined);
  if (state === 'active' && !close) {
    openApp();
  } else if (state === 'background' && close) {
    const pending = close;
    close = undefined;
    // Android pauses timers until the app returns.
    queueMicrotask(() => pending(ANALYTICS_EVENTS.CLOSE_APP, {}));
  }
}

export function followAppState(): () => void {
  // Android can close the screens in the background and create new ones while this code runs on.
  noteState(AppState.currentState);
  const subscription = AppState.addEventListener('change', handleAppStateChange);
  return () => subscription.remove();
}
