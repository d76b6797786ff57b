/*
 * Checks when `useTvQueue` polls the TV, with fake timers, a real store and mocked requests. An
 * iPhone without notification permission has to poll while the app is active and the remote is
 * focused; on other platforms the same steps expect no reads at all. The steps share one mounted
 * component and build on each other, so their order matters.
 */
import { AppState, Platform } from 'react-native';
import { checkNotifications, type PermissionStatus } from 'react-native-permissions';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { getDeviceCurrentStatus } from '@/api/displays';
import { getQueueData } from '@/api/tv-commands';
import type { DeviceCurrentStatus } from '@/models/display';
import { setCurrent } from '@/store/remote';
import { store } from '@/store/store';

import { useTvQueue } from './use-tv-queue';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`. The value is read on each call, so the test can change it midway.
 */
let mockIsFocused: boolean;
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
}));
jest.mock('react-native-permissions', () => ({ checkNotifications: jest.fn() }));
jest.mock('@/api/displays');
jest.mock('@/api/tv-commands');

const readStatus = jest.mocked(getDeviceCurrentStatus);
const readQueue = jest.mocked(getQueueData);

const permit = (status: PermissionStatus) =>
  jest.mocked(checkNotifications).mockResolvedValue({ status, settings: {} });

function Remote() {
  useTvQueue();
  return null;
}
/**
 * A function, so that each call makes new elements: React would skip the update for an identical
 * one.
 */
const remote = () => (
  <Provider store={store}>
    <Remote />
  </Provider>
);

/** Returns how often the status and the queue are read within the time. */
async function readsWithin(seconds: number) {
  // Clears the counted calls but keeps the mocked answers, so each window counts from zero.
  jest.clearAllMocks();
  await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  return [readStatus, readQueue].map(({ mock }) => mock.calls.length);
}

test('an iPhone without notifications asks the TV that its remote shows, and nobody else asks', async () => {
  jest.useFakeTimers();
  const isIPhone = Platform.OS === 'ios';
  AppState.currentState = 'active';
  mockIsFocused = true;
  permit('blocked');
  readStatus.mockResolvedValue({ current_status: { currentArtwork: 3 } } as DeviceCurrentStatus);
  readQueue.mockResolvedValue([]);
  store.dispatch(setCurrent({ id: 5, platform: 'tvOS' }));
  let shown!: ReactTestRenderer;
  await act(async () => void (shown = create(remote())));
  // Lets the reads on mount pass, so that the next window counts only the repeated ones.
  await readsWithin(1);

  expect(await readsWithin(10)).toEqual(isIPhone ? [2, 2] : [0, 0]);
  expect(store.getState().remote.status.current_status?.currentArtwork).toBe(isIPhone ? 3 : undefined);

  AppState.currentState = 'background';
  expect(await readsWithin(10)).toEqual([0, 0]);
  AppState.currentState = 'active';

  // A slow call holds up the next ones, instead of being overtaken by them.
  readStatus.mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(() => resolve(undefined), 12_000)),
  );
  // The first window had two reads in 10 seconds. Here the 12-second answer is still pending when
  // the later turns come, so one read of each kind remains.
  expect(await readsWithin(15)).toEqual(isIPhone ? [1, 1] : [0, 0]);

  permit('granted');
  expect(await readsWithin(10)).toEqual([0, 0]);
  permit('blocked');

  mockIsFocused = false;
  // Changing the variable alone renders nothing; the update makes the hook read the new focus.
  await act(async () => shown.update(remote()));
  expect(await readsWithin(10)).toEqual([0, 0]);
  await act(async () => shown.unmount());
  jest.useRealTimers();
});
