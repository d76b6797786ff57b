/*
 * Drives `openSound` with a fake player, whose status updates the tests send by hand. `open` hands
 * the fake to the mocked `createAudioPlayer`, and `addListener` stores the sound's listener in
 * `tell`, so `tell` reaches the sound opened last.
 */
import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';

import { openSound, soundInBackground } from '.';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: jest.fn(async () => {}) }));

let tell = (_status: Partial<AudioStatus>) => {};
const addListener = (_event: string, listener: typeof tell) => {
  tell = listener;
  return { remove() {} };
};
const events = { onLoad() {}, onProgress: jest.fn(), onPause: jest.fn(), onEnd() {}, onError() {} };
const open = (player: object) => {
  jest.mocked(createAudioPlayer).mockReturnValue({ ...player, addListener } as unknown as AudioPlayer);
  return openSound('guide.mp3', events);
};

test('what was paused in the background stays so when the library resumes it', () => {
  const player = { play: jest.fn(), pause: jest.fn() };
  const sound = open(player);
  const playing = { playing: true, timeControlStatus: 'playing', currentTime: 3 };

  sound.play();
  tell(playing);
  expect(player.pause).not.toHaveBeenCalled();
  tell({ playing: false, timeControlStatus: 'paused' });
  expect(events.onPause).toHaveBeenCalledTimes(1);
  // The pause above withdrew the wish to play, so this update makes the sound pause the player and
  // return before it reports progress. That is why both counts below are 1.
  tell(playing);
  expect(player.pause).toHaveBeenCalledTimes(1);
  expect(events.onProgress).toHaveBeenCalledTimes(1);
});

test('a closed sound can’t start again, and whatever still asks it to rest or play does no harm', () => {
  let isReleased = false;
  // Throws after the release, as the library does. So `close` must pause and remove the player
  // before it releases it, and the three calls after `close` must not reach the player: a throw
  // from any of them fails the test.
  const use = () => {
    if (isReleased) throw new Error('released');
  };
  const release = () => void (isReleased = true);
  const sound = open({ play: use, pause: use, seekTo: use, remove: use, release });
  sound.play();
  sound.close();
  expect(isReleased).toBe(true);
  sound.pause();
  sound.seek(0);
  sound.play();
});

test('Android is asked to let sounds go on with the screen off, and iPhones at the start of the app', async () => {
  await soundInBackground();
  const modes = jest.mocked(setAudioModeAsync).mock.calls;
  // On iOS `soundInBackground` sets no mode, so the list of calls stays empty.
  expect(modes).toEqual(Platform.OS === 'android' ? [[{ shouldPlayInBackground: true }]] : []);
});
