import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppearance } from '@/theme/appearance';

/** What was found, under a header. */
export function ResultScreen({ header, children }: { header: ReactNode; children: ReactNode }) {
  const { colors } = useAppearance();
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      {header}
      <View style={styles.screen}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
