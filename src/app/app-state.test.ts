/*
 * Sends a series of app states through the listener that `followAppState` registers and compares
 * the logged events. `openApp` comes first, as at a launch, so the first 'active' finds the app
 * already open and logs nothing.
 */
import { AppState, type AppStateStatus } from 'react-native';

import { setAppOrigin } from '@/messaging/analytics/app-origin';
import { logEvent } from '@/platform/analytics';
import { takeUpChatMessage } from '@/platform/support-chat';

import { followAppState, openApp } from './app-state';

jest.mock('@/platform/analytics');
jest.mock('@/platform/support-chat', () => ({ takeUpChatMessage: jest.fn(async () => undefined) }));

test('each opening of the app is logged once, and so is its end', () => {
  // The clock stands still unless the test moves it, which makes the durations exact: 5 seconds
  // for the first opening, 0 for the second.
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  openApp();
  followAppState();
  const [, change] = listen.mock.calls[0];
  // "Close App" is queued as a microtask, so the queue is emptied after each state.
  const goThrough = (...states: AppStateStatus[]) =>
    states.forEach((state) => {
      change(state);
      // No timer runs in the background.
      jest.runAllTicks();
    });

  goThrough('inactive', 'active');
  jest.setSystemTime(Date.now() + 5000);
  goThrough('inactive', 'background', 'background');
  setAppOrigin('Notification');
  goThrough('active');
  goThrough('background', 'active');
  // Once for each 'active', including the first one, which logs no opening.
  expect(takeUpChatMessage).toHaveBeenCalledTimes(3);
  const events = jest.mocked(logEvent).mock.calls;
  expect(events.map(([event, { Origin, 'Duration (s)': duration }]) => [event, Origin ?? duration])).toEqual([
    ['Open App', undefined],
    ['Close App', 5],
    ['Open App', 'Notification'],
    ['Close App', 0],
    ['Open App', undefined],
  ]);
});
