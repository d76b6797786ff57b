import type { View } from 'react-native';

export const focusOn = (view: View) => view.focus();
