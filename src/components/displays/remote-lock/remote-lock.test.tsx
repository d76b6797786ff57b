import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { getDeviceSettings } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';
import { systemAlert } from '@/platform/system-alert';
import { setLockParams } from '@/store/remote';
import { reset, store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { RemoteLockTouchable } from './remote-lock-touchable';

jest.mock('@/api/displays');
jest.mock('@/platform/system-alert');

const MINUTE = 60_000;
const onPress = jest.fn();

const lock = { IsLocked: true, UseLockCode: true, LockCode: '1234', LockContent: true, LockSettings: false };
const settings = { Info: {}, PlayerControls: { Lock: lock } };
const display = (id: number, fields = {}) =>
  ({ id, platform: 'tizen', settings, ...fields }) as DisplayDevice;

const NO_EDGES = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: 414, height: 896 },
};

const touchable = (device: DisplayDevice, change: object = { content: true }) => (
  <SafeAreaProvider initialMetrics={NO_EDGES}>
    <Provider store={store}>
      <AppearanceProvider>
        <RemoteLockTouchable {...change} deviceData={device} aria-label="Play" onPress={onPress} />
      </AppearanceProvider>
    </Provider>
  </SafeAreaProvider>
);

async function press() {
  fireEvent.click(screen.getByRole('button', { name: 'Play', hidden: true }));
  // The sheet's code is fetched when it first opens.
  await act(() => import('./lock-modal'));
}
const isAsking = () => screen.queryByRole('textbox') !== null;
const enter = (code: string) => {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: code } });
  act(() => void jest.advanceTimersByTime(1));
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => {
  // Every test begins with all tries.
  act(() => void jest.advanceTimersByTime(5 * MINUTE));
  store.dispatch(reset());
  jest.useRealTimers();
});

test('only what the lock guards asks for the code', async () => {
  const { rerender } = render(touchable(display(1), { setting: true }));
  await press();
  rerender(touchable(display(1), {}));
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
  rerender(touchable(display(1)));
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(isAsking()).toBe(true);
  enter('12');
  rerender(touchable(display(2)));
  expect((screen.getByRole('textbox', { hidden: true }) as HTMLInputElement).value).toBe('');
});

test('the right code runs the action, and can be spared for five minutes', async () => {
  render(touchable(display(1)));
  await press();
  enter('9999');
  expect(screen.getByText('Incorrect code. Please try again')).toBeTruthy();
  enter('1');
  expect(screen.queryByText('Incorrect code. Please try again')).toBeNull();
  fireEvent.click(screen.getByRole('checkbox'));
  enter('1234');
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
  act(() => void jest.advanceTimersByTime(5 * MINUTE));
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(store.getState().remote.lockParams.deviceCodeExemptions).toEqual([]);
});

test('five wrong codes, for whichever display, end the trying for five minutes', async () => {
  const { rerender } = render(touchable(display(1)));
  await press();
  ['1111', '2222', '3333', '4444'].forEach(enter);
  act(() => void jest.advanceTimersByTime(MINUTE));
  rerender(touchable(display(2)));
  await press();
  enter('5555');
  expect(systemAlert).not.toHaveBeenCalled();
  enter('1234');
  expect(systemAlert).toHaveBeenCalledWith('', 'Too many attempts, please try in 5 minutes');
  expect(onPress).not.toHaveBeenCalled();
  const { lockParams } = store.getState().remote;
  expect(lockParams.tryLater).toBe(true);
  expect(lockParams.tryLaterEnd).toBeLessThanOrEqual(Date.now() + 4 * MINUTE);

  act(() => void jest.advanceTimersByTime(4 * MINUTE));
  expect(store.getState().remote.lockParams.tryLater).toBe(false);
  // As after a restart: the flag was kept, the timers were not.
  act(() => void store.dispatch(setLockParams({ ...lockParams, tryLaterEnd: Date.now() + MINUTE })));
  enter('');
  enter('1234');
  expect(onPress).not.toHaveBeenCalled();
  act(() => void jest.advanceTimersByTime(MINUTE));
  enter('');
  enter('1234');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a press waits for the settings, and reads them again after a failure', async () => {
  jest.mocked(getDeviceSettings).mockResolvedValueOnce(undefined);
  render(touchable(display(1, { settings: undefined })));
  await act(async () => {});
  let answer = (_: unknown) => {};
  jest.mocked(getDeviceSettings).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  await press();
  await press();
  expect(onPress).not.toHaveBeenCalled();
  await act(async () => answer(settings));
  expect(isAsking()).toBe(true);
  expect(onPress).not.toHaveBeenCalled();
  expect(getDeviceSettings).toHaveBeenCalledTimes(2);
});
