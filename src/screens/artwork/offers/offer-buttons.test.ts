import { createArtwork, createChannel } from '@/view-models/testing/records';

import { getOfferButtons } from './offer-buttons';

const artwork = createArtwork({
  price: 1500,
  currency: 'USD',
  total_copies: 10,
  loan_price: 100,
  loan_period: 3,
});
const own = { artwork, isShared: false };
const link = { artwork, isShared: true };
const terms = { periodInMonths: 3, periodType: 'M', currency: 'USD', price: 100 };
const onSale = { id: 'buy' as const, params: { price: 1500, currency: 'USD' } };
const loan = { id: 'borrow' as const, params: terms };

it.each([
  ['a sale', own, [onSale], ['Buy $1,500', 'Edition of 10']],
  [
    'a sale whose price the channel hides',
    { ...own, isPriceHidden: true },
    [onSale],
    ['Buy', 'Edition of 10'],
  ],
  [
    'an edition over a link',
    link,
    [{ id: 'buy' as const, params: { price: '$1500', specificEdition: 3 } }],
    ['Buy $1500', 'Edition 3 of 10'],
  ],
  ['a loan of a catalogue', own, [loan], ['Borrow $300', '3 month x $100 / mo']],
  [
    'a loan in unknown money',
    own,
    [{ ...loan, params: { ...terms, currency: 'XXX' } }],
    ['Borrow $300', '100'],
  ],
  [
    'a loan that names no period',
    { ...own, artwork: { ...artwork, loan_period: undefined } },
    [{ ...loan, params: { ...terms, periodInMonths: undefined } }],
    ['Borrow $100', '1 month x $100 / mo'],
  ],
  [
    'a rental over a link',
    link,
    [{ id: 'rent' as const, params: { price: '$300', additionalPrice: '3 month x $100 / mo' } }],
    ['$300 Rent', '3 month x $100 / mo'],
  ],
  [
    'an edition to take over',
    link,
    [{ id: 'transferOwnership' as const, params: { specificEdition: 3 } }],
    ['Accept', 'Accept Edition #3 / 10'],
  ],
])('names %s', (_, setting, offers, [title, subtitle]) => {
  expect(getOfferButtons(offers, setting)).toEqual([{ id: offers[0].id, title, subtitle }]);
});

it('keeps one order, and asks no artist about a work of an artcast', () => {
  const offers = (['inquire', 'download', 'remove', 'accept'] as const).map((id) => ({ id, params: null }));
  const ids = (type?: 'AC' | 'CT') =>
    getOfferButtons(offers, { ...own, channel: type && createChannel({ type }) }).map(({ id }) => id);
  expect(ids('CT')).toEqual(['accept', 'inquire', 'download']);
  expect(ids('AC')).toEqual(['accept', 'download']);
});
