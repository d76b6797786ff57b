/*
 * Renders locked controls with the real store and theme, and drives them as a person would: press,
 * type the code, wait. The displays API and the system alert are mocked, so each test decides when
 * and how the settings arrive. The clock is simulated, as exemptions and the wait after wrong
 * codes depend on it. The first half covers the code dialog and its limits, the rest covers
 * settings that come late, fail or are outdated, and the cover over the content.
 */
import type { ReactNode } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { REHYDRATE } from 'redux-persist';

import { getDeviceSettings } from '@/api/displays';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import type { DisplayDevice } from '@/models/display';
import { systemAlert } from '@/platform/system-alert';
import { addDeviceToCodeExemptions, setCurrent, setSettings } from '@/store/remote';
import { reset, store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { RemoteLockTouchable } from './remote-lock-touchable';

jest.mock('@/api/displays');
jest.mock('@/platform/system-alert');

const MINUTE = 60_000;
/**
 * Shared by the tests, hence the clearing of mocks before each one.
 */
const onPress = jest.fn();

/**
 * Guards the content but not the settings, so one display serves for both cases.
 */
const lock = { IsLocked: true, UseLockCode: true, LockCode: '1234', LockContent: true, LockSettings: false };
const settings = { Info: {}, PlayerControls: { Lock: lock } };
/**
 * `fields` comes last so that a test can take the settings away again with `settings: undefined`.
 */
const display = (id: number, fields = {}) =>
  ({ id, platform: 'tizen', settings, ...fields }) as DisplayDevice;

/**
 * With known metrics the provider renders its children at once; otherwise it waits for a
 * measurement that doesn't come here.
 */
const NO_EDGES = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: 414, height: 896 },
};

const around = (children: ReactNode) => (
  <SafeAreaProvider initialMetrics={NO_EDGES}>
    <Provider store={store}>
      <AppearanceProvider>{children}</AppearanceProvider>
    </Provider>
  </SafeAreaProvider>
);
const touchable = (device: DisplayDevice, change: object = { content: true }) =>
  around(<RemoteLockTouchable {...change} deviceData={device} aria-label="Play" onPress={onPress} />);

async function press() {
  // `hidden` also finds the button while an open dialog hides the rest from screen readers.
  fireEvent.click(screen.getByRole('button', { name: 'Play', hidden: true }));
  // The sheet's code is fetched when it first opens.
  await act(() => import('./lock-modal'));
}
/**
 * The code field is the one text box here, so it stands for the open dialog.
 */
const isAsking = () => screen.queryByRole('textbox') !== null;
async function enter(code: string) {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: code } });
  // The code is checked asynchronously, through the stored tries. Advancing the clock by 1 ms also
  // lets those promises finish.
  await act(() => jest.advanceTimersByTimeAsync(1));
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears recorded calls, not the answers given to a mock. `mockResolvedValue` and
  // `mockImplementation` outlast their test.
  jest.clearAllMocks();
});
afterEach(() => {
  // The count of wrong codes lives outside the store and isn't reset with it. The test that uses
  // up all tries therefore has a display id of its own.
  store.dispatch(reset());
  jest.useRealTimers();
});

test('only what the lock guards asks for the code', async () => {
  // Neither press may ask: the lock leaves settings alone, and a control without `content` or
  // `setting` isn't guarded at all.
  const { rerender } = render(touchable(display(1), { setting: true }));
  await press();
  rerender(touchable(display(1), {}));
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
  rerender(touchable(display(1)));
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(isAsking()).toBe(true);
  // Half a code, so nothing is checked yet. It must not carry over when the same control is given
  // another display.
  await enter('12');
  rerender(touchable(display(2)));
  expect((screen.getByRole('textbox', { hidden: true }) as HTMLInputElement).value).toBe('');
});

test('the right code runs the action, and can be spared for five minutes', async () => {
  render(touchable(display(1)));
  await press();
  await enter('9999');
  expect(screen.getByText('Incorrect code. Please try again')).toBeTruthy();
  // Typing again takes the error away, before the code is complete.
  await enter('1');
  expect(screen.queryByText('Incorrect code. Please try again')).toBeNull();
  fireEvent.click(screen.getByRole('checkbox'));
  // The first call comes from this code, the second from the next press, which the ticked checkbox
  // spares the question.
  await enter('1234');
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
  // The exemption ends after exactly five minutes: the press after it asks again, and the count
  // stays at 2.
  act(() => void jest.advanceTimersByTime(5 * MINUTE));
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(store.getState().remote.lockParams.deviceCodeExemptions).toEqual([]);
});

test('after five wrong codes the right one has to wait, too', async () => {
  render(touchable(display(3)));
  await press();
  // The fifth wrong code is still accepted as a try; the alert comes with the sixth entry, even
  // though that one is right.
  for (const code of ['1111', '2222', '3333', '4444', '5555']) await enter(code);
  expect(systemAlert).not.toHaveBeenCalled();
  await enter('1234');
  expect(systemAlert).toHaveBeenCalledWith('', 'Too many attempts, please try in 5 minutes');
  expect(onPress).not.toHaveBeenCalled();
  expect(store.getState().remote.lockParams.tryLater).toBe(true);

  // The wait runs from the first wrong code, so five minutes from here are enough for the timer to
  // clear `tryLater`.
  await act(() => jest.advanceTimersByTimeAsync(5 * MINUTE));
  expect(store.getState().remote.lockParams.tryLater).toBe(false);
  // Emptied first: a change event that sets the value a field already has doesn't reach its
  // handler.
  await enter('');
  await enter('1234');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('settings that an earlier run has left are read again before they count', async () => {
  // Had these restored settings counted, the press would have run without a code.
  const unlocked = { Info: { id: 4 }, PlayerControls: {} };
  jest.mocked(getDeviceSettings).mockResolvedValue({ ...settings, Info: { id: 4 } } as never);
  const current = { ...display(4), settings: unlocked as never };
  // Mimics the start of the app, when the saved state is put back into the store.
  store.dispatch({ type: REHYDRATE, key: 'remote', payload: { current } } as never);
  expect(store.getState().remote.current).toBe(current);
  render(touchable(current));
  await press();
  expect(onPress).not.toHaveBeenCalled();
  expect(isAsking()).toBe(true);
});

test('a press waits for the settings, and reads them again after a failure', async () => {
  // `undefined` stands for a failed read, unlike `null`, which means that the display has no
  // settings. This one answers the read on mount.
  jest.mocked(getDeviceSettings).mockResolvedValueOnce(undefined);
  render(touchable(display(1, { settings: undefined })));
  await act(async () => {});
  let answer = (_: unknown) => {};
  // The promise's executor runs at once, so `answer` is ready before the press and settles the
  // read when the test wants it.
  jest.mocked(getDeviceSettings).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  await press();
  // Joins the read that is under way: one read on mount and one for both presses make the two
  // calls expected below.
  await press();
  expect(onPress).not.toHaveBeenCalled();
  await act(async () => answer(settings));
  expect(isAsking()).toBe(true);
  expect(onPress).not.toHaveBeenCalled();
  expect(getDeviceSettings).toHaveBeenCalledTimes(2);
});

test('a toggle does what it showed when it was pressed, whatever arrives before the settings and the code', async () => {
  let answer = (_: unknown) => {};
  jest.mocked(getDeviceSettings).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  const toggle = (isPaused: boolean, fields = {}) =>
    around(
      <RemoteLockTouchable
        content
        deviceData={display(1, fields)}
        aria-label="Play"
        state={isPaused}
        onPress={onPress}
      />,
    );
  const { rerender } = render(toggle(false, { settings: undefined }));
  await press();
  // The prop changes during the wait, and the second press must not replace the remembered `false`
  // with `true`.
  rerender(toggle(true, { settings: undefined }));
  await press();
  await act(async () => answer(settings));
  rerender(toggle(true));
  await enter('1234');
  expect(onPress.mock.calls).toEqual([[false]]);
  // The code wasn't remembered, so it is asked for again, now with the state `true`.
  await press();
  await enter('1234');
  expect(onPress.mock.calls).toEqual([[false], [true]]);
});

test('a display without settings has no lock', async () => {
  // A known answer and not a failure: the press goes through without a code or another read.
  jest.mocked(getDeviceSettings).mockResolvedValueOnce(null);
  render(touchable(display(1, { platform: 'webOS', settings: undefined })));
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('of two locked displays whose settings are slow only the one pressed last asks, and acts', async () => {
  // Holds back every read, in the order of the calls, so that both displays are still waiting when
  // they are pressed.
  const answers: ((settings: unknown) => void)[] = [];
  jest
    .mocked(getDeviceSettings)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)) as never);
  const names = ['Hall', 'Kitchen'];
  render(
    around(
      names.map((name, index) => (
        <RemoteLockTouchable
          key={name}
          content
          deviceData={display(index + 1, { name, settings: undefined })}
          aria-label={name}
          onPress={() => onPress(name)}
        />
      )),
    ),
  );
  await act(async () => {});
  names.forEach((name) => fireEvent.click(screen.getByRole('button', { name })));
  // Hall's settings arrive first, yet its press has been given up for the later one on Kitchen.
  for (const answer of answers) await act(async () => answer(settings));
  await act(() => import('./lock-modal'));
  expect(screen.getAllByRole('textbox')).toHaveLength(1);
  await enter('1234');
  expect(onPress.mock.calls).toEqual([['Kitchen']]);
});

test('the content stays covered until it is known that there is no lock, also where that can’t be read', async () => {
  const isCovered = () => screen.queryByRole('progressbar') !== null;
  store.dispatch(setCurrent(display(5, { settings: undefined })));
  const read = jest.mocked(getDeviceSettings).mockResolvedValueOnce(undefined);
  render(
    around(
      <RemoteLockTouchable isOverlay content>
        <PressableOpacity aria-label="Remove" />
      </RemoteLockTouchable>,
    ),
  );
  // The query skips elements hidden from screen readers, so it tells whether the covered button
  // can be reached.
  const isInReach = () => screen.queryByRole('button', { name: 'Remove' }) !== null;
  expect(isCovered()).toBe(true);
  expect(isInReach()).toBe(false);
  // The read has failed by now: the progress bar is gone, but a button for another try has taken
  // its place.
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(isCovered()).toBe(false);

  read.mockResolvedValueOnce({ ...settings, Info: { id: 5 } } as never);
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }));
  expect(isCovered()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(screen.getByText('Content changes locked.')).toBeTruthy();
  expect(isInReach()).toBe(false);

  // The lock is lifted by new settings alone, without a code, and the cover goes with it.
  act(() => void store.dispatch(setSettings({ Info: { id: 5 }, PlayerControls: {} } as never)));
  expect(screen.queryByText('Content changes locked.')).toBeNull();
  expect(isInReach()).toBe(true);
});

test('the content is covered again when a remembered code expires', async () => {
  store.dispatch(setCurrent(display(6)));
  store.dispatch(addDeviceToCodeExemptions({ id: 6, expiryTime: Date.now() + 5 * MINUTE }));
  render(around(<RemoteLockTouchable isOverlay content />));
  await act(async () => {});
  expect(screen.queryByText('Content changes locked.')).toBeNull();
  // Nothing is dispatched here: the passing of time has to bring the cover back.
  act(() => void jest.advanceTimersByTime(5 * MINUTE));
  expect(screen.getByText('Content changes locked.')).toBeTruthy();
});
