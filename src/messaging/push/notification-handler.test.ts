/*
 * Runs messages through the real handler and the real store, so a result shows either as changed
 * store state or as a call of `followDisplay`. Only the content API is mocked, which lets the
 * artwork test decide what happens while a record loads. Person 5 is signed in before each test,
 * because artwork events for anybody else are dropped.
 */
import { getArtworkData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import { setCollectedArtworks, setPortfolio } from '@/store/my-area';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { notificationHandler } from './notification-handler';

jest.mock('@/api/content');

const followDisplay = jest.fn();
const receive = (message: Parameters<typeof notificationHandler>[0]) =>
  notificationHandler(message, followDisplay);
/**
 * Ids are positions: `works('a', 'b')` gives "a" id 0 and "b" id 1, so lists built from the same
 * titles share ids.
 */
const works = (...titles: string[]) => titles.map((title, id) => ({ id, title }) as Artwork);
const command = (Command: string, data: object) => ({ Command, Data: JSON.stringify(data) });

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(reset());
  store.dispatch(setUserData({ id: 5 }));
});

it('shows notices one after the other', async () => {
  // Carries a display command too: `type` is checked before `Command`, so it must end as a notice
  // and never reach `followDisplay`.
  await receive({ type: 'general', title: 'One', Command: 'updateList' });
  await receive(JSON.stringify({ type: 'content', title: 'Two' }));
  await receive({ type: 'unheard-of' });
  await receive('no JSON');
  const { currentNotification, queue } = store.getState().notification;
  expect(currentNotification?.title).toBe('One');
  expect(queue.map(({ title }) => title)).toEqual(['Two']);
  expect(followDisplay).not.toHaveBeenCalled();
});

it('hands on what has happened to a display', async () => {
  const message = command('updateList', { userId: 5 });
  await receive(message);
  expect(followDisplay.mock.calls).toEqual([[message]]);
});

it('puts a processed artwork in its place in the one list that is looked at first', async () => {
  store.dispatch(setCollectedArtworks(works('a', 'b')));
  store.dispatch(setPortfolio(works('a', 'b', 'c')));
  const titles = () => {
    const { collectedArtworks, portfolio } = store.getState().myArea;
    return [collectedArtworks, portfolio].map((list) => list.map(({ title }) => title).join(''));
  };
  // The list grows while the record loads.
  jest.mocked(getArtworkData).mockImplementation(async (id) => {
    // Replaces the list during the await. A handler that wrote back the list it read beforehand
    // would lose "d" and give "aX" instead of "aXd".
    store.dispatch(setCollectedArtworks(works('a', 'b', 'd')));
    return { id, title: 'X' } as Artwork;
  });

  await receive(command('updateArtworkReady', { artworkId: 1, userId: 5 }));
  expect(titles()).toEqual(['aXd', 'abc']);
  // None of these three may load a record: person 6 isn't signed in, artwork 9 is in neither list,
  // and "{" fails to parse, which the handler swallows. The count of 1 is the load above.
  await receive(command('updateArtworkFailed', { artworkId: 1, userId: 6 }));
  await receive(command('updateArtworkFailed', { artworkId: 9, userId: 5 }));
  await receive({ Command: 'updateArtworkFailed', Data: '{' });
  expect(getArtworkData).toHaveBeenCalledTimes(1);
});
