import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';

import { openSound, soundInBackground } from '.';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: jest.fn(async () => {}) }));

test('what was paused in the background stays so when the library resumes it', () => {
  let tell = (_status: Partial<AudioStatus>) => {};
  const addListener = (_event: string, listener: typeof tell) => {
    tell = listener;
    return { remove() {} };
  };
  const player = { play: jest.fn(), pause: jest.fn(), addListener };
  jest.mocked(createAudioPlayer).mockReturnValue(player as unknown as AudioPlayer);
  const events = { onLoad() {}, onProgress: jest.fn(), onPause: jest.fn(), onEnd() {}, onError() {} };
  const sound = openSound('guide.mp3', events);
  const playing = { playing: true, timeControlStatus: 'playing', currentTime: 3 };

  sound.play();
  tell(playing);
  expect(player.pause).not.toHaveBeenCalled();
  tell({ playing: false, timeControlStatus: 'paused' });
  expect(events.onPause).toHaveBeenCalledTimes(1);
  tell(playing);
  expect(player.pause).toHaveBeenCalledTimes(1);
  expect(events.onProgress).toHaveBeenCalledTimes(1);
});

test('Android is asked to let sounds go on with the screen off, and iPhones at the start of the app', async () => {
  await soundInBackground();
  const modes = jest.mocked(setAudioModeAsync).mock.calls;
  expect(modes).toEqual(Platform.OS === 'android' ? [[{ shouldPlayInBackground: true }]] : []);
});
