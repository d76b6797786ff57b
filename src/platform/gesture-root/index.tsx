import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What gestures need around the whole app. A browser needs nothing, so it starts without their library. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <View style={styles.fill}>{children}</View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
