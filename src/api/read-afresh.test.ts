/*
 * Checks that reading a record also corrects the copies that the store holds. `post` is mocked, so
 * each test decides what arrives and in which order, while the reading itself goes through
 * `getChannelData` and `getArtworkOfLink`. The expectations then look at the store.
 */
import { addArtworkToWishlist } from '@/store/my-area';
import { addContentToRecentlyPlayed } from '@/store/recently-played-content';
import { store } from '@/store/store';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { getArtworkOfLink, getChannelData } from './content';
import { post } from './post';

jest.mock('./post');

const playlist = createChannel({ id: 4, type: 'AC', total_artworks: 1, artworks: [createArtwork()] });
const REFUSAL = { message: { type: 'error', text: 'Not available' } };
const recent = () => store.getState().recentlyPlayedContent.channels;

it('tells every copy what another device has changed, and lets go of what it has deleted', async () => {
  store.dispatch(addContentToRecentlyPlayed(playlist));
  const [played] = recent();
  const answers: unknown[] = [];
  // Replies go out in the order of the calls. Once the queue is empty a call gets undefined, as
  // after a failure.
  jest.mocked(post).mockImplementation(async () => answers.shift() as never);
  const read = async (...replies: unknown[]) => {
    answers.push(...replies);
    await getChannelData(4, 1);
    await new Promise((resolve) => setTimeout(resolve));
  };

  // A null name doesn't replace the known one.
  await read({ data: { ...playlist, name: null, subtitle: 'For mornings' } });
  // Reading turns the null name into '', which equals the default and is therefore left out of the
  // news.
  expect(recent()).toEqual([{ ...played, subtitle: 'For mornings' }]);
  await read({ data: { ...playlist, name: 'Red' } });
  expect(recent()[0].name).toBe('Red');

  // None of these proves a deletion: no reply, a refusal while the list still has the playlist,
  // and a refusal without an answer about the list.
  await read(undefined);
  await read(REFUSAL, { data: { channels: [playlist] } });
  await read(REFUSAL, undefined);
  expect(recent()).toHaveLength(1);
  const [none, some] = [[], [playlist]].map((channels) => ({ data: { channels } }));
  // Hidden, but still among those that the person has added.
  await read(REFUSAL, none, some);
  expect(recent()).toHaveLength(1);
  await read(REFUSAL, none, none);
  expect(recent()).toEqual([]);
});

it('reads again what was overtaken by newer news', async () => {
  store.dispatch(addContentToRecentlyPlayed(playlist));
  const longer = { ...playlist, name: 'Longer' };
  // Holds the resolvers in call order: 0 and 1 belong to the two reads, 2 to the repeat of the
  // late one.
  const answers: ((reply: object) => void)[] = [];
  jest.mocked(post).mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)));
  const [late, newer] = [getChannelData(4, 1), getChannelData(4, 1)];
  answers[1]({ data: longer });
  await newer;
  answers[0]({ data: playlist });
  // Lets the pending promise steps run, in which the outdated reply is noticed and the repeat is
  // posted. Without this, `answers[2]` wouldn't exist yet.
  await new Promise(process.nextTick);
  expect(recent()[0].name).toBe('Longer');
  answers[2]({ data: longer });
  expect((await late)?.name).toBe('Longer');
});

it('keeps a work that was saved here while its record was on the way', async () => {
  const work = createArtwork({ id: 7 });
  let answer = (_reply: object) => {};
  jest.mocked(post).mockImplementation(() => new Promise((resolve) => (answer = resolve as never)));
  const reading = getArtworkOfLink(7);
  // Must come after the read has started: the reply's `in_wishlist: false` is then older than the
  // saving and may not undo it.
  store.dispatch(addArtworkToWishlist(work));
  answer({ data: { ...work, in_wishlist: false } });
  await reading;
  expect(store.getState().myArea.wishlist).toMatchObject([{ id: 7 }]);
});
