import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** Modals on phones keep them by themselves. */
export const KEEPS_CLICKS = {};

/** On Android a modal is a separate window, which our views can't cover. */
export function TopLayer({ children }: { children: ReactNode }) {
  const layer = <View style={[StyleSheet.absoluteFill, { pointerEvents: 'box-none' }]}>{children}</View>;
  if (Platform.OS !== 'ios') return layer;
  // Screen readers must reach the content below, too.
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{layer}</FullWindowOverlay>;
}
