import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** On Android a dialog is a window of its own that nothing of ours can cover. */
export function TopLayer({ children }: { children: ReactNode }) {
  const layer = <View style={[StyleSheet.absoluteFill, { pointerEvents: 'box-none' }]}>{children}</View>;
  return Platform.OS === 'ios' ? <FullWindowOverlay>{layer}</FullWindowOverlay> : layer;
}
