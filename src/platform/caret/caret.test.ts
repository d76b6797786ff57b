/*
 * Runs the browser form on a DOM input: a caret at 0 in "night" goes to 5, while the selection
 * from 0 to 5 stays, as its end isn't 0.
 */
import type { TextInput } from 'react-native';

import { moveCaretToEnd } from '.';

it('moves the caret behind the text, unless some of it is selected to be replaced', () => {
  const field = document.createElement('input');
  field.value = 'night';
  field.setSelectionRange(0, 0);
  moveCaretToEnd(field as unknown as TextInput, field.value);
  expect([field.selectionStart, field.selectionEnd]).toEqual([5, 5]);
  field.select();
  moveCaretToEnd(field as unknown as TextInput, field.value);
  expect([field.selectionStart, field.selectionEnd]).toEqual([0, 5]);
});
