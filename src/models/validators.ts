/** The rules that check what people type into forms. */
import isEmailAddress from 'validator/lib/isEmail';

import { blacklistUsername } from './reserved-names';

const MIN_PASSWORD_LENGTH = 6;

export const isEmail = (text: string) => isEmailAddress(text);

// The password screens mark each of these three rules as it is met. The C of "Сharacters" is Cyrillic.
export const isContainMinimumСharacters = (text: string) => text.trim().length >= MIN_PASSWORD_LENGTH;
/** The first Latin lower-case letter, if any. */
export const isContainLowerCaseChar = (text: string) => /[a-z]/.exec(text)?.[0];
/** The first digit, if any. */
export const isContainNumber = (text: string) => /[0-9]/.exec(text)?.[0];

export const isPasswordValid = (text: string) =>
  isContainMinimumСharacters(text) &&
  isContainLowerCaseChar(text) !== undefined &&
  isContainNumber(text) !== undefined;

export interface UrlVerdict {
  isValid: boolean;
  reason?: 'regex' | 'blacklist';
}

/** Whether a text can be the personal part of a member's address. */
export function isUrlValid(url: string): UrlVerdict {
  if (!/^[A-Za-z0-9.-]*$/.test(url)) return { isValid: false, reason: 'regex' };
  if (blacklistUsername.includes(url)) return { isValid: false, reason: 'blacklist' };
  return { isValid: true };
}

/** Names and titles may hold letters of any script, but none of these signs. */
export const isFieldValid = (text: string) => !/[~`!#$%^&*+=@\\[\]';/{}|":<>?]/.test(text);

/** Names copied from some chat apps carry invisible direction marks, percent-encoded in links. */
export const hasEncodedControlChars = (text: string) => /%E2%80%[ABCE]/i.test(text);
