import { Platform } from 'react-native';
import { PlaybackNotificationManager as notification } from 'react-native-audio-api';

import { closings } from '../video/closings';
import { clearLockScreen, showOnLockScreen, updateLockScreen } from '.';

const closeFilm = () => closings.forEach((tell) => tell());

test('an iPhone offers previous and next, and shows the work again after another film has closed', () => {
  jest.useFakeTimers();
  const show = jest.spyOn(notification, 'show');
  const enable = jest.spyOn(notification, 'enableControl');
  const isIphone = Platform.OS === 'ios';

  showOnLockScreen({ title: 'Lamp', artist: 'Jane', duration: 90 }, { play() {}, next() {}, previous() {} });
  const controls = Object.fromEntries(enable.mock.calls);
  expect(controls).toMatchObject({ play: true, nextTrack: true, previousTrack: true, seekTo: false });
  expect(controls.skipForward).toBe(isIphone ? false : undefined);

  updateLockScreen({ elapsed: 12 });
  updateLockScreen({ paused: true });
  show.mockClear();
  enable.mockClear();
  closeFilm();
  closeFilm();
  jest.runAllTimers();
  const shown = { title: 'Lamp', artist: 'Jane', duration: 90, elapsedTime: 12, state: 'paused' };
  // Twice, since a film that was still loading is released later.
  expect(show.mock.calls).toEqual(isIphone ? [[shown], [shown]] : []);
  expect(Object.fromEntries(enable.mock.calls)).toEqual(isIphone ? controls : {});

  closeFilm();
  clearLockScreen();
  show.mockClear();
  jest.runAllTimers();
  expect(show).not.toHaveBeenCalled();
});
