import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The root view of the gesture library. Browsers don't need it, which keeps the library out of the first load. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <View style={styles.fill}>{children}</View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
