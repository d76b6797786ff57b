import { StyleSheet, View } from 'react-native';

import { useAppearance } from '@/theme/appearance';

/** Lies over a row that can't be used now, and takes its touches. */
export function Veil({ isShown }: { isShown: boolean }) {
  const { colors } = useAppearance();
  return isShown ? <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.disabled }]} /> : null;
}
