import { act, render, screen } from '@testing-library/react';

import { openSound } from '@/platform/sound';
import { AppearanceProvider } from '@/theme/appearance';

import { AudioPlayer } from './audio-player';

const sound = { play: jest.fn(), pause: jest.fn(), seek: jest.fn(), close: jest.fn() };
jest.mock('@/platform/sound', () => ({ openSound: jest.fn() }));

it('rests while it is closed, and plays on from there when it is opened again', () => {
  jest.mocked(openSound).mockReturnValue(sound);
  const guide = (isOpen: boolean) => (
    <AppearanceProvider>
      <AudioPlayer fileUrl="guide.mp3" isOpen={isOpen} />
    </AppearanceProvider>
  );
  const { rerender } = render(guide(true));
  const { onLoad, onProgress } = jest.mocked(openSound).mock.lastCall![1];
  act(() => onLoad(90));
  act(() => onProgress(62));
  rerender(guide(false));
  expect(screen.queryByRole('group')).toBeNull();
  expect(sound.pause).toHaveBeenCalledTimes(1);

  rerender(guide(true));
  expect(sound.play).toHaveBeenCalledTimes(2);
  screen.getByText('01:02');
  expect(openSound).toHaveBeenCalledTimes(1);
});
