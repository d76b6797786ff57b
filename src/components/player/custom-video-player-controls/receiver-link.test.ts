import type { Artwork } from '@/models/artwork';
import { receiver } from '@/platform/cast-receiver';
import { store } from '@/store/store';
import { addArtworkToPlaylist, setCurrentVideo, setPaused } from '@/store/video-player';

import { receiverLink } from './receiver-link';

jest.mock('@/platform/cast-receiver', () => ({
  receiver: {
    load: jest.fn(() => Promise.resolve()),
    play: jest.fn(() => Promise.resolve()),
    pause: jest.fn(() => Promise.resolve()),
    clear: jest.fn(() => Promise.resolve()),
    end: jest.fn(() => Promise.resolve()),
  },
}));

const film = { url: '', contentType: 'video/mp4' as const, title: '', subtitle: '', start: 0 };
const says = (state: 'playing' | 'paused') =>
  receiverLink.read({ state, hasFinished: false, position: 1, duration: 9 });

test('a receiver is paused for what else begins to play while the phone’s player is away', async () => {
  store.dispatch(addArtworkToPlaylist({ id: 1 } as Artwork));
  store.dispatch(setCurrentVideo({ awID: 1 }));
  store.dispatch(setPaused(false));
  await receiverLink.send('1', film);
  expect(says('playing')).toBe('playing');

  receiverLink.standAlone();
  store.dispatch(setPaused(true));
  expect(receiver.pause).toHaveBeenCalledTimes(1);
  // A status sent before the pause arrived must not make the phone play again.
  expect(says('playing')).toBeUndefined();
  expect(says('paused')).toBe('paused');

  // From here on the player sends the commands, not the link.
  receiverLink.hearPlayer();
  jest.mocked(receiver.play).mockClear();
  store.dispatch(setPaused(false));
  expect(receiver.play).not.toHaveBeenCalled();
});

test('a receiver that is found playing the work is taken over as it is, once and only with that work', () => {
  const found = { state: 'playing', hasFinished: false, position: 4, duration: 9, url: 'a.mp4' } as const;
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
