import type { TextInput } from 'react-native';

export const keepCaret = (_field: TextInput | null, change: () => void) => change();
