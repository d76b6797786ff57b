import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** On Android a dialog is a window of its own that nothing of ours can cover. */
export function TopLayer({ children }: { children: ReactNode }) {
  const layer = <View style={[StyleSheet.absoluteFill, { pointerEvents: 'box-none' }]}>{children}</View>;
  if (Platform.OS !== 'ios') return layer;
  // Readers of the screen must reach what lies below as well.
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{layer}</FullWindowOverlay>;
}
