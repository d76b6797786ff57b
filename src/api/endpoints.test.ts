/*
 * Checks what the API functions send and what they make of the replies. Most of them are rows in
 * tables: `checkAll` turns a row into a test, and `check` runs its call three times, with a good
 * reply, with text that is no JSON and with no reply. Separate tests cover results that hang on a
 * status, on gaps in a record or on the app's store. All of them share one fake service, which
 * holds the current answer and records the calls, so an answer must be set before the call that it
 * is meant for.
 */
import { store } from '@/store/store';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import * as browsing from './browsing';
import * as contact from './contact';
import * as content from './content';
import * as counters from './counters';
import * as credits from './credits';
import * as displayCommands from './display-commands';
import * as displays from './displays';
import * as editing from './editing';
import * as favorites from './favorites';
import * as memberContent from './member-content';
import * as onboarding from './onboarding';
import * as ownContent from './own-content';
import * as profile from './profile';
import * as search from './search';
import { fakeService } from './testing/fake-service';
import * as themes from './themes';
import * as transfers from './transfers';
import * as tvCommands from './tv-commands';

/**
 * An answer stays in force until the next one replaces it. Several tests rely on this, such as the
 * one for `getUserCounters`, where one answer serves eight requests.
 */
const service = fakeService();
/**
 * The number of fields at the end of a POST body that `check` cuts off before it compares. If the
 * common tail of the requests grows or shrinks, this number has to follow, or the rows fail.
 */
const IDENTIFICATION_FIELDS = 5;

/** For functions that return the whole reply. */
const WHOLE = Symbol('the whole reply');

/**
 * A call; what it sends (records as the JSON text they become); a reply, and the values of it and of failures: an unreadable
 * reply and, where that makes a difference, none.
 */
type Endpoint = [
  call: () => Promise<unknown>,
  address: string,
  fields: Record<string, unknown>,
  reply?: unknown,
  value?: unknown,
  empty?: unknown,
  lost?: unknown,
];

/**
 * The record is compared as text, so a row must list its keys in the order in which the function
 * builds them. Keys whose value is undefined disappear: `registerRemoteForUser` without a code is
 * expected without `verificationCode`. Numbers stay numbers in here, while a plain field turns
 * them into strings, as 42 into '42'.
 */
const json = (record: object) => ({ json: JSON.stringify(record) });
const view = 'mobile';
const aw = (id: number) => createArtwork({ id });
const ac = (id: number) => createChannel({ id, type: 'AC' });
/**
 * Has the type that the helper gives by default. The member's `getChannels` must file it under
 * catalogs, and `ac` under artcasts.
 */
const ct = (id: number) => createChannel({ id });
const member = (id: number) => ({ id, url: 'ada', display_name: 'Ada' });
const works = { data: { artworks: [aw(1), aw(2)] } };
/**
 * One channel of either kind. The lists hand on both as they came, even `getArtcasts`, which
 * leaves the choice to the `type` that it sends; only the member's `getChannels` splits them.
 */
const channels = { data: { channels: [ac(1), ct(2)] } };
const users = { data: { users: [member(1)] } };

/**
 * The good reply comes first, because only that call's request is compared. The two failures are
 * told apart because `post` gives undefined for an unreadable reply and an empty list for none,
 * and functions that build on it can differ in the same way.
 */
async function check(endpoint: Endpoint) {
  // Defaults also replace an explicit undefined. A row without a reply gets `{ data: 'any' }` and
  // expects it back whole; one without `empty` and `lost` expects undefined for both failures. A
  // row can't ask for undefined as `lost` while `empty` is something else, since `lost` would then
  // take over the value of `empty`.
  const [call, address, fields, reply = { data: 'any' }, value = WHOLE, empty, lost = empty] = endpoint;
  // The list is shared by all tests, and `sent` below is its first entry: without clearing, it
  // would be the request of an earlier test.
  service.calls.length = 0;
  service.answer({ json: reply });
  const result = await call();
  const [method, path] = address.startsWith('GET ') ? ['GET', address.slice(4)] : ['POST', address];
  const [sent] = service.calls;
  // A path that has a query of its own gets the common part after "&":
  // '/devices/getDeviceContent?load=1' is expected as
  // '/Server/devices/getDeviceContent?load=1&s=m&v=1'.
  const query = `${path.includes('?') ? '&' : '?'}s=m&v=1`;
  expect([sent.method, sent.address]).toEqual([method, `/Server${path}${query}`]);
  // Entries are compared as a list, so the order of the fields counts too. For a GET the slice is
  // empty, which means that its row must have `{}` as its fields.
  expect(sent.fields.slice(0, method === 'GET' ? 0 : -IDENTIFICATION_FIELDS)).toEqual(Object.entries(fields));
  // `toEqual` takes a key with the value undefined for a missing one, so rows leave such keys out.
  expect(result).toEqual(value === WHOLE ? reply : value);

  service.answer('not JSON');
  expect(await call()).toEqual(value === WHOLE ? undefined : empty);
  service.answer('no reply');
  // An empty list is truthy, which shows in functions that test the reply before they read it.
  // `attachDevice` gets past its `reply &&` with it and returns an object whose `data` is
  // undefined, hence the `{}` in its row; an unreadable reply stops there and gives undefined.
  expect(await call()).toEqual(value === WHOLE ? [] : lost);
}

/**
 * Tests are named by address alone, so two rows for one address, like those of
 * `getDeviceSettings`, share a name.
 */
const checkAll = (endpoints: Endpoint[]) =>
  it.each(endpoints.map((endpoint) => [endpoint[1], endpoint] as const))('%s', (_, endpoint) =>
    check(endpoint),
  );

describe('displays', () => {
  // The stored id, 7, differs from the requested 42 on purpose: the row expects 42 in the result,
  // which `withId` puts there. The field `unknown` must survive the reading, because savers write
  // the whole record back.
  const settings = { Info: { id: 7, name: 'Lobby' }, unknown: 1 };
  const choice = {
    channelIds: [1],
    collectionIds: [],
    displayVault: true,
    displayPortfolio: false,
    displayWishlist: false,
  };
  // What `readChoices` makes of folder lists that are null or missing. In the row of
  // `getFullDeviceContent`, `collections` is null and `subscribedChannels` absent, and both come
  // out empty.
  const NO_FOLDERS = { subscribedChannels: [], curatedChannels: [], collections: [] };
  // The least that `readChoices` accepts: two whole lists of ids and three switches that aren't
  // null. Tests below spread it and spoil one field at a time.
  const played = {
    selectedChannelIds: [8],
    selectedCollectionIds: [],
    displayVault: true,
    displayPortfolio: false,
    displayWishlist: false,
  };
  // An item of a display's report that came with nothing but an id: `original_id` takes over the
  // id, and the name becomes empty. Entries that are null or have no id are dropped, so a playlist
  // of three comes out with one.
  const listed = (id: number) => ({ id, original_id: id, name: '' });
  const sections = [{ section: 'custom-queue' as const, artworks: [{ artworkID: 4 }] }];

  // Of the two rows for `getDeviceSettings`, the one with null settings expects null, "there are
  // none", which must stay distinct from the undefined of a failed call. The rows for older
  // players pin the address text: `enableAW(1, 7)` has no parent, so only '%207' follows the word,
  // whereas the zeros of `sendContentOnTizen(1, 0, 0, 3)` are arguments like others and give
  // '%200,0,3'. `order` leaves out null and undefined, not 0.
  checkAll([
    [
      () => displays.getDevicesAndGroupsByUser(),
      '/devices/getDevicesAndGroupsByUser/',
      { includeAppleTVDevices: 'true' },
      { data: { devices: [] } },
      { devices: [] },
    ],
    [
      () => displays.attachDevice('d', 'code', 3),
      '/devices/attachDevice',
      json({
        deviceId: 'd',
        deviceCode: 'code',
        userId: 3,
        deviceName: 'My New Display',
        deviceType: null,
      }),
      { data: { id: '5', name: null, platform: null, is_online: true } },
      { data: { id: 5, name: '', platform: null, is_online: true } },
      undefined,
      {},
    ],
    [
      () => displays.deleteGroupsAndDevices(undefined, 5),
      '/devices/deleteGroupsAndDevices',
      json({ groupsId: [], devicesId: [5], view }),
    ],
    [
      () => displays.registerRemoteForUser('push', 5),
      '/users/registerRemoteForUser',
      json({ remoteId: 'push', deviceId: 5, view }),
    ],
    [
      () => displays.getDeviceSettings(42),
      '/devices/getDeviceSettings/',
      { deviceId: '42' },
      { settings },
      { ...settings, Info: { id: 42, name: 'Lobby' } },
    ],
    [
      () => displays.getDeviceSettings(42),
      '/devices/getDeviceSettings/',
      { deviceId: '42' },
      { settings: null },
      null,
    ],
    [
      () => displays.saveDeviceSettings(42, settings),
      '/devices/saveDeviceSettings/',
      json({ deviceId: 42, settings }),
      { settings },
      settings,
    ],
    [
      () => displays.getFullDeviceContent(5),
      '/devices/getDeviceContent?load=1',
      { deviceId: '5' },
      { data: { ...played, curatedChannels: [null, { id: 8, creator: null }], collections: null } },
      {
        ...played,
        ...NO_FOLDERS,
        curatedChannels: [{ id: 8, name: '', creator: { display_name: '' }, artworks: [] }],
      },
    ],
    [
      () => displays.getGroupContent('8'),
      '/devices/getGroupContent?load=2',
      { groupId: '8' },
      { data: { ...played, ...NO_FOLDERS } },
      { ...played, ...NO_FOLDERS },
    ],
    [
      () => displays.saveGroupContent({ groupId: '8', ...choice, isDistributed: true }),
      '/devices/updateGroupContent',
      json({ groupId: '8', ...choice, isDistributed: true, view }),
    ],
    [
      () => displays.getDeviceCurrentStatus(5),
      '/devices/getDeviceCurrentStatus',
      { deviceId: '5' },
      { status: { is_online: true, current_status: null } },
      { is_online: true },
    ],
    [
      () => displays.getDeviceCurrentStatus(5),
      '/devices/getDeviceCurrentStatus',
      { deviceId: '5' },
      {
        status: {
          current_status: {
            CurItem: 1,
            Playlist: [
              null,
              { id: 2, artworks: [null, { id: 3, is_artwork: true }, { id: 4 }] },
              { name: '' },
            ],
          },
        },
      },
      {
        current_status: {
          CurItem: 1,
          Playlist: [
            {
              ...listed(2),
              artworks: [
                { ...listed(3), is_artwork: true },
                { ...listed(4), artworks: [] },
              ],
            },
          ],
        },
      },
    ],
    [
      () => displayCommands.devicePause([1, 2]),
      '/player/notifyPlayerDevices/Pause',
      json({ deviceIds: [1, 2], view }),
    ],
    [() => displayCommands.rebootDevice([1, 2]), '/player/notifyPlayerDevices/Reboot', { deviceIds: '1,2' }],
    [
      () => displayCommands.updateDevicesStatus(1),
      '/player/notifyPlayerDevices/UpdateStatus/',
      { deviceIds: '1' },
    ],
    [() => displayCommands.enableAW(1, 7), '/player/notifyPlayerDevices/EnableAW%207', { deviceIds: '1' }],
    [
      () => displayCommands.sendContentOnTizen(1, 0, 0, 3),
      '/player/notifyPlayerDevices/DscvrAW%200,0,3',
      { deviceIds: '1' },
    ],
    [
      () => tvCommands.getQueueData(5),
      '/devices/getQueueData',
      { deviceId: '5' },
      { queueData: sections },
      sections,
    ],
    [
      () => tvCommands.setQueuePlaylist(5, sections),
      '/devices/setQueuePlaylist',
      { deviceId: '5', updaterRemoteId: '', queuePlaylist: JSON.stringify(sections) },
      { queue: JSON.stringify(sections) },
      sections,
    ],
  ]);

  it('speaks of success only when the service did its part', async () => {
    // Reads the toast anew from the store. The checks compare it by identity, so a new toast shows
    // even if its content equals the old one.
    const toast = () => store.getState().toast;
    const before = toast();
    service.answer({ status: 204, json: {} });
    expect(await tvCommands.sendCommandToDevice(5, 'PlayerLoopOn')).toBe(false);
    // Compared in part, since the identification fields follow the command in the same body. The
    // version in the expected text is the one that the test environment reports.
    expect(service.calls.at(-1)).toMatchObject({
      address: '/Server/devices/sendMessageToNotificationsChannel?s=m&v=1',
      fields: expect.arrayContaining([
        ['json', '{"deviceId":5,"command":"PlayerLoopOn","data":{"version":"v1.14.11"}}'],
      ]),
    });
    service.answer('no reply');
    expect(await tvCommands.sendCommandToDevice(5, 'PlayerLoopOn')).toBe(false);
    // A refusal comes as readable JSON, but without `settings`, and `saveDeviceSettings` shows its
    // toast only when they are there.
    service.answer({ json: { message: { type: 'error', text: 'No' } } });
    await displays.saveDeviceSettings(5, settings);
    // Covers all three steps above: two commands that failed and one save that was refused.
    expect(toast()).toBe(before);

    // This one answer serves the command and both saves. The command succeeds without a toast, the
    // first save is silent, and only the last may change the toast.
    service.answer({ json: { settings } });
    expect(await tvCommands.sendCommandToDevice(5, 'PlayerNextAW')).toBe(true);
    await displays.saveDeviceSettings(5, settings, true);
    expect(toast()).toBe(before);
    await displays.saveDeviceSettings(5, settings);
    expect(toast()).not.toBe(before);
  });

  it('reads what will be written back whole or not at all', async () => {
    // One unreadable id spoils the whole selection. If it were dropped instead, the next save
    // would send `[8]` and take the other channel off the display.
    service.answer({ json: { data: { ...played, selectedChannelIds: [8, null] } } });
    expect(await displays.getGroupContent('8')).toBeUndefined();
    // A null switch can't be read as "off", because saving would then store that as the person's
    // choice.
    service.answer({ json: { data: { ...played, displayVault: null } } });
    expect(await displays.getGroupContent('8')).toBeUndefined();

    // The answer has a good work and a null one. A plain read drops the null and equals
    // `sections`; with `true` as the second argument the same answer gives undefined, as what is
    // left would not be the whole queue.
    const answerQueue = () =>
      service.answer({ json: { queueData: [{ ...sections[0], artworks: [{ artworkID: 4 }, null] }] } });
    answerQueue();
    expect(await tvCommands.getQueueData(5)).toEqual(sections);
    answerQueue();
    expect(await tvCommands.getQueueData(5, true)).toBeUndefined();

    // A loose work may only have the id of its record.
    service.answer({ json: { queueData: [{ ...sections[0], artworks: [{ artworkData: { id: 9 } }] }] } });
    expect(await tvCommands.getQueueData(5, true)).toMatchObject([{ artworks: [{ artworkID: 9 }] }]);
  });

  it('gives no queue when the stored one is no JSON', async () => {
    // The reply itself is valid JSON; its `queue` is a string that holds JSON once more, and here
    // that inner text can't be parsed. The caller gets undefined and no exception.
    service.answer({ json: { queue: 'oops' } });
    expect(await tvCommands.setQueuePlaylist(5, sections)).toBeUndefined();
  });
});

describe('transfers', () => {
  const share = { publishUniqueSeq: 'seq', password: '' };
  // The cast lets a record with just two fields pass for a full action.
  const action = { id: '1', name: 'share' } as never;
  // Links two functions: `getParams` returns these ids from its reply, and `savePreset` takes them
  // as its first argument. There `entityPresetId` 1 is sent as `presetId`, while the other three
  // keep their names.
  const ids = { entityPresetId: 1, publishId: 2, uniqueSeq: 'u', invitationCode: 'i' };

  // A question answered with `false` must come back as `false`, and a failed one as 'error'. Lists
  // lose entries that can't be used: the resolution without a `profile` and the edition without a
  // number. The texts are built from the record: width 1920 and height 1080 give 'HD - 1920x1080 '
  // with its final blank, and edition 1 of 10 copies gives 'Edition #1 / 10'.
  checkAll([
    [
      () => transfers.isPublishActive('seq', 4),
      '/transfer/isPublishActive',
      { publishUniqueSeq: 'seq', artworkId: '4', channelUrlName: 'null' },
      { isPublishActive: false },
      false,
      'error',
    ],
    [
      () => transfers.isPasswordRequiredForPublish('seq'),
      '/transfer/isPasswordRequiredForPublish',
      { publishUniqueSeq: 'seq' },
      { isPasswordRequired: false },
      false,
      'error',
    ],
    [
      () => transfers.getEntityPresetActions(undefined, 'seq', '', '8-name'),
      '/transfer/getEntityPresetActions',
      { ...share, channelUrlName: '8-name' },
      { actions: [action] },
      [action],
    ],
    [
      () => transfers.toggleArtworkConsignee(4, undefined, 'seq', '{}', 'pass'),
      '/artworks/toggleArtworkConsignee',
      { artworkId: '4', publishUniqueSeq: 'seq', password: 'pass', actionId: '7', actionParameters: '{}' },
    ],
    [
      () => transfers.toggleTransferSubscribe(8, 'seq', '{}', '', 'unsubscribe'),
      '/channelSubscriptions/unsubscribeToChannel',
      { channelId: '8', ...share, actionParameters: '{}' },
    ],
    [
      () => transfers.getParams(action, '/artwork/4', true, 4),
      '/transfer/savePreset',
      json({ actions: [action], url: '/artwork/4', publish: {}, uniqueSeq: '', artworkId: 4 }),
      { data: ids },
      ids,
    ],
    [
      () => transfers.savePreset(ids, [action], '/channel/8-name', 'a@b.c', false, 8, 'pass'),
      '/transfer/savePreset',
      json({
        presetId: 1,
        actions: [action],
        url: '/channel/8-name',
        publish: { id: '1', name: 'mail', parameters: { recipients: [{ text: 'a@b.c' }] } },
        publishId: 2,
        uniqueSeq: 'u',
        invitationCode: 'i',
        channelId: 8,
        password: 'pass',
      }),
    ],
    [
      () => transfers.getResolutions(4),
      '/artworks/getResolutions',
      { artworkId: '4' },
      {
        resolutions: [
          { profile: 'hd', title: 'HD', parameters: { width: 1920, height: 1080 } },
          { title: '4K' },
        ],
      },
      [{ id: 'hd', title: 'HD', parameters: { width: 1920, height: 1080 }, text: 'HD - 1920x1080 ' }],
    ],
    [
      () => transfers.getEditions(4),
      '/signedArtworks/getEditions',
      { artworkId: '4' },
      { data: [{ total_copies: 10, editions: [{ id: 1, edition_number: 1 }, { id: 2 }] }] },
      [{ id: 1, edition_number: 1, text: 'Edition #1 / 10' }],
    ],
  ]);

  it('takes an unanswered question for no answer, not for "no"', async () => {
    // A readable reply that lacks the awaited field. The two functions report this differently:
    // undefined for the publish, 'error' for the password.
    service.answer({ json: {} });
    expect(await transfers.isPublishActive('seq')).toBeUndefined();
    expect(await transfers.isPasswordRequiredForPublish('seq')).toBe('error');
  });

  it("hands on a refused password, but no gateway's failure, which people would take for one", async () => {
    const refusal = { message: { type: 'error', text: 'No.' } };
    // The same refusal must come through under either status, so a 500 alone doesn't make it a
    // failure.
    for (const status of [200, 500]) {
      service.answer({ status, json: refusal });
      expect(await transfers.getEntityPresetActions(4, 'seq')).toEqual(refusal);
    }
    // Here the message is bare text, not an object with a type and a text, and the status is 503.
    // The caller gets undefined, as for a call that failed.
    service.answer({ status: 503, json: { message: 'Bad gateway' } });
    expect(await transfers.getEntityPresetActions(4, 'seq')).toBeUndefined();
  });
});

describe('credits', () => {
  it('are not gone when their balance comes without its value', async () => {
    // `Number(null)` is 0, so without its own check for null the function would report an empty
    // purse. The table below has the counterpart: a balance of 0 that was really sent comes back
    // as 0.
    service.answer({ json: { data: { balance: null } } });
    expect(await credits.getUserBalance()).toBeUndefined();
  });

  // The first answer is readable but has no `returnState` of 'success', so it is a refusal; the
  // 400 is one by its status alone. From 500 on the status decides before the body is read: the
  // third answer says 'failed', yet the outcome is 'lost', since the charge may have happened.
  it.each([
    [{ json: { message: { type: 'error', text: 'Sold out.' } } }, 'refused'],
    [{ status: 400, json: {} }, 'refused'],
    [{ status: 500, json: { data: { returnState: 'failed' } } }, 'lost'],
    [{ status: 502, json: {} }, 'lost'],
  ])('count as kept only if the service refuses them: %j', async (answer, outcome) => {
    service.answer(answer);
    expect(await credits.buyArtworkWithCredits(4)).toBe(outcome);
  });

  // The common part of both payments. A purchase has no `billingEmail`, as its undefined value
  // isn't sent, while a rental sends it empty; that row is written out in full because the field
  // stands between these, and order counts.
  const payment = { itemPriceId: '4', paymentSourceId: 'orvo_credits', password: '' };

  // In the history, movement `a` stays although its price is 0, as only a null or missing price
  // rules one out; `b` and `c` have no `created` and are dropped. The reply is an object, and the
  // result is the list of its values.
  checkAll([
    [
      () => credits.getProducts(),
      '/credits/getProducts',
      { provider: 'apple' },
      { data: [{ provider_product_id: 'small' }, { price: 5 }] },
      [{ provider_product_id: 'small' }],
    ],
    [() => credits.getUserBalance(), '/credits/balance', {}, { data: { balance: 0 } }, 0],
    [
      () => credits.getCreditsHistory(),
      '/credits/history',
      {},
      { data: { a: { created: '2026-01-02', price: 0 }, b: { price: 5 }, c: {} } },
      [{ created: '2026-01-02', price: 0 }],
    ],
    [
      () => credits.buyArtworkWithCredits(4),
      '/billing/payForItem',
      { ...payment, type: 'artwork', artworkId: '4', actionId: 'buy' },
      { data: { returnState: 'success' } },
      'paid',
      'lost',
      'lost',
    ],
    [
      () => credits.rentArtworkWithCredits(4, 8, 'pass', 'seq', '{}'),
      '/billing/payForItem',
      {
        itemPriceId: '4',
        billingEmail: '',
        paymentSourceId: 'orvo_credits',
        password: 'pass',
        publishUniqueSeq: 'seq',
        type: 'rent',
        artworkId: '4',
        channelId: '8',
        actionId: 'rent',
        actionParameters: '{}',
      },
      { data: { returnState: 'pending' } },
      'refused',
      'lost',
      'lost',
    ],
  ]);
});

describe('account, onboarding, themes and contact', () => {
  const theme = { id: 1, name: 'Sea', thumbnail_path: '' };
  const question = { question_key: 'why', title: { en: 'Why?' }, answers: [{ id: 1, label: { en: 'Art' } }] };

  // Several of these functions answer yes or no, so their failures are expected as `false` and not
  // as undefined. `getNextQuestion` does the same, though its success is the question itself. The
  // version and environment in the contact message come from the test setup and have to match it.
  checkAll([
    [
      () => profile.updatePassword('a', 'b', 'c'),
      '/users/changePassword',
      json({ current: 'a', new: 'b', confirm: 'c' }),
    ],
    [
      () => profile.updateData({ id: 1, first_name: 'Ada' }, { first_name: 'Eva' }),
      '/users/updateDetails',
      json({ User: { id: 1, first_name: 'Eva' } }),
    ],
    [
      () => profile.resendVerificationEmail('a@b.c'),
      '/users/reSendConfirmationMail',
      json({ email: 'a@b.c' }),
      {},
      true,
      false,
    ],
    [
      () => onboarding.getNextQuestion(),
      '/onboardingQuestions/getNextQuestion',
      {},
      { question },
      question,
      false,
    ],
    [() => themes.getAllThemes(), 'GET /themes/getAll', {}, { data: [theme] }, [theme]],
    [
      () => themes.subscribeToThemes([1, 2]),
      '/themes/addToUser',
      json({ themes: [1, 2] }),
      { message: { type: 'success', text: 'Added successfully' } },
      true,
      false,
    ],
    [
      () => contact.sendMessage('Ada', 'a@b.c', '', 'Hello', 'feedback'),
      '/system/sendContactMessage/',
      {
        type: 'feedback',
        name: 'Ada',
        email: 'a@b.c',
        auth: 'true',
        additionalEmail: '',
        message: 'Hello',
        env: 'prod',
        version: 'v1.14.11(3)',
      },
      { message: { type: 'success', text: 'Contact message sent' } },
      true,
      false,
    ],
  ]);
});

describe('single works, channels and members', () => {
  // `getArtworkData` sends the id without its sign, so -15 asks for work 15.
  // `getArworkByMarketOrder` takes the one work out of a list, and gives an empty object when that
  // fails. The last row has a refusal as its good reply: the caller receives the message in place
  // of a channel.
  checkAll([
    [
      () => content.getArtworkData(-15),
      '/artworks/getArtworkData',
      { artworkId: '15' },
      { data: aw(15) },
      aw(15),
    ],
    [
      () => content.getArworkByMarketOrder(3),
      '/artworks/getMarketArtworks/1/3?load=1',
      {},
      { data: { artworks: [aw(1)] } },
      aw(1),
      {},
    ],
    [
      () => content.getDeviceArtworksByRange([1, 2]),
      '/artworks/getArtworksByRange',
      json({ artworksRange: [1, 2] }),
      { artworks: [aw(1)] },
      [aw(1)],
    ],
    [
      () => content.getChannelData(8),
      '/channels/getChannelData?load=2',
      json({ channelId: '8', view }),
      { data: ac(8) },
      ac(8),
    ],
    [
      () => content.getChannelsData([1, 2], 1),
      '/channels/getChannelsByRange?load=1',
      { channelsRange: '1,2' },
      channels,
      channels.data.channels,
    ],
    [
      () => content.getChannelDataByUrlName('8-name'),
      '/channels/getChannelDataByUrlName?load=1',
      json({ channelUrlName: '8-name', view }),
      { message: { type: 'error', text: 'Hidden' } },
      { type: 'error', text: 'Hidden' },
    ],
  ]);

  // The first two replies are objects without a work and without a message: the service has
  // answered, and the result is an error with an empty text. A message of bare text, a body that
  // is just a string and a 502 don't settle whether the work exists, so they give undefined.
  it.each([
    [
      { status: 200, json: {} },
      { type: 'error', text: '' },
    ],
    [
      { status: 200, json: { data: null } },
      { type: 'error', text: '' },
    ],
    [{ status: 200, json: { message: 'Not found' } }, undefined],
    [{ status: 200, json: 'Maintenance' }, undefined],
    [{ status: 502, json: {} }, undefined],
  ])('tells a work that is not there from a failure: %j', async (answer, result) => {
    service.answer(answer);
    expect(await content.getArtworkOfLink(4)).toEqual(result);
  });

  it('hands a channel to its editor only with all that saving writes back', async () => {
    const whole = { ...ac(8), artworks: [aw(1)], collections: [] };
    // Lays the changes over a complete channel. A key given as undefined overwrites the value too,
    // which is how the cases below take a field away.
    const readToEdit = (changes: object) => {
      service.answer({ json: { data: { ...whole, ...changes } } });
      return content.getChannelToEdit(8);
    };
    // Gaps that don't stop the editing: a channel may lack a subtitle or collections. Missing
    // `artworks`, in contrast, are among the gaps below.
    for (const none of [{ subtitle: null }, { collections: null }, { collections: undefined }])
      expect(await readToEdit(none)).toMatchObject({ id: 8, artworks: [aw(1)] });
    // In these cases a save would write back less than the service holds, or something that it
    // never sent. One bad entry is enough: `[aw(1), {}]` is refused although its first work is
    // fine.
    const gaps = [
      { artworks: undefined },
      { artworks: null },
      { artworks: [aw(1), null] },
      { artworks: [aw(1), {}] },
      { collections: [null] },
      { name: null },
      { tags: [null] },
      { tags: ['sea'] },
      { categories: [{ name: 'Painting' }] },
    ];
    // The gap stands on both sides of the comparison only so that a failure shows which one it
    // was.
    for (const gap of gaps) expect([gap, await readToEdit(gap)]).toEqual([gap, undefined]);
  });
});

describe('own lists and counts', () => {
  const readyOnlyArtworks = false;

  // The numbers in the paths are the size of the page and its offset: `getPortfolio(1, 2, …)` asks
  // for '/1/2', and `getVault()` for 15 from 0. A list in a plain field is spread over indexed
  // names in `followUser`. In the vault's counts the text '2' becomes 2, and the null becomes
  // undefined and adds nothing, so the sum is 4 + 2 + 0 = 6.
  checkAll([
    [
      () => ownContent.getPortfolio(1, 2, 2, true),
      '/portfolioArtworks/getPortfolioByUser/1/2?load=2',
      json({ readyOnlyArtworks: true }),
      works,
      works.data.artworks,
    ],
    [
      () => ownContent.getVault(),
      '/collections/getVaultCollectionsByUser/15/0?load=1',
      json({ readyOnlyArtworks }),
      { data: { collections: [{ id: 5, name: 'Blue', artworks: [aw(1)] }] } },
      [{ id: 5, name: 'Blue', artworks: [aw(1)] }],
    ],
    [
      () => ownContent.getArtcasts(),
      '/channels/getChannelsByUser/15/0?load=2',
      { type: 'AC' },
      channels,
      channels.data.channels,
    ],
    [
      () => ownContent.getSubscribedChannels(0),
      '/channels/getSubscribedChannelsByUser/0/0?load=2',
      {},
      channels,
      channels.data.channels,
    ],
    [
      () => ownContent.getUserFollowings(1),
      'GET /users/getUserFollowings/1/0',
      {},
      { data: [member(1)] },
      [member(1)],
    ],
    [
      () => ownContent.followUser('7', [1, 2]),
      '/users/followUser',
      { followerUserId: '7', 'followingUserId[0]': '1', 'followingUserId[1]': '2' },
      { message: { type: 'success', text: 'Success' } },
      true,
      false,
    ],
    [
      () => counters.getVaultCount(),
      '/artworks/getVaultCount',
      { includeCollections: '1', includeWishlist: '0' },
      { data: { collected: 4, purchased: '2', transferred: null } },
      { collected: 4, purchased: 2, sum: 6 },
    ],
    [() => counters.getCuratedChannelsCount(7, 'CT'), '/channels/getCuratedChannelsCount/7/CT', {}, 3, 3],
  ]);

  it('lists a work of several places once, at its first one', async () => {
    // Work 2 is both loose and in the collection. The loose works come first, then those of the
    // collection that aren't listed yet: 2, 1, 3.
    service.answer({
      json: { data: { artworks: [aw(2), aw(1)], collections: [{ id: 5, artworks: [aw(3), aw(2)] }] } },
    });
    expect((await ownContent.getFullVault())?.[0]).toEqual([aw(2), aw(1), aw(3)]);
    service.answer('no reply');
    expect(await ownContent.getFullVault()).toBeUndefined();
  });

  it('leaves out the counts that could not be read', async () => {
    // A bare 3 suits only the functions that go through `readNumber`, which are the four channel
    // counts. The other four look for `data` in it, find none and give undefined, so their
    // counters are left out and the store keeps what it has.
    service.answer({ json: 3 });
    expect(await counters.getUserCounters(7)).toEqual({
      subscribedArtcastsCounter: 3,
      createdArtcastsCounter: 3,
      subscribedCatalogsCounter: 3,
      createdCatalogsCounter: 3,
    });
  });
});

describe('favourites and editing', () => {
  const done = { message: { type: 'success', text: 'Done' } };

  // `toggleFavorites` adds the id of the work to whatever came back, so after a failure the result
  // is the id alone. The new playlist is sent without `channelId`, since an undefined key drops
  // out of the JSON; with one, the same request would change an existing playlist.
  checkAll([
    [
      () => favorites.toggleFavorites(4),
      '/artworks/toggleWishlist',
      { artworkId: '4' },
      { inWishlist: true },
      { inWishlist: true, id: 4 },
      { id: 4 },
    ],
    [
      () => favorites.subscribeToChannel(undefined, [1, 2]),
      '/channelSubscriptions/subscribeToChannel',
      json({ onBoardingChannelsIds: [1, 2] }),
    ],
    [
      () => editing.createPlaylistChannel('Mine', [{ id: 4, order: 1 }]),
      '/channels/createNewChannel',
      json({
        name: 'Mine',
        type: 'AC',
        password: null,
        curation_type: 'CB',
        price: 0,
        currency: 'USD',
        visible: true,
        hide_prices: true,
        download_to_display: true,
        display_guidelines: { portrait_mode: false },
        view_properties_json: {
          display_set_titles: false,
          display_artworks_numbers: false,
          artwork_sorting_type: 'artist',
        },
        aws: [{ id: 4, order: 1 }],
        cols: [],
        coverFileUpload: false,
        coverOriginalFilename: null,
        coverFilename: null,
        coverSize: null,
        coverFileType: null,
      }),
    ],
    [() => editing.deleteChannel(8), '/channels/deleteChannel', { channelId: '8' }, done, done.message],
  ]);
});

describe('browsing and search', () => {
  const artworks = works.data.artworks;
  const found = channels.data.channels;
  const recommended = { type: 'artworks', byType: 'user', followedIds: [42] };

  // An explicit `false` for portrait is sent as 'false', while a filter that isn't given is left
  // out of the plain fields, as in `getArtcasts()`. The rows also pin the default pages, which
  // differ: 30 members, 15 channels, and 0/0 for searches by category or theme.
  checkAll([
    [
      () => browsing.getRecommendedArtworksByUser(42),
      '/recommendation/getRecommendations/10/0',
      json(recommended),
      works,
      artworks,
    ],
    [
      () => browsing.getArtworks(5, 10, 2, 'Nature', false),
      '/artworks/getFeaturedArtworks/5/10?load=2',
      { portrait: 'false', theme: 'Nature' },
      works,
      artworks,
    ],
    [
      () => browsing.getArtcasts(),
      '/channels/getFeaturedChannels/15/0?load=1',
      { type: 'AC' },
      channels,
      found,
    ],
    [
      () => browsing.geAllCatalogsByParams(15, 0, 2, 3, true),
      '/channels/getMarketChannels/15/0?load=2',
      { type: 'CT', theme: '3', portrait: 'true' },
      channels,
      found,
    ],
    [() => browsing.getMembers(), 'GET /users/getFeaturedUsers/30/0?load=1', {}, users, users.data.users],
    [() => browsing.getAllMembers(), 'GET /users/getAllUsers/30/0?load=1', {}, users, users.data.users],
    [
      () => search.searchArtworksByCategoryWithParams(['MI']),
      '/artworks/searchArtworks/0/0',
      json({ searchCategories: ['MI'], searchThemes: [], searchFeatured: false, searchPortrait: null }),
      works,
      artworks,
    ],
    [
      () => search.searchArtworksByQueryWithParams('sea'),
      '/artworks/searchArtworks/0/0',
      json({ searchKeyword: 'sea', searchThemes: [null], searchPortrait: null, searchFeatured: false }),
      works,
      artworks,
    ],
    [
      () => search.searchCatalogsByTheme(3),
      '/channels/searchChannels/0/0?load=2',
      json({ type: 'CT', searchThemes: [3], searchFeatured: false }),
      channels,
      found,
    ],
    [
      () => search.searchArtcasts('sea'),
      '/channels/searchChannels/8/0?load=2',
      { searchKeyword: 'sea', type: 'AC' },
      channels,
      found,
    ],
    [
      () => search.searchArtworks('sea', 8, 0, true),
      '/artworks/searchArtworks/8/0',
      { searchKeyword: 'sea', prioritizeTags: 'true' },
      works,
      artworks,
    ],
    [
      () => memberContent.getChannels(7),
      '/channels/getChannelsByUser/0/0?load=2',
      { userId: '7' },
      channels,
      { artcasts: [ac(1)], catalogs: [ct(2)] },
    ],
  ]);

  it("keeps the person's own lists in line with what the service says", async () => {
    const { getState } = store;
    // Subscribed itself, and with a work inside that is on the wishlist, so one reply can touch
    // two lists of the store.
    const artcast = {
      ...ac(9),
      is_subscribed: true,
      total_artworks: 1,
      artworks: [{ ...aw(50), in_wishlist: true }],
    };
    service.answer({ json: { data: { channels: [artcast] } } });

    // With 2 as the third argument the subscription is taken over, but the work inside is not. The
    // next call gets the same reply with 1 there, and only then does work 50 reach the wishlist.
    await browsing.getArtcasts(15, 0, 2);
    expect(getState().myArea.subscribedArtcasts).toEqual([artcast]);
    expect(getState().myArea.wishlist).toEqual([]);
    await browsing.getArtcasts(15, 0, 1);
    expect(getState().myArea.wishlist).toMatchObject([{ id: 50 }]);

    // Work 50 again, now without the wishlist mark that was laid over it above, so it has to leave
    // the list. This step needs the one before: on an empty wishlist the last check would prove
    // nothing.
    service.answer({ json: { data: { artworks: [aw(50)] } } });
    await browsing.getArtworks();
    expect(getState().myArea.wishlist).toEqual([]);
  });
});
