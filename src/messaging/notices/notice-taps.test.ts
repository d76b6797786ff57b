import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getArtworkData, getChannelData, getUserData } from '@/api/content';
import type { PushMessage } from '@/models/push-message';
import { getItem, setItem } from '@/platform/storage';
import { holdPage } from '@/routes/held-pages';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { setCollapsed } from '@/store/video-player';

import { pushNotificationHandler } from './notice-taps';

jest.mock('@/api/content');
jest.mock('@/alerts/alert-presets');

const WEB = 'http://localhost';
const moves: string[] = [];
let lastParams: Record<string, unknown> = {};

beforeEach(() => {
  jest.clearAllMocks();
  window.localStorage.clear();
  moves.length = 0;
  const move = (route: string, params?: object) => {
    moves.push(route);
    lastParams = { ...params };
  };
  jest.spyOn(NavigationService, 'navigate').mockImplementation(move);
  jest.spyOn(NavigationService, 'pushForce').mockImplementation(move);
  jest.spyOn(NavigationService, 'pushWithDeeplink').mockImplementation(move);
  jest.mocked(getArtworkData).mockResolvedValue({ id: 3 } as never);
  jest.mocked(getChannelData).mockResolvedValue({ id: 7, url_name: '7-blue' } as never);
  jest.mocked(getUserData).mockResolvedValue(undefined);
});

it.each<[notice: PushMessage, signedIn: string[], signedOut: string[], pending: string | null]>([
  [{ type: 'general' }, ['Home'], ['Landing'], null],
  [{ type: 'browser' }, ['Home', 'InnerBrowser'], ['InnerBrowser'], null],
  [{ type: 'editorial' }, ['Home', 'EditorialWeb'], ['EditorialWeb'], null],
  [{ type: 'content', contentType: 'artwork', id: 3 }, ['Artwork'], ['Artwork'], '/artwork/3'],
  [{ type: 'content', contentType: 'catalog', id: 7 }, ['Catalog'], ['Catalog'], '/channel/7-blue'],
  [{ type: 'content', contentType: 'artcast', id: 7 }, ['Devozor'], ['Devozor'], '/channel/7-blue'],
  // The record can't be loaded; after the sign-in it may be.
  [{ type: 'content', contentType: 'member', memberUrl: 'jane' }, [], [], '/member/jane'],
  [{ type: 'general', receiver: 'intercom_sdk' }, [], [], null],
  [{}, [], [], null],
])('a tap on %j', async (notice, signedIn, signedOut, pending) => {
  await pushNotificationHandler(JSON.stringify(notice));
  expect(moves).toEqual(signedOut);
  const link = pending && WEB + pending;
  expect(await getItem('url')).toBe(link);
  if (pending && moves.length) expect(lastParams.url).toBe(link);

  moves.length = 0;
  await setItem('token', 'abc');
  await setItem('url', 'before');
  await pushNotificationHandler(notice);
  expect(moves).toEqual(signedIn);
  expect(await getItem('url')).toBe('before');
  expect(showSomeErrorHappenedAlert).not.toHaveBeenCalled();
});

it('leaves a changed form, an upload and the last steps of a sign-up where they are', async () => {
  await setItem('token', 'abc');
  const tapBoth = async () => {
    for (const type of ['general', 'browser'] as const) await pushNotificationHandler({ type });
    return moves.splice(0);
  };
  const release = holdPage();
  expect(await tapBoth()).toEqual(['InnerBrowser']);
  release();
  const routes = [{ key: 'a', name: 'AuthStack' }];
  const navigator = jest.spyOn(NavigationService, 'getNavigator');
  navigator.mockReturnValue({ getState: () => ({ index: 0, routes }) } as never);
  expect(await tapBoth()).toEqual(['InnerBrowser']);
  navigator.mockRestore();
  expect(await tapBoth()).toEqual(['Home', 'Home', 'InnerBrowser']);
});

it('takes no visitor away from a half-filled form', async () => {
  const routes = ['Landing', 'Login', 'ForgotPass'].map((name) => ({ key: name, name }));
  const area = { key: 'a', name: 'AuthStack', state: { routes } };
  const navigator = jest.spyOn(NavigationService, 'getNavigator');
  navigator.mockReturnValue({ getState: () => ({ routes: [area] }) } as never);
  await pushNotificationHandler({ type: 'general' });
  navigator.mockRestore();
  expect(moves).toEqual([]);
});

it('puts the player away, which would cover the page', async () => {
  store.dispatch(setCollapsed(false));
  await pushNotificationHandler({ receiver: 'intercom_sdk', type: 'general' });
  expect(store.getState().videoPlayer.collapsed).toBe(false);
  await pushNotificationHandler({ type: 'general' });
  expect(store.getState().videoPlayer.collapsed).toBe(true);
});

it('opens the site for an address of blanks, and any other as it stands', async () => {
  await pushNotificationHandler({ type: 'browser', url: ' ' });
  expect(lastParams).toEqual({ url: `${WEB}/site`, fromNotification: true });
  await pushNotificationHandler({ type: 'browser', url: ' https://art.example ' });
  expect(lastParams.url).toBe(' https://art.example ');
});
