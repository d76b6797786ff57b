import { fakeService } from '@/api/testing/fake-service';
import * as toast from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { holdPage } from '@/routes/held-pages';
import { NavigationService } from '@/routes/navigation-service';
import { addArtworkToWishlist } from '@/store/my-area';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { fetchArtwork } from '../use-artwork';
import { takeOffer } from './take-offer';

jest.mock('@/platform/system-alert', () => ({ systemAlert: jest.fn() }));
jest.mock('../use-artwork', () => ({ fetchArtwork: jest.fn() }));

const service = fakeService();
const say = jest.spyOn(toast, 'showShortToast').mockImplementation();
const go = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const close = jest.spyOn(NavigationService, 'back').mockImplementation();
const ask = jest.mocked(systemAlert);
const press = (button: number) =>
  ask.mockImplementation((_title, _text, buttons) => buttons?.[button]?.onPress?.());

const artwork = createArtwork({ id: 5, currency: 'USD', price: 80 });
const place = {
  artwork,
  opened: { artwork },
  setLeaveOrigin: jest.fn(),
  reload: jest.fn(async () => undefined),
  here: () => NavigationService,
};
/** Whether the user holds the work, as the service reports it. */
const isHeld = (held: boolean) =>
  jest.mocked(fetchArtwork).mockResolvedValue({
    ...artwork,
    is_accepted: held,
    is_purchased: held,
    is_consignee: held,
    is_added: held,
    relatesTo: undefined,
  });
const accept = { id: 'accept' as const, params: { name: 'share', parameters: '{}' } };
const handOver = { id: 'transferOwnership' as const, params: { publishUniqueSeq: 'x' } };
const discard = { id: 'discard' as const, params: null };
const FAILURE = 'Operation failed. Could not toggle accepted for Artwork: Action is not allowed';

beforeEach(() => {
  jest.clearAllMocks();
  service.calls.length = 0;
  store.dispatch(reset());
  press(1);
  isHeld(false);
});

it.each([
  accept,
  handOver,
  { id: 'consign' as const, params: {} },
  discard,
  { ...discard, id: 'removeConsign' as const },
])('says that $id failed, changes nothing, and looks how things stand', async (offer) => {
  const before = store.getState().myArea;
  const isHeldAfterwards = offer.id === 'discard' || offer.id === 'removeConsign';
  isHeld(isHeldAfterwards);
  for (const answer of [
    'no reply',
    'not JSON',
    { json: { message: { type: 'error', text: 'No.' }, new_value: isHeldAfterwards } },
  ] as const) {
    service.answer(answer);
    await takeOffer(place, offer);
  }
  expect(say.mock.calls).toEqual([[FAILURE], [FAILURE], [FAILURE]]);
  expect(place.reload).toHaveBeenCalledTimes(3);
  expect(store.getState().myArea).toBe(before);
  expect(go).not.toHaveBeenCalled();
  expect(close).not.toHaveBeenCalled();
});

it('takes accepted works into the vault, and lets returned ones go', async () => {
  service.answer({ json: { new_value: true } });
  window.history.replaceState(null, '', '/artwork/5?share=x');
  await takeOffer(place, accept);
  expect(window.location.pathname).toBe('/artwork/5');
  await takeOffer(place, handOver);
  // This link is used up: a reload must not open it again.
  expect(window.location.pathname).toBe('/');
  const { transferredArtworks, purchasedArtworks } = store.getState().myArea;
  expect([transferredArtworks[0].is_accepted, purchasedArtworks[0].is_purchased]).toEqual([true, true]);
  expect(go.mock.calls).toEqual([
    ['MyVault', { from: 'transfer', selectFilterByKey: 'transferred' }],
    ['MyVault', { from: 'transfer', selectFilterByKey: 'purchased' }],
  ]);
  // The page below must not offer them again.
  expect(place.reload).toHaveBeenCalledTimes(2);

  isHeld(true);
  service.answer({ json: { new_value: false } });
  press(0);
  await takeOffer(place, discard);
  expect(store.getState().myArea.transferredArtworks).toHaveLength(1);
  press(1);
  await takeOffer(place, discard);
  expect(store.getState().myArea.transferredArtworks).toEqual([]);
});

it('stays on the page of a work that is accepted and returned while an upload waits below', async () => {
  service.answer({ json: { new_value: true } });
  const release = holdPage();
  await takeOffer(place, accept);
  expect(store.getState().myArea.transferredArtworks).toHaveLength(1);
  isHeld(true);
  service.answer({ json: { new_value: false } });
  await takeOffer(place, discard);
  release();
  expect(store.getState().myArea.transferredArtworks).toEqual([]);
  expect(say.mock.calls).toEqual([['Successfully added artwork'], ['Successfully removed']]);
  expect(go).not.toHaveBeenCalled();
  expect(place.reload).toHaveBeenCalledTimes(2);
});

it('sends nothing that was done on another device meanwhile', async () => {
  isHeld(true);
  const add = { id: 'add' as const, params: null };
  // The second time, the user's own lists know it already.
  for (const offer of [accept, add, accept, add]) await takeOffer(place, offer);
  const { myArea, contentCounters } = store.getState();
  expect([myArea.transferredArtworks, myArea.collectedArtworks].map(({ length }) => length)).toEqual([1, 1]);
  expect(contentCounters.vaultCounter).toBe(2);
  isHeld(false);
  await takeOffer(place, discard);
  expect(store.getState().myArea.transferredArtworks).toHaveLength(0);
  expect(service.calls).toEqual([]);
  expect(close).not.toHaveBeenCalled();

  // Nor if the current state can't be read.
  jest.mocked(fetchArtwork).mockResolvedValue(undefined);
  await takeOffer(place, accept);
  expect(service.calls).toEqual([]);
  expect(say).toHaveBeenLastCalledWith(FAILURE);
});

it('asks the service for an edition, though the user owns another one', async () => {
  isHeld(true);
  service.answer({ json: { new_value: true } });
  await takeOffer(place, handOver);
  expect(service.calls).toHaveLength(1);
});

it('ends a loan by "End Borrow", and borrows nothing anew when it has ended already', async () => {
  const loan = { ...artwork, is_loaned: true };
  const endBorrow = { id: 'endBorrow' as const, params: null };
  jest.mocked(fetchArtwork).mockResolvedValue({ ...loan, relatesTo: undefined });
  service.answer({ json: { new_value: false } });
  store.dispatch(addArtworkToWishlist(loan));
  await takeOffer({ ...place, artwork: loan }, endBorrow);
  expect(service.calls).toHaveLength(1);
  // Every copy knows it, so that no page in another tab offers to end the loan again.
  expect(store.getState().myArea.wishlist[0].is_loaned).toBe(false);
  isHeld(false);
  await takeOffer({ ...place, artwork: loan }, endBorrow);
  expect(service.calls).toHaveLength(1);
  expect(say.mock.calls.flat()).not.toContain(FAILURE);
});

it('counts a saved work that becomes owned as no longer saved, and no other', async () => {
  const saved = () => store.getState().contentCounters.favoritesCounter;
  service.answer({ json: { message: { type: 'success', text: 'Added.' } } });
  store.dispatch(addArtworkToWishlist(createArtwork({ id: 6 })));
  await takeOffer(place, { id: 'add', params: null });
  expect(saved()).toBe(1);
  store.dispatch(addArtworkToWishlist(artwork));
  await takeOffer(place, { id: 'add', params: null });
  expect(saved()).toBe(1);
});

it('sells in dollars only, and closes the page under an order over a private link', async () => {
  const buy = {
    id: 'buy' as const,
    params: { isArtworkTransfer: true, publishUniqueSeq: 'x', parameters: '{"price":25}' },
  };
  await takeOffer({ ...place, artwork: { ...artwork, currency: 'EUR' } }, buy);
  expect([ask.mock.calls[0][0], go.mock.calls.length]).toEqual(['Please note', 0]);

  // The user has left the page meanwhile.
  await takeOffer({ ...place, here: () => undefined }, buy);
  expect(close).not.toHaveBeenCalled();
  expect(go).not.toHaveBeenCalled();

  await takeOffer(place, buy);
  expect(close).toHaveBeenCalledTimes(1);
  expect(go.mock.calls).toEqual([
    [
      'Payment',
      {
        type: 'artwork',
        artworkPayload: expect.objectContaining({
          artwork,
          actionType: 'buy',
          publishUniqueSeq: 'x',
          actionParameters: '{"price":25}',
        }),
      },
    ],
  ]);
});

const dearer = { json: { data: { ...artwork, price: 120 } } };
const dearerAndBought = { json: { data: { ...artwork, price: 120, is_purchased: true } } };

it.each([
  ['the present price', { price: 80 }, dearer, 120],
  ['the known price if the present one can’t be read', { price: 80 }, 'no reply' as const, 80],
  ['a price that its page hides', { price: null }, dearer, 120],
  ['the present price of a further edition', { price: 80, is_purchased: true }, dearerAndBought, 120],
])('opens an order with credits at %s', async (_, shown, answer, price) => {
  localStorage.setItem('sellsCredits', 'yes');
  service.answer(answer);
  const opened = { ...artwork, is_purchased: false, ...shown };
  await takeOffer({ ...place, artwork: opened }, { id: 'buy', params: null });
  localStorage.removeItem('sellsCredits');
  expect(go.mock.calls).toEqual([
    ['CompleteOrder', { artworkPayload: expect.objectContaining({ artwork: { ...opened, price } }) }],
  ]);
});

it.each([
  ['for credits', true, { price: 80 }, {}],
  ['for credits at a price that its page hides', true, { price: null }, {}],
  ['for credits over a private link', true, { price: 80 }, { parameters: '{"price":25}' }],
  ['on the payment page', false, { price: 80 }, {}],
])('sells nothing %s that was bought on another device meanwhile', async (_, isForCredits, shown, terms) => {
  if (isForCredits) localStorage.setItem('sellsCredits', 'yes');
  service.answer(dearerAndBought);
  const opened = { ...artwork, is_purchased: false, ...shown };
  const params = { ...terms, publishUniqueSeq: 'x', isArtworkTransfer: true };
  await takeOffer({ ...place, artwork: opened }, { id: 'buy', params });
  localStorage.removeItem('sellsCredits');
  expect(go.mock.calls.map(([page]) => page)).toEqual(['PaymentSuccess']);
  // As under any order over a link: the page would offer the work once more.
  expect(close).toHaveBeenCalledTimes(1);
});

const link = { publishUniqueSeq: 'x', parameters: '{"price":25}' };

it.each([
  ['nothing that has sold out', { purchased_copies: '10' }, 'buy', null, []],
  ['nothing that was taken off sale', { sale_type: 'PRE' }, 'buy', null, []],
  ['what a private link offers', { sale_type: 'PRE', purchased_copies: 10 }, 'buy', link, ['Payment']],
  ['what a catalogue lends', { purchased_copies: 10 }, 'borrow', { price: 4 }, ['Payment']],
  ['what the service says less of', { sale_type: null, total_copies: null }, 'buy', null, ['Payment']],
] as const)('sells %s', async (_, news, id, params, pages) => {
  service.answer({ json: { data: { ...artwork, ...news } } });
  await takeOffer(place, { id, params });
  expect(go.mock.calls.map(([page]) => page)).toEqual(pages);
  expect(ask.mock.calls).toEqual(pages.length ? [] : [['This artwork is no longer for sale']]);
});

it('sells a hidden work at the price of its private link, which must be in dollars, too', async () => {
  localStorage.setItem('sellsCredits', 'yes');
  service.answer({ json: { message: { type: 'error', text: 'This artwork is not available.' } } });
  const hidden = { ...place, artwork: { ...artwork, price: null, currency: undefined } };
  for (const parameters of ['{"price":25,"currency":"EUR"}', '{"price":25,"currency":"USD"}']) {
    await takeOffer(hidden, { id: 'buy', params: { publishUniqueSeq: 'x', parameters } });
  }
  localStorage.removeItem('sellsCredits');
  expect(ask).toHaveBeenCalledTimes(1);
  expect(go.mock.calls.map(([page]) => page)).toEqual(['CompleteOrder']);
});
