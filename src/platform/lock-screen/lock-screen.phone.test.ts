import { Platform } from 'react-native';
import { PlaybackNotificationManager as notification } from 'react-native-audio-api';

import { closings } from '../video/closings';
import { clearLockScreen, showOnLockScreen, updateLockScreen } from '.';

const isIphone = Platform.OS === 'ios';
const closeFilm = () => closings.forEach((tell) => tell());
const show = jest.spyOn(notification, 'show');
const enable = jest.spyOn(notification, 'enableControl');

beforeEach(() => jest.useFakeTimers());
const settle = () => jest.advanceTimersByTimeAsync(0);

test('an iPhone offers previous and next, and shows the work again after another film has closed', async () => {
  showOnLockScreen({ title: 'Lamp', artist: 'Jane', duration: 90 }, { play() {}, next() {}, previous() {} });
  await settle();
  const controls = Object.fromEntries(enable.mock.calls);
  expect(controls).toMatchObject({ play: true, nextTrack: true, previousTrack: true, seekTo: false });
  expect(controls.skipForward).toBe(isIphone ? false : undefined);

  updateLockScreen({ elapsed: 12 });
  updateLockScreen({ paused: true });
  await settle();
  show.mockClear();
  enable.mockClear();
  closeFilm();
  closeFilm();
  await jest.runAllTimersAsync();
  const shown = { title: 'Lamp', artist: 'Jane', duration: 90, elapsedTime: 12, state: 'paused' };
  expect(show.mock.calls).toEqual(isIphone ? [[shown]] : []);
  expect(Object.fromEntries(enable.mock.calls)).toEqual(isIphone ? controls : {});

  closeFilm();
  clearLockScreen();
  show.mockClear();
  await jest.runAllTimersAsync();
  expect(show).not.toHaveBeenCalled();
});

test('each work replaces all of the one before, in order however long the phone takes', async () => {
  const finished: unknown[] = [];
  const take = (name: unknown, ms: number) =>
    new Promise<void>((resolve) => setTimeout(() => resolve(void finished.push(name)), ms));
  show.mockImplementationOnce(({ title }) => take(title, 500));
  showOnLockScreen({ title: 'Film', artist: 'Jane', duration: 90 }, {});
  show.mockImplementationOnce(({ title }) => take(title, 100));
  showOnLockScreen({ title: 'Still', artist: 'Joe', picture: 'still.jpg' }, {});
  await jest.runAllTimersAsync();
  expect(finished).toEqual(['Film', 'Still']);
  const still = show.mock.lastCall![0];
  expect(still.duration).toBe(0);
  // Android's library can end the app over a picture that comes late.
  expect(still.artwork).toBe(isIphone ? 'still.jpg' : undefined);
});
