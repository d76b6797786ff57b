import { StyleSheet, View } from 'react-native';

import { useAppearance } from '@/theme/appearance';

/** Greys a row out and blocks its touches. */
export function Veil({ isShown }: { isShown: boolean }) {
  const { colors } = useAppearance();
  return isShown ? <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.disabled }]} /> : null;
}
