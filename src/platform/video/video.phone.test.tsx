import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { Platform } from 'react-native';
import { act, create } from 'react-test-renderer';

import { Video } from '.';

jest.mock('expo-video', () => ({ useVideoPlayer: jest.fn(), VideoView: () => null }));

const listeners = new Map<string, (event: object) => void>();
const player = {
  status: 'loading',
  duration: 30,
  play() {},
  pause() {},
  addListener(name: string, listener: (event: object) => void) {
    listeners.set(name, listener);
    return { remove() {} };
  },
};
const tell = (name: string, event: object) => act(async () => listeners.get(name)!(event));

test('a film that can’t be loaded reports neither progress nor that it has loaded', async () => {
  jest.mocked(useVideoPlayer).mockReturnValue(player as unknown as VideoPlayer);
  const heard = { onLoad: jest.fn(), onProgress: jest.fn(), onError: jest.fn() };
  await act(async () => void create(<Video uri="film.mp4" playsInBackground {...heard} />));

  // As Android does while it loads, and an iPhone after the failure.
  await tell('timeUpdate', { currentTime: 0 });
  player.status = 'error';
  await tell('statusChange', { status: 'error' });
  await tell('sourceLoad', { duration: NaN, availableVideoTracks: [] });
  expect(heard.onError).toHaveBeenCalledTimes(1);
  expect(heard.onLoad).not.toHaveBeenCalled();
  expect(heard.onProgress).not.toHaveBeenCalled();

  player.status = 'readyToPlay';
  await tell('sourceLoad', { duration: 30, availableVideoTracks: [] });
  await tell('timeUpdate', { currentTime: 0.2 });
  expect(heard.onLoad).toHaveBeenCalledTimes(1);
  expect(heard.onProgress).toHaveBeenCalledWith(0.2, 30);
  // On Android this would start a service that removes the app's notices.
  expect(player).toHaveProperty('staysActiveInBackground', Platform.OS === 'ios');
});
