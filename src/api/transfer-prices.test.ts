/*
 * Checks the texts that `addPriceTexts` adds to the actions of a transfer, and the terms at which
 * it throws. Each table row gives an action and just the fields that should be added to it, so an
 * empty object means that the action comes back unchanged.
 */
import type { TransferPresetAction } from '@/models/transfer';

import { addPriceTexts } from './transfer-prices';

const action = (id: string, parameters: object): TransferPresetAction => ({
  id,
  name: 'any',
  parameters: JSON.stringify(parameters),
});

const loan = { currency: 'USD', periodType: 'W' };

it.each([
  ['a share', action('1', {}), {}],
  ['a loan without a fee', action('2', { ...loan, periodInMonths: 2 }), { timeLimit: ' / 2 w' }],
  [
    'a loan with a fee',
    action('3', { ...loan, price: 5, periodInMonths: 2 }),
    { price: '$10', additionalPrice: '2 week x $5 / w', timeLimit: ' / 2 w' },
  ],
  [
    'a price with cents',
    action('3', { ...loan, price: 19.99, periodInMonths: 3 }),
    { price: '$59.97', additionalPrice: '3 week x $19.99 / w', timeLimit: ' / 3 w' },
  ],
  ['a purchase', action('6', { price: '250', currency: 'USD' }), { price: '$250' }],
])('says what %s costs', (_, offered, texts) => {
  // A second action without texts shows that each one is handled by itself and that their order is
  // kept.
  const download = action('4', {});
  expect(addPriceTexts([offered, download])).toEqual([{ ...offered, ...texts }, download]);
});

it('refuses terms that it does not know', () => {
  // In turn: a currency that isn't in the table, a purchase without a price, and parameters that
  // aren't JSON.
  expect(() => addPriceTexts([action('6', { price: 5, currency: 'XYZ' })])).toThrow();
  expect(() => addPriceTexts([action('6', { currency: 'USD' })])).toThrow();
  expect(() => addPriceTexts([{ ...action('6', {}), parameters: 'oops' }])).toThrow();
});
