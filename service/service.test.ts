/** @jest-environment node */
import { startService, type RunningService } from './server';

/**
 * One service is shared by all the tests here, since starting it once is enough when its world is
 * renewed before each of them.
 */
let service: RunningService;
beforeAll(async () => {
  service = await startService();
});
afterAll(() => service.close());
// Returning the promise makes Jest wait for the new world. The fixed ids, balances and counts
// below rely on it, and no test may count on what another one left behind.
beforeEach(() => fetch(`${service.url}/test/reset`, { method: 'POST' }));

type Fields = Record<string, string | number | object>;

/** Sends a form as the app does; objects travel as JSON text. */
async function call(path: string, fields: Fields = {}, token?: string) {
  // A FormData body makes fetch set the content type with its boundary, so no such header is given
  // here.
  const form = new FormData();
  Object.entries(fields).forEach(([name, value]) =>
    form.append(name, typeof value === 'object' ? JSON.stringify(value) : String(value)),
  );
  const reply = await fetch(`${service.url}/Server${path}`, {
    method: 'POST',
    body: form,
    headers: token ? { 'X-MyApiTokenHeader': token } : {},
  });
  // The body is read as JSON whatever the status, so a dropped connection or an answer that is not
  // JSON rejects the call.
  return { status: reply.status, body: await reply.json() };
}

/**
 * The empty accessToken comes first, so a member passed in could still bring one of their own.
 */
const signIn = (member: object) => call('/users/signIn', { json: { User: { accessToken: '', ...member } } });

async function demoToken() {
  const { body } = await signIn({ email: 'demo@orvo.test', password: 'orvo1234' });
  return body.data.token as string;
}

/**
 * Without a body the spread adds nothing, and the request goes out with neither body nor content
 * type.
 */
const control = (path: string, body?: object, method = 'POST') =>
  fetch(`${service.url}/test/${path}`, {
    method,
    ...(body && { body: JSON.stringify(body), headers: { 'Content-Type': 'application/json' } }),
  });

/** What the event stream brings while the given work is done, up to the wanted number of messages. */
async function eventsOf(count: number, work: () => Promise<unknown>, command?: string) {
  const stop = new AbortController();
  const stream = await fetch(`${service.url}/events?token=phone`, { signal: stop.signal });
  const reader = stream.body!.getReader();
  // Waits for the first piece of the stream before the work starts. By then the service has taken
  // the listener in, and no message of the work can be missed.
  await reader.read();
  await work();
  const messages: { Command: string; Data: string }[] = [];
  // Displays also speak up by themselves.
  const hear = (message: (typeof messages)[0]) => {
    // With a command given, other messages are not counted, so they can't fill up the wanted
    // number.
    if (!command || message.Command === command) messages.push(message);
  };
  // There is no time limit here: if too few messages come, it is Jest's own limit that fails the
  // test.
  while (messages.length < count) {
    const text = new TextDecoder().decode((await reader.read()).value);
    // One read can bring several messages, so the result may hold more than the wanted number. The
    // 6 is the length of "data: ".
    text.split('\n').forEach((line) => line.startsWith('data: ') && hear(JSON.parse(line.slice(6))));
  }
  stop.abort();
  // Data is JSON text within the JSON of the message and so has to be parsed a second time.
  return messages.map(({ Command, Data }) => ({ command: Command, ...JSON.parse(Data) }));
}

test('signing in asks for the second factor, and a session ends with sign-out', async () => {
  const member = { email: 'secure@orvo.test', password: 'orvo1234' };
  expect((await signIn({ ...member, password: 'wrong' })).status).toBe(500);
  // The right password alone gives 412, which asks for the code; a wrong password or a wrong code
  // gives 500.
  expect((await signIn(member)).status).toBe(412);
  expect((await signIn({ ...member, tfa_code: '000000' })).status).toBe(500);
  const { status, body } = await signIn({ ...member, tfa_code: '123456' });
  expect(status).toBe(200);

  const { token } = body.data;
  expect((await call('/credits/balance', {}, token)).body.data.balance).toBe(35);
  // Signing out is a GET with the token in the header, so it can't go through call, which always
  // posts.
  await fetch(`${service.url}/Server/users/signOut?s=m&v=1`, { headers: { 'X-MyApiTokenHeader': token } });
  expect((await call('/credits/balance', {}, token)).status).toBe(401);
});

test('a new member signs up once and starts with empty lists', async () => {
  const record = {
    email: 'ada@new.test',
    password: 'secret12',
    first_name: 'Ada',
    titles: ['4'],
    country: 'Italy',
  };
  expect((await call('/users/signUp', { json: { User: record } })).status).toBe(200);
  // The same record a second time is refused, because its address is now in use.
  expect((await call('/users/signUp', { json: { User: record } })).status).toBe(400);
  // Written with capitals on purpose: an address counts as taken whatever its case.
  expect((await call('/users/isEmailAvailable', { email: 'ADA@new.test' })).body.available).toBe(false);
  const { body } = await signIn({ email: 'ada@new.test', password: 'secret12' });
  const wishlist = await call('/artworkWishlists/getWishlistArtworksByUser/0/0?load=1', {}, body.data.token);
  expect(wishlist.body.data.artworks).toEqual([]);
});

test('a channel names its owner as they are called now', async () => {
  const token = await demoToken();
  // updateDetails builds display_name anew from both names. The channel must take it from the
  // account, for a copy made earlier would still show the old name.
  await call('/users/updateDetails', { json: { User: { first_name: 'Noa', last_name: 'Berg' } } }, token);
  const { body } = await call('/channels/getChannelData', { json: { channelId: 2001 } }, token);
  expect(body.data.creator).toMatchObject({ user_id: 1, display_name: 'Noa Berg' });
});

test('lists page without gaps or repeats, and a limit of 0 is all', async () => {
  const ids = async (page: string) => {
    const { body } = await call(`/artworks/getMarketArtworks/${page}?load=1&s=m&v=1`);
    return body.data.artworks.map(({ id }: { id: number }) => id) as number[];
  };
  // The whole list is the measure for the pages: the two pages of 20 below have to equal its first
  // 40 entries, in the same order.
  const all = await ids('0/0');
  expect(all.length).toBeGreaterThan(350);
  expect([...(await ids('20/0')), ...(await ids('20/20'))]).toEqual(all.slice(0, 40));
  // An offset just behind the last entry gives an empty page, not an error and not the start
  // again.
  expect(await ids(`20/${all.length}`)).toEqual([]);
});

test('a set of a vault holds works that stand beside it, or is their only place', async () => {
  const token = await demoToken();
  const list = async (path: string) => (await call(`${path}/0/0?load=1`, {}, token)).body.data;
  const vault = await Promise.all([
    list('/collectorArtworks/getCollectedArtworksByUser'),
    list('/signedArtworks/getPurchasedArtworksByUser'),
    list('/artworks/getTransferredArtworks'),
  ]);
  const idsOf = ({ artworks }: { artworks: { id: number }[] }) => artworks.map(({ id }) => id);
  // The ids that the three vault lists show. Works whose only place is a set are already taken out
  // of them by the service.
  const loose = new Set(vault.flatMap(idsOf));
  const { collections } = await list('/collections/getVaultCollectionsByUser');
  const besides = collections.map(
    (set: (typeof vault)[0]) => idsOf(set).filter((id) => loose.has(id)).length,
  );
  // Four works of the first set also stand in the lists. The second set is the only place of its
  // works, so none of them is found there.
  expect(besides).toEqual([4, 0]);
});

test('a favourite stays toggled, in its own record and in the lists', async () => {
  const token = await demoToken();
  const favourites = async () =>
    (await call('/artworks/getWishlistArtworksCount', {}, token)).body.data.wishlist as number;
  const isFavourite = async () =>
    (await call('/artworks/getArtworkData', { artworkId: 1003 }, token)).body.data.in_wishlist as boolean;
  // Both are read before the toggle, so the test holds whether or not the work starts out as a
  // favourite.
  const [count, before] = [await favourites(), await isFavourite()];
  const { body } = await call('/artworks/toggleWishlist', { artworkId: 1003 }, token);
  expect(body.inWishlist).toBe(!before);
  expect(await isFavourite()).toBe(!before);
  // The count has to move by one in the direction that the toggle took, which shows that list and
  // record agree.
  expect(await favourites()).toBe(count + (before ? -1 : 1));
  await call('/artworks/toggleWishlist', { artworkId: 1003 }, token);
  expect(await favourites()).toBe(count);
});

test('a hidden work is shown in a channel, and to those who hold it, until they give it back', async () => {
  const token = await demoToken();
  const hidden = { artworkId: 1037 };
  const isShown = async (fields: Fields = hidden) =>
    Boolean((await call('/artworks/getArtworkData', fields, token)).body.data);
  // The channel named in the call is what makes this work visible; the next line asks for another
  // one without a channel and gets nothing.
  expect(await isShown({ artworkId: 1074, channelId: 9022 })).toBe(true);
  expect(await isShown()).toBe(false);
  // Sent without a link or an actionId, so the work goes to the transferred list. The same call
  // below takes it out again.
  await call('/artworks/toggleAcceptedArtwork', hidden, token);
  expect(await isShown()).toBe(true);
  await call('/artworks/toggleAcceptedArtwork', hidden, token);
  expect(await isShown()).toBe(false);
});

test('paying with credits lowers the balance, and stops where it ends', async () => {
  const token = await demoToken();
  const market = await call('/artworks/getMarketArtworks/0/0?load=1', {}, token);
  // Only works of this sale type are tried, and the prices are taken from the market instead of
  // being written down here.
  const forSale = (market.body.data.artworks as { id: number; price: number; sale_type: string }[]).filter(
    ({ sale_type }) => sale_type === 'SRB',
  );
  const pay = (id: number) =>
    call('/billing/payForItem', { artworkId: id, type: 'artwork', password: '' }, token);
  const balance = async () => (await call('/credits/balance', {}, token)).body.data.balance as number;

  const cheap = forSale.find(({ price }) => price <= 100)!;
  expect((await pay(cheap.id)).body.data.returnState).toBe('success');
  // 240 is the demo member's balance in a new world, so a work at 60 would leave 180.
  expect(await balance()).toBe(240 - cheap.price);
  // Dearer than the whole opening balance, so the payment must fail whatever the first work cost.
  const dear = forSale.find(({ price }) => price > 240)!;
  expect((await pay(dear.id)).body.data.returnState).not.toBe('success');
  // A failed payment takes nothing: the balance is the same as after the first one.
  expect(await balance()).toBe(240 - cheap.price);
});

test('a TV app obeys, keeps its queue and reports back', async () => {
  const token = await demoToken();
  const command = (name: string, data: object) =>
    call(
      '/devices/sendMessageToNotificationsChannel',
      { json: { deviceId: 101, command: name, data } },
      token,
    );
  const status = async () =>
    (await call('/devices/getDeviceCurrentStatus', { deviceId: 101 }, token)).body.status.current_status;

  // The command is sent inside eventsOf, because messages that go out before the stream is open
  // would be lost.
  const events = await eventsOf(2, () =>
    command('PlayerSendChannelsAndArtworks', { method: 'Play', chID: 2003 }),
  );
  // Compared as a whole list, so the order counts as well: the queue is announced before the
  // status.
  expect(events).toEqual([
    { command: 'updateDeviceQueue', userId: 1, deviceId: 101 },
    { command: 'updateCurrentStatus', userId: 1, deviceId: 101 },
  ]);
  const first = await status();
  expect(first).toMatchObject({ currentChannel: 2003, isPaused: false });
  // Waiting for the message makes sure that the display has moved on before its status is read.
  await eventsOf(1, () => command('PlayerNextAW', {}));
  const second = await status();
  expect(second.currentArtwork).not.toBe(first.currentArtwork);

  await eventsOf(2, () => command('PlayerSendChannelsAndArtworks', { method: 'AddToQueue', awID: 1005 }));
  // Adding to the queue must not interrupt the work that is on show.
  expect((await status()).currentArtwork).toBe(second.currentArtwork);
  const { queueData } = (await call('/devices/getQueueData', { deviceId: 101 }, token)).body;
  // The member's own queue stands before the channel, and the added work is at its end.
  expect(queueData[0].section).toBe('custom-queue');
  expect(queueData[0].artworks.at(-1).artworkData.id).toBe(1005);
  expect(queueData[1]).toMatchObject({ section: 'channel', channelID: 2003 });

  // The command is meant to fail, and the service logs such errors. The mock keeps that one line
  // out of the test output and is used up by it.
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  expect((await command('PlayerVolumeUp', {})).status).toBe(500);
});

test('a TV app knows where its works came from, follows its presets, and keeps nothing of its last owner', async () => {
  const token = await demoToken();
  const post = async (path: string, fields: Fields) => (await call(`/devices/${path}`, fields, token)).body;
  const statusOf = async (deviceId: number) => (await post('getDeviceCurrentStatus', { deviceId })).status;
  const { queueData } = await post('getQueueData', { deviceId: 101 });
  const [{ artworkID }] = queueData[1].artworks;
  // A work moved from the channel into the custom queue carries the channel it came from, and the
  // status below has to report that same channel.
  const moved = { artworkID, originalChannelID: queueData[1].channelID };
  const queuePlaylist = [{ section: 'custom-queue', artworks: [moved] }];
  await eventsOf(2, () => post('setQueuePlaylist', { deviceId: 101, queuePlaylist }));
  expect((await statusOf(101)).current_status).toMatchObject({
    currentArtwork: artworkID,
    originalArtworkChannelID: moved.originalChannelID,
  });

  const { current_status } = await statusOf(115);
  // This display follows a schedule, where channels are listed as text, while currentChannel is a
  // number.
  expect(current_status).toMatchObject({ currentSchedule: { channels: ['2001'] }, currentChannel: 2001 });

  // Display 110 is removed and then attached again under a new name. The settings at the end must
  // show that name and no lock, with nothing left from before.
  const [gone] = await eventsOf(1, () => post('deleteGroupsAndDevices', { json: { devicesId: [110] } }));
  expect(gone).toMatchObject({ command: 'deviceDeleted', userId: 1, deviceId: 110 });
  await control('displays/110', { readyAfter: 0 });
  const code = { deviceId: '110', deviceCode: '1234', deviceName: 'Attic' };
  // Attaching can bring other messages too, so only updateSettings is waited for. After it the
  // settings can be read.
  await eventsOf(1, () => post('attachDevice', { json: code }), 'updateSettings');
  const { settings } = await post('getDeviceSettings', { deviceId: 110 });
  expect(settings).toMatchObject({ Info: { name: 'Attic' }, lock: { isLocked: 'false', lockCode: '' } });
});

test('a display that is off does nothing, and says when it is back', async () => {
  const token = await demoToken();
  // The power is switched through the test controls, as a person would do at the display, and the
  // app learns of it only from the event.
  const [gone] = await eventsOf(1, () => control('displays/101', { isOn: false }), 'updateDevicePresence');
  expect(gone).toMatchObject({ command: 'updateDevicePresence', deviceId: 101, isOnline: false });
  const json = { deviceId: 101, command: 'PlayerPause', data: {} };
  await call('/devices/sendMessageToNotificationsChannel', { json }, token);
  // Opens a stream of its own, so it can't pick up the earlier message that the display had gone.
  const [back] = await eventsOf(1, () => control('displays/101', { isOn: true }), 'updateDevicePresence');
  expect(back).toMatchObject({ command: 'updateDevicePresence', isOnline: true });
});

test('an older player takes its commands from the path', async () => {
  const token = await demoToken();
  const status = async () =>
    (await call('/devices/getDeviceCurrentStatus', { deviceId: 106 }, token)).body.status.current_status;
  const [channel] = (await status()).Playlist;
  // The second work of the first channel, so that the jump has somewhere to go.
  const [, work] = channel.artworks;
  // Word and arguments share one part of the path, divided by an encoded space, as in
  // "JumpToAW%2012,34" for work 12 in channel 34.
  const command = (word: string, deviceIds: string) =>
    call(`/player/notifyPlayerDevices/${word}%20${work.id},${channel.id}`, { deviceIds }, token);
  // The first command addresses two players and the second one player, and three messages are
  // awaited.
  await eventsOf(3, async () => {
    await command('JumpToAW', '106,107');
    await command('DisableAW', '106');
  });
  const after = await status();
  // Disabling a work does not move the player on: it stays the current one although it is no
  // longer checked.
  expect(after).toMatchObject({ CurItem: work.id, CurChannel: channel.id });
  expect(after.Playlist[0].artworks[1].checked).toBe(false);
});

test('faults meet the calls that they are meant for, as often as asked', async () => {
  // With times set to 1 the fault is used up by the first call, so the second one below succeeds.
  await control('faults', { path: '/categories/getAll', kind: 'status', status: 503, times: 1 });
  await control('faults', { path: '/credits/getProducts', kind: 'refuse', text: 'Closed today.' });
  expect((await call('/categories/getAll')).status).toBe(503);
  expect((await call('/categories/getAll')).status).toBe(200);
  expect((await call('/credits/getProducts')).body.message).toEqual({ type: 'error', text: 'Closed today.' });

  await control('faults', { path: '/users/isUrlAvailable', kind: 'drop' });
  // A dropped connection gives no answer at all, so fetch itself rejects.
  await expect(call('/users/isUrlAvailable', { url: 'x' })).rejects.toThrow();
  await control('faults', { path: '/published/landing-tour.json', kind: 'notJson' });
  const file = await fetch(`${service.url}/published/landing-tour.json`);
  // Here an answer does arrive, and only reading it as JSON fails.
  await expect(file.json()).rejects.toThrow();
  await control('faults', undefined, 'DELETE');
  // DELETE clears the faults that are left, so the address that was dropped before answers again.
  expect((await call('/users/isUrlAvailable', { url: 'x' })).body.available).toBe(true);
});

test('the log keeps path, query and fields as they were sent', async () => {
  // The form names "version" twice with another field between. The log must keep pairs in a list,
  // since an object would lose the repeat and the order.
  const form = new FormData();
  form.append('version', 'v1.14.11(3)');
  form.append('deviceIds', '1');
  form.append('version', 'v1.14.11');
  // Sent without call, to keep the encoded space and the slash at the end just as written; both
  // must still be there in the logged path.
  await fetch(`${service.url}/Server/player/notifyPlayerDevices/JumpToCH%207/?s=m&v=1`, {
    method: 'POST',
    body: form,
  });
  const [logged] = await (await fetch(`${service.url}/test/requests`)).json();
  expect(logged).toMatchObject({
    method: 'POST',
    path: '/Server/player/notifyPlayerDevices/JumpToCH%207/',
    query: { s: 'm', v: '1' },
    fields: [
      ['version', 'v1.14.11(3)'],
      ['deviceIds', '1'],
      ['version', 'v1.14.11'],
    ],
  });
});

test('pages of other origins can read every answer, also one that went wrong', async () => {
  // Browsers send this request ahead of a call with headers of its own. It carries no token and
  // must succeed all the same.
  const asked = await fetch(`${service.url}/Server/credits/balance`, { method: 'OPTIONS' });
  expect(asked.status).toBe(204);
  expect(asked.headers.get('Access-Control-Allow-Headers')).toContain('X-MyApiTokenHeaderPublic');
  // Three different parts of the service: an endpoint, a published file and a picture. Only the
  // header is checked, as the status does not matter here.
  for (const path of ['/Server/nowhere', '/published/search-overview.json', '/pictures/artworks/0.jpg']) {
    expect((await fetch(service.url + path)).headers.get('Access-Control-Allow-Origin')).toBe('*');
  }
});

test('two services don’t share their worlds', async () => {
  const other = await startService();
  const token = await demoToken();
  // Follows the themes 1 to 18 in the first service only. The same token is then used for both, so
  // a difference in number can only come from their worlds.
  await call(
    '/themes/addToUser',
    { json: { themes: Array.from({ length: 18 }, (_, index) => index + 1) } },
    token,
  );
  const themes = async (url: string) => {
    const reply = await fetch(`${url}/Server/themes/getOfUser`, { headers: { 'X-MyApiTokenHeader': token } });
    return (await reply.json()).data.length as number;
  };
  expect(await themes(service.url)).toBe(18);
  expect(await themes(other.url)).toBeLessThan(18);
  // Stops the second server and its clock, which would otherwise stay open after the test.
  await other.close();
});

test('a page whose address is not properly encoded is a page of the app like any other', async () => {
  const host = await startService({ appDir: 'public' });
  // The last escape is cut short after one digit, so decoding the path throws an error. The app's
  // page has to come back nevertheless.
  const reply = await fetch(`${host.url}/artwork/%E0%A4%A`);
  expect([reply.status, await reply.text()]).toEqual([200, expect.stringContaining('<html')]);
  await host.close();
});

test('a search by any theme or published suggestion finds works', async () => {
  const { suggestions } = await (await fetch(`${service.url}/published/search-suggestions.json`)).json();
  const themes = (await (await fetch(`${service.url}/Server/themes/getAll`)).json()).data;
  const words: string[] = [...suggestions, ...themes.map(({ name }: { name: string }) => name)];
  const found = await Promise.all(
    words.map(async (searchKeyword) => {
      // A limit of 1 is enough, because the test asks only whether there is a hit.
      const { body } = await call('/artworks/searchArtworks/1/0', { searchKeyword });
      return body.data.artworks.length;
    }),
  );
  // Compares the words without a hit with an empty list, so that a failure names them.
  expect(words.filter((_, index) => !found[index])).toEqual([]);
});

test('the film of the preview can be bought, and shows whole from then on', async () => {
  const token = await demoToken();
  // Asks anew each time, so the second look shows what the purchase changed in the service.
  const film = async () => (await call('/artworks/getArtworkData', { artworkId: 1020 }, token)).body.data;
  expect(await film()).toMatchObject({ preview_wm: 1, sale_type: 'SRB' });
  const { body } = await call('/billing/payForItem', { type: 'artwork', artworkId: 1020 }, token);
  expect(body.data.returnState).toBe('success');
  // Buying turns preview_wm from 1 to 0 for this member and marks the work as purchased.
  expect(await film()).toMatchObject({ preview_wm: 0, is_purchased: true });
});
