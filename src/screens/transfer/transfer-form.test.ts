/*
 * Checks the rules of the transfer form without drawing it: which actions are offered, when the
 * form can be sent, which faults it reports and what request it builds. Cases start from one
 * stored set of values and state just their differences. The offers come from the real
 * getTransferActions, so the expected ids also depend on the order of its lists.
 */
import { APP_CONTEXTS } from '@/models/app-contexts';

import { getTransferActions } from './transfer-actions';
import { buildActions, canSend, findFaults, NO_PASSWORD, type TransferForm } from './transfer-form';

const { MY_AREA_PORTFOLIO, MY_AREA_VAULT } = APP_CONTEXTS.MY_AREA;

/**
 * The price lies above the limit of 100000, yet the form can be sent with action '3' as long as
 * the price isn't edited.
 */
const stored: TransferForm = {
  action: '1',
  price: '250000',
  currency: 'USD',
  period: '3',
  periodType: 'W',
  isSpecificEdition: false,
  editionId: 12,
  isPassword: false,
  password: NO_PASSWORD,
  isDownload: false,
  resolution: 'original',
  isEditionInformation: false,
  edition: '',
  editionOf: '',
  editionAP: '',
  email: 'anna@friends.example',
  description: '',
};
/**
 * The keys of `change` double as the list of edited fields, which findFaults goes by. So `{ price:
 * '' }` means a price that the user emptied, not one that was missing.
 */
const form = (change: Partial<TransferForm>) => ({
  values: { ...stored, ...change },
  changed: Object.keys(change) as (keyof TransferForm)[],
});
const editions = [{ id: 12, edition_number: 3 }];

/**
 * Joins the ids in the order of the offer, so '1238' checks both content and order; undefined
 * passes through.
 */
const ids = (...offer: Parameters<typeof getTransferActions>) =>
  getTransferActions(...offer)
    ?.map(({ id }) => id)
    .join('');

it('offers what the owner may do with a work, by where it lies', () => {
  expect(ids(true, MY_AREA_PORTFOLIO, 'SRB', false, editions)).toBe('1235678');
  expect(ids(true, MY_AREA_PORTFOLIO, 'SRB', false, editions, true)).toBe('123568');
  // Without a free edition, '5' and '6' drop out.
  expect(ids(true, MY_AREA_PORTFOLIO, 'SRB', false, [])).toBe('12378');
  expect(ids(true, MY_AREA_PORTFOLIO, 'FRE', false, editions, true)).toBe('1238');
  expect(ids(true, MY_AREA_VAULT, 'SRB', false, editions)).toBe('1238');
  expect(ids(true, 'search', 'SRB', false, editions)).toBeUndefined();
  expect(ids(false, undefined, undefined, true, [])).toBe('18');
});

// Pairs show that a bad value counts only where the action uses it: an empty price blocks '3' but
// not '2', and a period of '0' blocks '2' but not '6'.
it.each<[sendable: boolean, change: Partial<TransferForm>]>([
  [true, {}],
  [false, { action: undefined }],
  [false, { email: 'abc' }],
  [false, { email: 'example@email.com' }],
  [false, { isPassword: true }],
  [false, { isPassword: true, password: '' }],
  [true, { isPassword: true, password: 'art' }],
  [false, { isDownload: true, resolution: undefined }],
  [false, { isEditionInformation: true, edition: '3' }],
  [true, { isEditionInformation: true, edition: '3', editionOf: '10' }],
  [true, { isEditionInformation: true, action: '8' }],
  [true, { action: '3' }],
  [false, { action: '3', price: '100001' }],
  [false, { action: '3', price: '' }],
  [true, { action: '2', price: '' }],
  [false, { action: '2', period: '37' }],
  [false, { action: '2', period: '0' }],
  [true, { action: '6', period: '0' }],
  [false, { action: '5', isSpecificEdition: true, editionId: undefined }],
])('can send: %s for %j', (sendable, change) => {
  expect(canSend(form(change), true)).toBe(sendable);
});

// partsOf turns every part off for a channel, so the missing resolution and edition numbers don't
// count.
it('asks nothing of a channel that only works have', () => {
  expect(canSend(form({ isDownload: true, resolution: undefined, isEditionInformation: true }), false)).toBe(
    true,
  );
});

// The faults don't depend on the action: '1' uses neither field, yet both are reported. It is
// canSend that ignores those of unused parts.
it('says what is wrong with a price and a period', () => {
  expect(findFaults(form({ price: '100001', period: '37' }))).toEqual({
    price: 'Maximum allowed is 100000.',
    period: 'Maximum period is 36',
  });
  expect(findFaults(form({ price: '', period: '' }))).toEqual({
    price: 'Minimum allowed is 1.',
    period: 'Minimum period is 1',
  });
});

it('sends the terms of the chosen action as texts, and nothing of the others', () => {
  // Fills in and switches on terms of several actions at once, so that a term sent with the wrong
  // action would show up.
  const everything = {
    price: '250',
    period: '5',
    periodType: 'D',
    isSpecificEdition: true,
    isEditionInformation: true,
    edition: '3',
    editionOf: '10',
  };
  const send = (id: string, change: Partial<TransferForm> = everything) => {
    const offered = getTransferActions(true, MY_AREA_PORTFOLIO, 'SRB', false, editions) ?? [];
    const chosen = offered.find((action) => action.id === id)!;
    // The offered entries are shared constants; comparing their text before and after proves that
    // buildActions didn't write into them.
    const before = JSON.stringify(offered);
    const sent = buildActions(chosen, form(change).values, true, editions as never);
    expect(JSON.stringify(offered)).toBe(before);
    // The trip through JSON drops undefined values, here the `editionAP` that was left empty.
    return sent.map((action) => [action.id, JSON.parse(JSON.stringify(action.parameters))]);
  };
  const numbers = { edition: '3', editionOf: '10' };
  const money = { price: '250', currency: 'USD' };
  const period = { periodInMonths: '5', periodType: 'D' };
  expect(send('1')).toEqual([['1', numbers]]);
  expect(send('2')).toEqual([['2', { ...period, ...numbers }]]);
  expect(send('3')).toEqual([['3', { ...period, ...money, ...numbers }]]);
  // The form holds the edition's id, 12, but its number, 3, is what gets sent.
  expect(send('5')).toEqual([['5', { specificEdition: 3 }]]);
  expect(send('6')).toEqual([['6', { ...money, specificEdition: 3 }]]);
  expect(send('8')).toEqual([['8', {}]]);
  // A download travels as an action of its own, '4', after the chosen one, whose parameters stay
  // empty here.
  expect(send('5', { isDownload: true })).toEqual([
    ['5', {}],
    ['4', { downloadResolution: 'original' }],
  ]);
});
