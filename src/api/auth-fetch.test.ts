/*
 * Checks `authFetch` against a fake service: what it sends, how it hands on replies and failures,
 * and how a refused token ends the session. The store and the storage are shared by all tests, and
 * the outer `beforeEach` empties only the storage and the recorded calls, so tests that depend on
 * the signed-in user set it themselves.
 */
import { forgetAnalyticsUser } from '@/platform/analytics';
import { getItem, setItem } from '@/platform/storage';
import { signOutOfChat } from '@/platform/support-chat';
import { serviceNow } from '@/platform/service-clock';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { authFetch } from './auth-fetch';
import { isAccepted, isReply } from './reply';
import { fakeService } from './testing/fake-service';

jest.mock('@/platform/analytics');
jest.mock('@/platform/support-chat');
jest.mock('@/platform/system-alert', () => ({ systemAlert: jest.fn() }));
jest.mock('@/routes/navigation-service', () => ({
  NavigationService: { navigateWithoutBackAction: jest.fn() },
}));

const service = fakeService();
const REFUSAL = { message: { type: 'error', text: 'Who are you?' } };

const IDENTIFICATION = [
  ['version', 'v1.14.11'],
  ['buildNumber', '3'],
  ['platform', 'android'],
  ['appID', 'com.orvoart.app'],
  ['view', 'mobile'],
];

beforeEach(() => {
  jest.clearAllMocks();
  window.localStorage.clear();
  // Empties the recorded calls in place, so that `service.calls[0]` is the first call of the
  // current test.
  service.calls.length = 0;
  service.answer({ json: { data: 1 } });
});

it('identifies the app in every form, after the fields of the call', async () => {
  const form = new FormData();
  // This name is also one of the app's own fields. `append` keeps both values, the caller's first,
  // where `set` would overwrite the label.
  form.append('version', 'label');
  await authFetch('/a/b', form);
  await authFetch('/a/b?load=1');
  await authFetch('/a/b', undefined, 'GET');

  const [withFields, withQuery, read] = service.calls;
  expect(withFields.address).toBe('/Server/a/b?s=m&v=1');
  expect(withFields.fields).toEqual([['version', 'label'], ...IDENTIFICATION]);
  expect(withQuery.address).toBe('/Server/a/b?load=1&s=m&v=1');
  expect(withQuery.fields).toEqual(IDENTIFICATION);
  expect(read).toMatchObject({ method: 'GET', fields: [] });
  // No token is stored, so only the public header is sent.
  expect(Object.keys(read.headers)).toEqual(['X-MyApiTokenHeaderPublic']);
});

it('tells a call without a reply from a reply that is not JSON', async () => {
  service.answer('no reply');
  await expect(authFetch('/a')).resolves.toEqual([]);
  service.answer('not JSON');
  await expect(authFetch('/a')).rejects.toThrow();

  // The service would answer this time, so the empty array comes from the aborted signal alone.
  service.answer({ json: {} });
  const controller = new AbortController();
  controller.abort();
  await expect(authFetch('/a', undefined, 'POST', controller.signal)).resolves.toEqual([]);
});

// The columns are status, body, `isReply`, `isAccepted`, and what is handed on if that differs
// from the body. The same refusal is an answer with 409 but a failure with 503, as every status
// from 500 up is. From 400 to 499 a message type or `errors` makes it an answer, and the 429 reply
// has neither. A bare text is kept with 200 and becomes an empty array with 500.
it.each<[number, unknown, boolean, boolean, handedOn?: unknown]>([
  [200, {}, true, true],
  [200, REFUSAL, true, false],
  [422, { errors: { title: ['Too long'] } }, true, false],
  [409, REFUSAL, true, false],
  [503, REFUSAL, false, false],
  [502, { message: 'Bad gateway' }, false, false],
  [429, { error: 'Slow down' }, false, false],
  [200, 'OK', true, true],
  [500, 'Internal Server Error', false, false, []],
])('status %j with %j: answered %j, done %j', async (status, json, isAnswered, isDone, handedOn = json) => {
  service.answer({ status, json });
  const reply = await authFetch('/a');
  expect([reply, isReply(reply), isAccepted(reply)]).toEqual([handedOn, isAnswered, isDone]);
});

it("learns the service's time from replies that can't come from a cache", async () => {
  const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toUTCString();
  service.answer({ date: ago(6), json: {} });
  await authFetch('/a', undefined, 'GET');
  // The GET reply was dated six minutes ago, yet the clock hasn't moved. The POST below, with the
  // same date, sets it back.
  expect(Math.abs(Date.now() - serviceNow())).toBeLessThan(1000);
  await authFetch('/a');
  // The date header has whole seconds only, so the difference is slightly more than six minutes
  // until it is rounded.
  expect(Math.round((Date.now() - serviceNow()) / 60_000)).toBe(6);
});

it('gives nothing of one person to the next', async () => {
  store.dispatch(setUserData({ id: 7 }));
  // `call` notes the user's id before its first `await`, so this call belongs to user 7, and its
  // reply is dropped once 8 has signed in.
  const late = authFetch('/a');
  store.dispatch(setUserData({ id: 8 }));
  await expect(late).resolves.toEqual([]);
  await expect(authFetch('/a')).resolves.toEqual({ data: 1 });
});

it('hands on the response itself where its status counts', async () => {
  service.answer({ status: 204, json: {} });
  // `RAW_RESPONSE_PATHS` is matched with `includes`, so the `/devices` prefix makes no difference.
  await expect(authFetch('/devices/sendMessageToNotificationsChannel')).resolves.toMatchObject({
    status: 204,
  });
});

describe('a refused token', () => {
  beforeEach(async () => {
    service.answer({ status: 403, json: REFUSAL });
    store.dispatch(setUserData({ id: 7 }));
    for (const key of ['userData', 'currentRemote', 'url', 'pushyToken']) await setItem(key, 'kept');
  });

  it('ends the session once, and the callers still get the reply', async () => {
    await setItem('token', 'old');
    await setItem('ngStorage-token', '"old"');
    // Both calls are refused with the same token. Whichever reaches the check in `expireSession`
    // second finds the flag set or the token gone, so the steps of signing out run once.
    const replies = await Promise.all([authFetch('/a'), authFetch('/b')]);

    // Ending the session removes the user's id, and a changed id normally empties the reply.
    // `call` exempts 401 and 403 from that, so callers still learn of the refusal.
    expect(replies).toEqual([REFUSAL, REFUSAL]);
    expect(service.calls[0].headers['X-MyApiTokenHeader']).toBe('old');
    const keys = ['token', 'userData', 'currentRemote', 'ngStorage-token', 'url', 'pushyToken'];
    // The first four keys belong to the session and are removed; `url` and `pushyToken` outlive
    // it.
    expect(await Promise.all(keys.map(getItem))).toEqual([null, null, null, null, 'kept', 'kept']);
    expect(store.getState().userData).toEqual({ restricted: 'T' });
    // Already removed from storage, in case the app is closed now.
    expect(await getItem('persist:userDataReducer')).not.toContain('"id"');
    expect(forgetAnalyticsUser).toHaveBeenCalledTimes(1);
    expect(signOutOfChat).toHaveBeenCalledTimes(1);
    expect(NavigationService.navigateWithoutBackAction).toHaveBeenCalledWith('Landing');
    expect(jest.mocked(systemAlert).mock.calls).toEqual([['Session expired']]);
  });

  it('leaves the next session alone, and people who are not signed in', async () => {
    // Without a stored token a refusal can't be about a session, so nothing ends.
    await authFetch('/a');
    await setItem('token', 'old');
    const late = authFetch('/a');
    // Lets the call read the old token before the new one replaces it. `expireSession` then
    // compares `old` with the stored `new` and returns.
    await Promise.resolve();
    await setItem('token', 'new');
    await late;

    expect(service.calls[1].headers['X-MyApiTokenHeader']).toBe('old');
    expect(await getItem('token')).toBe('new');
    expect(store.getState().userData.id).toBe(7);
    expect(systemAlert).not.toHaveBeenCalled();
  });
});
