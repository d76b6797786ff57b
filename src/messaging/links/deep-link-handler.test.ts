/*
 * Runs `deepLinkHandler` on whole links and checks the moves it makes, the alerts it shows and
 * what it leaves in storage. Services and alerts are mocked, while the store and storage are real.
 * The navigation spies write each move to `moves`, and their parameters to `lastParams`. A token
 * in storage makes the person signed in; the tests that set none run signed out. Links that can't
 * be opened yet are expected under "url".
 */
import { showContentHiddenAlert, showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getArtworkData, getArtworkOfLink, getChannelDataByUrlName, getUserData } from '@/api/content';
import { confirmEmail } from '@/api/profile';
import {
  getArtworkDataFromTransfer,
  getEntityPresetActions,
  isPasswordRequiredForPublish,
  isPublishActive,
} from '@/api/transfers';
import { resolveAttributionLink } from '@/platform/attribution';
import { getItem, setItem } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';
import { holdPage } from '@/routes/held-pages';
import { NavigationService } from '@/routes/navigation-service';
import { setDiscoverLayoutPresetKey } from '@/store/layouts';
import { reset, store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { deepLinkHandler } from './deep-link-handler';

// These mocks return undefined until a test gives them an answer, which the code under test takes
// for a failed request.
jest.mock('@/api/content');
jest.mock('@/api/profile');
jest.mock('@/api/transfers');
jest.mock('@/platform/attribution');
jest.mock('@/platform/system-alert');
jest.mock('@/alerts/alert-presets');

const WEB = 'http://localhost';
const service = jest.mocked({
  getArtworkData,
  getArtworkDataFromTransfer,
  getArtworkOfLink,
  getChannelDataByUrlName,
  getEntityPresetActions,
  getUserData,
  isPublishActive,
});

/** Every move, as "navigate Home". */
const moves: string[] = [];
/**
 * The parameters of the latest move only: each move replaces them, with an empty object if it has
 * none.
 */
let lastParams: Record<string, unknown> = {};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  window.localStorage.clear();
  // Emptied in place, because the spies below hold on to this same array.
  moves.length = 0;
  const move = (kind: string) => (route: string, params?: object) => {
    moves.push(`${kind} ${route}`);
    lastParams = { ...params };
  };
  jest.spyOn(NavigationService, 'navigate').mockImplementation(move('navigate'));
  // Recorded as "navigate" too, so the expectations don't tell the two methods apart.
  jest.spyOn(NavigationService, 'navigateWithDeeplink').mockImplementation(move('navigate'));
  jest.spyOn(NavigationService, 'pushWithDeeplink').mockImplementation(move('push'));
  // From this route content opens directly. Tests of the way through Home set another one.
  jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key: '', routeName: 'Credits' });
  // Makes "/member/jane" the person's own address. The token decides about being signed in, so
  // this holds for signed-out runs as well.
  store.dispatch(setUserData({ url: 'jane' }));
  store.dispatch(setDiscoverLayoutPresetKey(null));

  service.getArtworkData.mockImplementation(async (id) => ({ id: Number(id) }) as never);
  service.getArtworkOfLink.mockImplementation(async (id) => ({ id: Number(id) }) as never);
  // An empty name finds nobody, so a link whose name was read wrongly can't pass as opened.
  service.getUserData.mockImplementation(async (url) => (url ? { id: 1, url } : undefined) as never);
  // The name picks the type: "7-blue" is an "AC" channel and opens Devozor, "8-red" opens Catalog.
  service.getChannelDataByUrlName.mockImplementation(
    async (name) => ({ id: 7, type: name.startsWith('7') ? 'AC' : 'CT' }) as never,
  );
});

async function open(link: string, fromSignup?: boolean) {
  const opened = deepLinkHandler(link, { fromSignup });
  await opened;
  // Runs what is still waiting on a timer, so that a late move is counted too and none reaches the
  // next link.
  jest.runAllTimers();
}

/**
 * Marks the rows whose link must stay in storage after the signed-out run.
 */
const PENDING = true;

it.each<[link: string, signedIn: string[], signedOut: string[], isPending?: boolean]>([
  ['/artwork/12', ['push Artwork'], ['push Artwork'], PENDING],
  ['orvoart://artwork?url=12', ['push Artwork'], ['push Artwork'], PENDING],
  ['/member/joe?utm=a=b', ['push Member'], ['push Member'], PENDING],
  ['orvoart://member?url=jane', ['navigate MyArea'], ['push Member'], PENDING],
  ['/channel/7-blue', ['push Devozor'], ['push Devozor'], PENDING],
  ['/channel/8-red', ['push Catalog'], ['push Catalog'], PENDING],
  ['/channel/8-red?artworkId=3', ['push Artwork'], ['push Artwork'], PENDING],
  ['/add-device?deviceId=5', ['navigate AddDisplay'], ['navigate Landing'], PENDING],
  ['/art-gift?deviceId=5', ['navigate AddDisplay'], ['navigate Landing'], PENDING],
  ['/delete-account', ['navigate DeleteAccount'], [], PENDING],
  ['/reset?code=a&email=b', ['navigate UpdatePass'], ['navigate UpdatePass']],
  ['orvoart://uploadDone?from=vault', ['navigate MyArea'], ['navigate Landing']],
  ['orvoart://refreshInnerBrowser', [], []],
  ['/somewhere/else', [], ['navigate Landing'], PENDING],
  ['https://other.example/artwork/12', [], []],
])('%s', async (path, signedIn, signedOut, isPending = false) => {
  const link = path.startsWith('/') ? WEB + path : path;
  await open(link);
  // `splice(0)` returns the moves and empties the list, so the second run starts from none.
  expect(moves.splice(0)).toEqual(signedOut);
  expect(await getItem('url')).toBe(isPending ? link : null);

  // Drops the link that the signed-out run kept. The null at the end then speaks for the signed-in
  // run alone.
  window.localStorage.clear();
  await setItem('token', 'abc');
  await open(link);
  expect(moves).toEqual(signedIn);
  expect(await getItem('url')).toBeNull();
});

it('takes the values of a link as they stand, but for names', async () => {
  await setItem('token', 'abc');
  // The secret keeps its "%20" and both closing "=", as a pair is split at its first "=" only. In
  // the name "%20" becomes a space, while "%26" stays, as `decodeURI` leaves it.
  await open(`${WEB}/add-device?deviceId=5&shortSecret=a%20b==&deviceName=My%20TV%26`);
  expect(lastParams.deviceParams).toEqual({ deviceId: '5', shortSecret: 'a%20b==', deviceName: 'My TV%26' });
  // "50%" is no valid encoding, so decoding throws and the name is used unchanged.
  await open(`${WEB}/add-device?deviceId=5&deviceName=50%`);
  expect(lastParams.deviceParams).toEqual({ deviceId: '5', deviceName: '50%' });

  // Both names hold an invisible character. U+200B stays encoded in the request; U+202B counts as
  // a control character, so that name is decoded.
  await open(`${WEB}/member/jo%E2%80%8Be?utm_source=mail`);
  await open(`${WEB}/member/jo%E2%80%ABe`);
  expect(service.getUserData.mock.calls).toEqual([['jo%E2%80%8Be'], ['jo\u202Be']]);
});

it('says that content is private only when the service says so', async () => {
  await setItem('token', 'abc');
  const refusal = { type: 'error', text: 'This artwork is not available.' } as const;
  // A refusal is an object without an id, which is how it differs from the undefined of a failed
  // request below.
  service.getArtworkOfLink.mockResolvedValueOnce(refusal);
  await open(`${WEB}/artwork/12`);
  expect(showContentHiddenAlert).toHaveBeenCalledTimes(1);

  service.getArtworkOfLink.mockResolvedValueOnce(undefined);
  await open(`${WEB}/artwork/12`);
  expect(showSomeErrorHappenedAlert).toHaveBeenCalledTimes(1);

  // Still one: the failure has not been reported as hidden content.
  expect(showContentHiddenAlert).toHaveBeenCalledTimes(1);
  expect(moves).toEqual([]);
});

it('opens only the newer of two links that come at once', async () => {
  // Called directly rather than through `open`, so that the second link starts while the first is
  // still loading. The artwork's answer then finds its link outdated.
  await Promise.all(['/artwork/12', '/member/joe'].map((path) => deepLinkHandler(WEB + path)));
  expect(moves).toEqual(['push Member']);
});

it('opens links on a full device, too', async () => {
  // Signed out, the handler has a link to keep, so this error does strike it. The artwork must
  // open all the same.
  const write = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('Full');
  });
  await open(`${WEB}/artwork/12`);
  write.mockRestore();
  expect(moves).toEqual(['push Artwork']);
});

it('says nothing of a failure once somebody has signed in: Home opens the link anew', async () => {
  let id = 4;
  // Wraps an answer so that the user's id changes while the request is under way. `++id` gives a
  // new id each time, so every link is outdated when its answer comes.
  const signInMeanwhile =
    <Answer>(answer: Answer) =>
    async () => {
      store.dispatch(setUserData({ id: ++id }));
      return answer;
    };
  service.getArtworkOfLink.mockImplementationOnce(signInMeanwhile(undefined));
  service.getUserData.mockImplementationOnce(signInMeanwhile(undefined));
  service.isPublishActive.mockImplementationOnce(signInMeanwhile('error' as const));
  for (const path of ['/artwork/12', '/member/joe', '/artwork/12?share=CODE']) await open(WEB + path);
  // From 4 to 7 is three steps: all three requests were made, so the silence below isn't due to a
  // link that was never loaded.
  expect(id).toBe(7);
  expect(showSomeErrorHappenedAlert).not.toHaveBeenCalled();
  expect(moves).toEqual([]);
});

it('leaves a visitor alone who has gone on to a form meanwhile, and no member', async () => {
  let key = 'landing';
  // Changes the key of the current route during the request, as a move to another screen would.
  // The id makes the answer pass as an artwork and as a member.
  const goOn = async () => ({ id: 3, url: (key += ' form') }) as never;
  const navigator = jest.spyOn(NavigationService, 'getNavigator');
  // `getState` reads `key` anew at each call; a state built once would hide the change.
  navigator.mockReturnValue({ getState: () => ({ routes: [{ key, name: 'Landing' }] }) } as never);
  const openSlowly = async () => {
    service.getArtworkOfLink.mockImplementationOnce(goOn);
    service.getUserData.mockImplementationOnce(goOn);
    for (const path of ['/artwork/12', '/member/joe']) await open(WEB + path);
    return moves.splice(0);
  };
  // Without a user the change of screen outdates the link. With the id set below, the same change
  // must not matter.
  store.dispatch(reset());
  expect(await openSlowly()).toEqual([]);
  store.dispatch(setUserData({ id: 7 }));
  expect(await openSlowly()).toEqual(['push Artwork', 'push Member']);
  navigator.mockRestore();
});

it('keeps no secret where developers can read it', async () => {
  // One link for each kind of secret. Their paths differ, so finding the path also shows that the
  // newest link has replaced the one before.
  for (const link of [
    '/reset?code=S3&email=b',
    '/add-device?deviceId=5&shortSecret=S3',
    '/artwork/1?share=S3',
  ]) {
    await open(WEB + link);
    const kept = await getItem('appLaunchUrl');
    expect(kept).toContain(link.split('?')[0]);
    expect(kept).not.toContain('S3');
  }
});

it.each([
  ['shows Home first when content would cover a settings screen', 'Menu', ['navigate Home', 'push Artwork']],
  [
    'opens above a schedule’s preset, whose edits the way Home would lose',
    'EditSchedulePreset',
    ['push Artwork'],
  ],
])('%s', async (_, routeName, expected) => {
  await setItem('token', 'abc');
  // Replaces the "Credits" of the shared setup, which the next `beforeEach` puts back.
  jest.mocked(NavigationService.getCurrentRoute).mockReturnValue({ key: '', routeName });
  await open(`${WEB}/artwork/12`);
  expect(moves).toEqual(expected);
});

it('opens above a changed form or an upload, which the way Home would end', async () => {
  await setItem('token', 'abc');
  jest.mocked(NavigationService.getCurrentRoute).mockReturnValue({ key: '', routeName: 'AWUploadWebView' });
  // While the hold lasts there is no way through Home, and even the own address "jane" is pushed
  // as Member instead of leading to MyArea.
  const release = holdPage();
  for (const path of ['/artwork/12', '/member/jane']) await open(WEB + path);
  expect(moves.splice(0)).toEqual(['push Artwork', 'push Member']);
  // The hold is no mock and isn't cleared by the setup, so it would last into later tests. With it
  // gone, the same two links go by Home again.
  release();
  for (const path of ['/artwork/12', '/member/jane']) await open(WEB + path);
  expect(moves).toEqual(['navigate Home', 'push Artwork', 'navigate Home', 'navigate MyArea']);
});

// There is a token, but the sign-up screens are still shown. A plain artwork can be pushed above
// them; the other links would lead away from them or need the own area, so they wait in storage.
it.each([
  ['/artwork/12?share=CODE', [], PENDING],
  ['/add-device?deviceId=5', [], PENDING],
  ['/member/jane', [], PENDING],
  ['/delete-account', [], PENDING],
  ['/artwork/12', ['push Artwork'], !PENDING],
])('%s ends no sign-up half-way', async (path, expected, isPending) => {
  await setItem('token', 'abc');
  const routes = [{ key: 'a', name: 'AuthStack' }];
  const navigator = jest.spyOn(NavigationService, 'getNavigator');
  navigator.mockReturnValue({ getState: () => ({ index: 0, routes }) } as never);
  await open(WEB + path);
  // Restored before the expectations, so that a failed one doesn't leave the spy to later tests.
  navigator.mockRestore();
  expect(moves).toEqual(expected);
  expect(await getItem('url')).toBe(isPending ? WEB + path : null);
});

it('takes no visitor away from a half-filled form; Home opens the link later', async () => {
  const link = `${WEB}/add-device?deviceId=5`;
  // The nested routes show a visitor who has got as far as SignUpEmail. In the table above the
  // same link, signed out, goes to Landing, which would drop that form.
  const routes = ['Landing', 'SignUp', 'SignUpEmail'].map((name) => ({ key: name, name }));
  const area = { key: 'a', name: 'AuthStack', state: { routes } };
  const navigator = jest.spyOn(NavigationService, 'getNavigator');
  navigator.mockReturnValue({ getState: () => ({ routes: [area] }) } as never);
  await open(link);
  navigator.mockRestore();
  expect(moves).toEqual([]);
  expect(await getItem('url')).toBe(link);
});

it('opens the channel when its work is gone', async () => {
  // Holds for one request only. The channel itself loads, and being "7-blue" it opens as Devozor.
  service.getArtworkData.mockResolvedValueOnce(undefined);
  await open(`${WEB}/channel/7-blue?artworkId=3`);
  expect(moves).toEqual(['push Devozor']);
});

it('leaves a pairing link to the screen that follows the sign-up', async () => {
  await setItem('token', 'abc');
  store.dispatch(setDiscoverLayoutPresetKey('forYou'));
  // In the table above this link opens AddDisplay for a signed-in person. Coming from the sign-up
  // with a layout preset chosen, it must make no move.
  await open(`${WEB}/add-device?deviceId=5`, true);
  expect(moves).toEqual([]);
});

it('hands short links and confirmations on', async () => {
  await open('https://go.orvo.example/abc');
  expect(resolveAttributionLink).toHaveBeenCalledWith('https://go.orvo.example/abc');
  await open(`${WEB}/users/confirmEmail/abc`);
  expect(confirmEmail).toHaveBeenCalledWith(`${WEB}/users/confirmEmail/abc`);
  // With the code but no email the link is refused; the table has the complete one, which opens
  // UpdatePass.
  await open(`${WEB}/reset?code=a`);
  expect(systemAlert).toHaveBeenCalledWith('Wrong reset URL');
});

describe('a private share', () => {
  const link = `${WEB}/artwork/12?share=CODE`;

  const isPasswordRequired = jest.mocked(isPasswordRequiredForPublish);

  // Runs after the outer `beforeEach`, whose clearing of storage would otherwise take the token
  // away. The answers describe a valid share without a password. They are set anew each time
  // because `clearAllMocks` keeps the answers that a test has changed.
  beforeEach(async () => {
    isPasswordRequired.mockResolvedValue(false);
    service.isPublishActive.mockResolvedValue(true);
    service.getEntityPresetActions.mockResolvedValue([{ id: '1', name: 'share', parameters: '{}' }]);
    service.getArtworkDataFromTransfer.mockResolvedValue({ id: 12 } as never);
    await setItem('token', 'abc');
  });

  it('opens above the own area, with what may be done', async () => {
    await open(link);
    expect(moves).toEqual(['navigate MyAreaTabs', 'push Artwork']);
    // The query "share=CODE" supplies two of these: its key is the `actionId`, its value the
    // `publishUniqueSeq`. The action's parameters come from the service.
    expect(lastParams.transferParams).toMatchObject({
      type: 'artworkTransfer',
      transferArtworkID: '12',
      publishUniqueSeq: 'CODE',
      actionId: 'share',
      actionParameters: [{ name: 'share' }],
    });
  });

  it('keeps the password of one link from those that need none', async () => {
    await setItem('transferPassword', 'SECRET');
    await open(link);
    // The stored password belongs to another link, so it must not be sent when this one needs
    // none.
    expect(service.getEntityPresetActions).toHaveBeenLastCalledWith('12', 'CODE', undefined, undefined);

    isPasswordRequired.mockResolvedValue(true);
    await open(link);
    expect(service.getEntityPresetActions).toHaveBeenLastCalledWith('12', 'CODE', 'SECRET', undefined);
  });

  it('asks for a password only where that can help, and else says why it does not open', async () => {
    const refusal = { message: { type: 'error', text: 'Not for you.' } } as const;
    await setItem('transferPassword', 'SECRET');
    service.getEntityPresetActions.mockResolvedValue(refusal);
    await open(link);
    // No password is required, so asking for one would not help, and the service's own text is
    // shown.
    expect(moves.splice(0)).toEqual(['navigate MyAreaTabs']);
    expect(systemAlert).toHaveBeenCalledWith(
      'Shared Link Error',
      expect.stringContaining('Not for you.'),
      expect.anything(),
    );

    // The stored password is now sent and refused, so the person is asked for another.
    isPasswordRequired.mockResolvedValue(true);
    await open(link);
    expect(moves.splice(0)).toEqual(['navigate MyAreaTabs', 'push TransferPassword']);

    // An empty answer is a failed request, not a wrong password. The password is still required
    // here, yet only the general alert may appear.
    service.getEntityPresetActions.mockResolvedValue(undefined);
    await open(link);
    expect(moves).toEqual(['navigate MyAreaTabs']);
    expect(showSomeErrorHappenedAlert).toHaveBeenCalledTimes(1);
  });

  it('says when it has ended', async () => {
    service.isPublishActive.mockResolvedValue(false);
    await open(link);
    // Not even the own area is opened: whether the share is active must be known before the first
    // move.
    expect(moves).toEqual([]);
    expect(systemAlert).toHaveBeenCalledWith('Message', expect.stringContaining('no longer valid'));
  });

  it('opens above a changed form', async () => {
    const release = holdPage();
    await open(link);
    // Released before the expectation, so that a failure here can't leave the page held.
    release();
    // The step to MyAreaTabs is left out, as it would leave the held form.
    expect(moves).toEqual(['push Artwork']);
  });
});
