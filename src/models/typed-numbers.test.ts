/*
 * Checks the parsing of typed amounts and the conversion of digits from other scripts.
 */
import { readWholeNumber, toDigits, toLatinDigits } from './typed-numbers';

// A separator before exactly three digits groups thousands, so "1.200" is 1200, but a group can't
// start with zero, so "0.500" is 0.
test.each([
  ['1200', '1200'],
  ['1,200', '1200'],
  ['1.200', '1200'],
  ['1 200', '1200'],
  ['1’200', '1200'],
  ['1,20,000', '120000'],
  [' 45 ', '45'],
  ['12.50', '12'],
  ['12,5', '12'],
  ['12.', '12'],
  ['0.500', '0'],
  ['1,200.50', '1200'],
  ['1.200,50', '1200'],
  ['١٬٢٠٠٫٥', '1200'],
  ['４５', '45'],
  ['', ''],
  ['-1', undefined],
  ['12a', undefined],
  ['1.2.3', undefined],
])('%j is the price %j', (text, price) => expect(readWholeNumber(text)?.number).toBe(price));

test('digits of every script count', () => {
  expect(toDigits('(٠٢٠) ۷۹۴۶-०１23')).toBe('02079460123');
  expect(toLatinDigits('TV-۴٢')).toBe('TV-42');
});
