/*
 * Pins down what the form rules accept and what each helper hands back: a plain boolean, the
 * matched character, or a verdict with its reason. Every check depends on its text alone, so the
 * cases need no set-up and can run in any order.
 */
import {
  hasEncodedControlChars,
  isContainLowerCaseChar,
  isContainNumber,
  isEmail,
  isFieldValid,
  isPasswordValid,
  isUrlValid,
} from './validators';

// Each refused row breaks one rule. "  abc1  " has eight characters but only four once trimmed,
// below the minimum of six; "éàüöñ1" has six and a digit, but no letter from a to z.
test.each([
  ['abcd1', false],
  ['  abc1  ', false],
  ['abcde1', true],
  ['ABCDE1', false],
  ['abcdef', false],
  ['éàüöñ1', false],
])('a password like "%s" passes: %s', (password, passes) => {
  expect(isPasswordValid(password)).toBe(passes);
});

test('a zero counts as a number, a capital letter as no small one', () => {
  expect(isContainNumber('ABC0')).toBe('0');
  expect(isContainLowerCaseChar('ABC')).toBeUndefined();
});

// An empty text passes because the pattern allows zero characters. The reserved names are compared
// with their case, so "home" is refused and "Home" isn't.
test('personal addresses', () => {
  expect(isUrlValid('')).toEqual({ isValid: true });
  expect(isUrlValid('Jane.Doe-2')).toEqual({ isValid: true });
  expect(isUrlValid('Home')).toEqual({ isValid: true });
  expect(isUrlValid('home')).toEqual({ isValid: false, reason: 'blacklist' });
  for (const url of ['jane_doe', 'jane doe', 'josé', 'jane\n']) {
    expect(isUrlValid(url)).toEqual({ isValid: false, reason: 'regex' });
  }
});

test('names take any script, but none of the refused signs', () => {
  expect(isFieldValid('Zoë Łuk-Ångström, 東京 (2.)_')).toBe(true);
  for (const sign of '~`!#$%^&*+=@\\[]\';/{}|":<>?') expect(isFieldValid(`a${sign}b`)).toBe(false);
});

test('e-mail addresses and encoded control characters', () => {
  expect(isEmail('jane.doe+art@mail.example.org')).toBe(true);
  expect(['', 'jane', 'jane@example', 'jane doe@example.org'].some(isEmail)).toBe(false);
  // Only the first hex digit after "%E2%80%" decides, in either case: A matches, while the 8 and 9
  // of the next line don't.
  expect(['jane%E2%80%AE', 'jane%e2%80%ae'].every(hasEncodedControlChars)).toBe(true);
  expect(['jane%E2%80%8B', 'jane%E2%80%99'].some(hasEncodedControlChars)).toBe(false);
});
