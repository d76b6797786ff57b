import { receiver } from '@/platform/cast-receiver';

import { receiverLink } from './receiver-link';

jest.mock('@/platform/cast-receiver', () => ({
  receiver: {
    load: jest.fn(() => Promise.resolve()),
    play: jest.fn(() => Promise.resolve()),
    pause: jest.fn(() => Promise.resolve()),
    setVolume: jest.fn(() => Promise.resolve()),
    clear: jest.fn(() => Promise.resolve()),
    end: jest.fn(() => Promise.resolve()),
  },
}));

const found = {
  state: 'playing',
  hasFinished: false,
  position: 4,
  duration: 9,
  url: 'a.mp4',
  isMuted: true,
} as const;

test('the sound of a receiver is the player’s, unless it is found playing: then it keeps its own', async () => {
  const film = { url: '', contentType: 'video/mp4' as const, title: '', subtitle: '', start: 0 };
  const { setVolume } = receiver;
  // Nothing is loaded yet, so there is no volume to change.
  receiverLink.mute(false);
  expect(setVolume).not.toHaveBeenCalled();
  await receiverLink.send('1', film);
  expect(setVolume).toHaveBeenLastCalledWith(1);
  receiverLink.mute(true);
  expect(setVolume).toHaveBeenLastCalledWith(0);

  receiverLink.forget();
  receiverLink.find({ ...found, isMuted: false });
  receiverLink.takeOver('1', ['a.mp4']);
  receiverLink.mute(receiverLink.isMuted);
  expect(setVolume).toHaveBeenCalledTimes(2);
  receiverLink.mute(true);
  expect(setVolume).toHaveBeenCalledTimes(3);
});

test('a receiver that is found playing the work is taken over as it is, once and only with that work', () => {
  receiverLink.forget();
  receiverLink.find(found);
  expect(receiverLink.takeOver('1', ['b.mp4', undefined])).toBeUndefined();
  expect(receiverLink.takeOver('1', ['b.mp4', 'a.mp4'])).toBe('playing');
  expect(receiverLink.holds('1')).toBe(true);

  // After `clear` the work is sent again, not taken over.
  receiverLink.clear();
  expect(receiver.clear).toHaveBeenCalledTimes(1);
  expect(receiverLink.takeOver('1', ['a.mp4'])).toBeUndefined();

  receiverLink.find({ ...found, state: 'idle', hasFinished: true });
  expect(receiverLink.takeOver('1', ['a.mp4'])).toBeUndefined();
});
