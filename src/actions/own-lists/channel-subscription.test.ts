import { getChannelData } from '@/api/content';
import { fakeService } from '@/api/testing/fake-service';
import type { Channel } from '@/models/channel';
import type { TransferParams } from '@/models/transfer';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { holdPage } from '@/routes/held-pages';
import { NavigationService } from '@/routes/navigation-service';
import { closeAlert } from '@/store/alert';
import { replaceOwnLists, subscribeToArtcast, subscribeToCatalog } from '@/store/my-area';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { toggleArtcastSubscription } from './toggle-artcast-subscription';
import { toggleCatalogSubscription } from './toggle-catalog-subscription';

jest.mock('@/platform/short-toast');
jest.mock('@/platform/system-alert');

const artcast = createChannel({ id: 5, type: 'AC', total_artworks: 1, artworks: [createArtwork()] });
const catalog = createChannel({ id: 6, type: 'CT' });
const transfer: TransferParams = {
  type: 'channelTransfer',
  publishUniqueSeq: 'link',
  actionParameters: { id: '1', name: 'share', parameters: '{"a":1}' },
};
const answers = {
  success: { json: { message: { type: 'success', text: 'Done' } } },
  refusal: { json: { message: { type: 'error', text: 'Not for you' } } },
  info: { json: { message: { type: 'info', text: 'Hm' } } },
  lost: 'no reply',
  gateway: { status: 502, json: { message: 'Bad gateway' } },
} as const;

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
const isHeld = ({ id }: Channel) => {
  const { subscribedArtcasts, subscribedCatalogs } = store.getState().myArea;
  return [...subscribedArtcasts, ...subscribedCatalogs].some((channel) => channel.id === id);
};
const countOf = () => {
  const { subscribedArtcastsCounter, subscribedCatalogsCounter } = store.getState().contentCounters;
  return subscribedArtcastsCounter + subscribedCatalogsCounter;
};
const hold = (channel: Channel) =>
  store.dispatch(channel.type === 'AC' ? subscribeToArtcast(channel) : subscribeToCatalog(channel));

/** All messages shown in alerts, toasts and dialogs. */
const told = () =>
  [
    ...jest.mocked(systemAlert).mock.calls.map(([title, text]) => [title, text].filter(Boolean).join(': ')),
    ...jest.mocked(showShortToast).mock.calls.map(([text]) => text),
    store.getState().alert.currentAlert?.[0],
  ]
    .filter(Boolean)
    .join(' | ');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(reset());
  store.dispatch(closeAlert());
});

const toggles = { AC: toggleArtcastSubscription, CT: toggleCatalogSubscription };

it.each<[string, Channel, 'held' | 'new', object, keyof typeof answers, boolean, RegExp]>([
  ['saves an artcast', artcast, 'new', {}, 'success', true, /^Added to Saved/],
  ['leaves a refused artcast', artcast, 'new', {}, 'refusal', false, /^$/],
  ['takes a shown save back', artcast, 'new', { isOptimistic: true }, 'refusal', false, /^$/],
  ['leaves what got no answer', artcast, 'new', {}, 'lost', false, /^Some error/],
  ['leaves what a gateway answered', artcast, 'new', {}, 'gateway', false, /^Some error/],
  ['counts no unclear reply', artcast, 'new', {}, 'info', false, /^$/],
  ['removes an artcast', artcast, 'held', {}, 'success', false, /^Successfully removed$/],
  ['restores a shown removal', artcast, 'held', { isOptimistic: true }, 'refusal', true, /^Not for you$/],
  ['accepts an artcast', artcast, 'new', { transfer }, 'success', true, /^Successfully added/],
  ['counts no lost acceptance', artcast, 'new', { transfer }, 'lost', false, /^Some error/],
  ['gives an artcast back', artcast, 'held', { transfer }, 'success', false, /^Successfully removed channel/],
  ['adds a catalogue', catalog, 'new', {}, 'success', true, /^You have successfully added/],
  ['leaves a refused catalogue', catalog, 'new', {}, 'refusal', false, /^Oops: Not for you$/],
  ['removes a catalogue', catalog, 'held', {}, 'success', false, /^Successfully removed catalog/],
  ['keeps a catalogue without answer', catalog, 'held', {}, 'lost', true, /^Oops: Some error/],
  ['accepts a catalogue', catalog, 'new', { transfer }, 'success', true, /^You have successfully added/],
  ['counts no refused acceptance', catalog, 'new', { transfer }, 'refusal', false, /^Oops: Not for you$/],
])('%s', async (_, channel, before, options, answer, isHeldAfter, message) => {
  if (before === 'held') hold(channel);
  const count = countOf();
  const service = fakeService();
  service.answer(answers[answer]);
  await toggles[channel.type](channel, options);
  jest.runAllTimers();

  expect(isHeld(channel)).toBe(isHeldAfter);
  expect(countOf() - count).toBe(Number(isHeldAfter) - Number(before === 'held'));
  expect(told()).toMatch(message);
  expect(service.calls).toHaveLength(1);
  expect(navigate).toHaveBeenCalledTimes('transfer' in options && answer === 'success' ? 1 : 0);
});

it('keeps a change that was shown at once, though an older list has come meanwhile', async () => {
  const other = { ...artcast, id: 7 };
  hold(other);
  const service = fakeService();
  service.answer(answers.success);
  const changes = [artcast, other].map((channel) =>
    toggleArtcastSubscription(channel, { isOptimistic: true }),
  );
  store.dispatch(replaceOwnLists({ subscribedArtcasts: [other] }));
  await Promise.all(changes);
  expect([artcast, other].map(isHeld)).toEqual([true, false]);
  expect(countOf()).toBe(1);
});

it('sends what the private link says, and opens the list that the catalogue went to', async () => {
  const service = fakeService();
  service.answer(answers.success);
  const setLeaveOrigin = jest.fn();
  const onAdded = jest.fn();
  await toggleCatalogSubscription(catalog, { transfer, setLeaveOrigin, onAdded });
  expect(Object.fromEntries(service.calls[0].fields)).toMatchObject({
    channelId: '6',
    publishUniqueSeq: 'link',
    password: '',
    actionParameters: '{"a":1}',
  });
  expect(navigate).toHaveBeenCalledWith('MyCatalogs', { selectFilterByKey: 'subscribedCatalogs' });
  expect(setLeaveOrigin).toHaveBeenCalledWith();
  expect([onAdded.mock.calls.length, told()]).toEqual([1, '']);
});

it.each([
  [artcast, /^Successfully added to saved$/],
  [catalog, /^You have successfully added/],
])('stays on the page of an accepted channel while an upload waits below', async (channel, message) => {
  fakeService().answer(answers.success);
  const release = holdPage();
  await toggles[channel.type](channel, { transfer });
  release();
  expect([isHeld(channel), told()]).toEqual([true, expect.stringMatching(message)]);
  expect(navigate).not.toHaveBeenCalled();
});

it('asks before a received catalogue goes back', async () => {
  hold(catalog);
  const service = fakeService();
  service.answer(answers.success);
  await toggleCatalogSubscription(catalog, { transfer });
  expect(service.calls).toHaveLength(0);
  const [, , buttons] = jest.mocked(systemAlert).mock.calls[0];
  buttons?.[1].onPress?.();
  await jest.runAllTimersAsync();
  expect(isHeld(catalog)).toBe(false);
  expect(navigate).toHaveBeenCalledWith('MyAreaTabs');
});

it.each([artcast, catalog])(
  'asks before a hidden channel is lost, unless it is one’s own: %#',
  async (channel) => {
    const service = fakeService();
    service.answer(answers.success);
    const hidden = { ...channel, visible: false };
    hold(hidden);
    await toggles[channel.type](hidden, { isOptimistic: true });
    expect([isHeld(hidden), service.calls.length]).toEqual([true, 0]);
    jest.mocked(systemAlert).mock.calls[0][2]?.[1].onPress?.();
    await jest.runAllTimersAsync();
    expect(isHeld(hidden)).toBe(false);

    // Records can lack the flag.
    const { visible: _, ...unclear } = channel;
    hold(channel);
    await toggles[channel.type](unclear as Channel);
    expect(isHeld(channel)).toBe(false);

    store.dispatch(setUserData({ id: hidden.creator.user_id }));
    hold(hidden);
    await toggles[channel.type](hidden);
    expect(isHeld(hidden)).toBe(false);
  },
);

it('asks nothing of the service for visitors and hidden channels, and once for a double press', async () => {
  const service = fakeService();
  service.answer(answers.success);
  const hidden = { ...artcast, visible: false };
  await toggleArtcastSubscription(artcast, { transfer, isUserAuthorized: false });
  await toggleArtcastSubscription(hidden);
  jest.runAllTimers();
  expect(told()).toBe('Oops: This Devozor is hidden. | Please notice...');
  expect(service.calls).toHaveLength(0);

  await Promise.all([toggleArtcastSubscription(artcast), toggleArtcastSubscription(artcast)]);
  expect(service.calls).toHaveLength(1);
  expect(isHeld(artcast)).toBe(true);
});

it('is not undone by a read that left before it', async () => {
  const service = fakeService();
  service.answer({ json: { data: { ...artcast, is_subscribed: false } } });
  const read = getChannelData(artcast.id, 1);
  hold(artcast);
  expect(await read).toMatchObject({ id: artcast.id });
  expect(isHeld(artcast)).toBe(true);
  await getChannelData(artcast.id, 1);
  expect(isHeld(artcast)).toBe(false);
});
