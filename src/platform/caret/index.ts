import { flushSync } from 'react-dom';
import type { TextInput } from 'react-native';

/** Makes a change that would send the caret to the start of the text, as browsers do when they uncover it. */
export function keepCaret(field: TextInput | null, change: () => void) {
  const input = field as unknown as HTMLInputElement | null;
  if (!input || document.activeElement !== input) return change();
  const { selectionStart, selectionEnd } = input;
  flushSync(change);
  // The caret moves when the field is next laid out, so that has to happen first.
  input.getBoundingClientRect();
  input.setSelectionRange(selectionStart, selectionEnd);
}

/** For a field that holds text when it is focused: browsers put the caret before it. What is selected stays so. */
export function moveCaretToEnd(field: TextInput | null, text: string) {
  const input = field as unknown as HTMLInputElement | null;
  if (input?.selectionEnd === 0) input.setSelectionRange(text.length, text.length);
}
