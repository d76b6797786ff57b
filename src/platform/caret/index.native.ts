/*
 * The phone forms apply a change directly and move the caret whatever is selected.
 */
import type { TextInput } from 'react-native';

export const keepCaret = (_field: TextInput | null, change: () => void) => change();

export const moveCaretToEnd = (field: TextInput | null, text: string) =>
  field?.setSelection(text.length, text.length);
