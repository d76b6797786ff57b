import { flushSync } from 'react-dom';
import type { TextInput } from 'react-native';

/** Applies a change after which browsers would move the caret to the start: they do so when they uncover a text. */
export function keepCaret(field: TextInput | null, change: () => void) {
  const input = field as unknown as HTMLInputElement | null;
  if (!input || document.activeElement !== input) return change();
  const { selectionStart, selectionEnd } = input;
  flushSync(change);
  // Forces a layout, because the caret moves only then.
  input.getBoundingClientRect();
  input.setSelectionRange(selectionStart, selectionEnd);
}

/** Browsers put the caret before the text of a field that gets the focus. A selection is kept. */
export function moveCaretToEnd(field: TextInput | null, text: string) {
  const input = field as unknown as HTMLInputElement | null;
  if (input?.selectionEnd === 0) input.setSelectionRange(text.length, text.length);
}
