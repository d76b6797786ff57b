import { getArtworkData } from '@/api/content';
import { getDevicesAndGroupsByUser } from '@/api/displays';
import type { Artwork } from '@/models/artwork';
import { setCollectedArtworks, setPortfolio } from '@/store/my-area';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { notificationHandler } from './notification-handler';

jest.mock('@/api/content');
jest.mock('@/api/displays');

const works = (...titles: string[]) => titles.map((title, id) => ({ id, title }) as Artwork);
const command = (Command: string, data: object) => ({ Command, Data: JSON.stringify(data) });

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(reset());
  store.dispatch(setUserData({ id: 5 }));
});

it('shows notices one after the other', async () => {
  await notificationHandler({ type: 'general', title: 'One', Command: 'updateList' });
  await notificationHandler(JSON.stringify({ type: 'content', title: 'Two' }));
  await notificationHandler({ type: 'unheard-of' });
  await notificationHandler('no JSON');
  const { currentNotification, queue } = store.getState().notification;
  expect(currentNotification?.title).toBe('One');
  expect(queue.map(({ title }) => title)).toEqual(['Two']);
  expect(getDevicesAndGroupsByUser).not.toHaveBeenCalled();
});

it('reads the displays again when their list has changed', async () => {
  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue({ devices: [{ id: 1 }] } as never);
  await notificationHandler(command('updateList', { userId: 6 }));
  expect(store.getState().remote.devices).not.toEqual([{ id: 1 }]);
  await notificationHandler(command('updateList', { userId: 5 }));
  expect(store.getState().remote.devices).toEqual([{ id: 1 }]);
});

it('puts a processed artwork in its place in the one list that is looked at first', async () => {
  store.dispatch(setCollectedArtworks(works('a', 'b')));
  store.dispatch(setPortfolio(works('a', 'b', 'c')));
  const titles = () => {
    const { collectedArtworks, portfolio } = store.getState().myArea;
    return [collectedArtworks, portfolio].map((list) => list.map(({ title }) => title).join(''));
  };
  // The list grows while the record is on its way.
  jest.mocked(getArtworkData).mockImplementation(async (id) => {
    store.dispatch(setCollectedArtworks(works('a', 'b', 'd')));
    return { id, title: 'X' } as Artwork;
  });

  await notificationHandler(command('updateArtworkReady', { artworkId: 1, userId: 5 }));
  expect(titles()).toEqual(['aXd', 'abc']);
  await notificationHandler(command('updateArtworkFailed', { artworkId: 1, userId: 6 }));
  await notificationHandler(command('updateArtworkFailed', { artworkId: 9, userId: 5 }));
  await notificationHandler({ Command: 'updateArtworkFailed', Data: '{' });
  expect(getArtworkData).toHaveBeenCalledTimes(1);
});
