import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { openSound, soundInBackground } from '@/platform/sound';
import { store } from '@/store/store';
import { setGoogleCastConnected } from '@/store/video-player';
import { AppearanceProvider } from '@/theme/appearance';

import { AudioPlayer } from './audio-player';

const sound = { play: jest.fn(), pause: jest.fn(), seek: jest.fn(), close: jest.fn() };
jest.mock('@/platform/sound', () => ({ openSound: jest.fn(), soundInBackground: jest.fn(async () => {}) }));

const guide = (isOpen = true) => (
  <Provider store={store}>
    <AppearanceProvider>
      <AudioPlayer fileUrl="guide.mp3" isOpen={isOpen} />
    </AppearanceProvider>
  </Provider>
);
beforeEach(() => jest.mocked(openSound).mockReturnValue(sound));

it('rests while it is closed, and plays on from there when it is opened again', () => {
  const { rerender } = render(guide());
  const { onLoad, onProgress } = jest.mocked(openSound).mock.lastCall![1];
  act(() => onLoad(90));
  act(() => onProgress(62));
  rerender(guide(false));
  expect(screen.queryByRole('group')).toBeNull();
  expect(sound.pause).toHaveBeenCalledTimes(1);

  rerender(guide());
  expect(sound.play).toHaveBeenCalledTimes(2);
  screen.getByText('01:02');
  expect(openSound).toHaveBeenCalledTimes(1);
});

it('may sound in the background only while the app casts', () => {
  render(guide());
  expect(soundInBackground).not.toHaveBeenCalled();
  act(() => void store.dispatch(setGoogleCastConnected(true)));
  expect(soundInBackground).toHaveBeenCalledTimes(1);
});
