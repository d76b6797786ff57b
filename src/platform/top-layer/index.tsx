import type { ReactNode, SyntheticEvent } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  // Above React Native Web's modals, which have the z-index 9999. The types lack "fixed".
  layer: {
    position: 'fixed' as ViewStyle['position'],
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 10000,
    pointerEvents: 'box-none',
  },
});

/** For windows and layers: React passes a click in them on to what they were opened from, such as a film's surface. */
export const KEEPS_CLICKS = { onClick: (event: SyntheticEvent) => event.stopPropagation() };

/** Shows its children above all screens and dialogs; touches beside them go through. */
export function TopLayer({ children }: { children: ReactNode }) {
  return createPortal(
    <View {...KEEPS_CLICKS} style={styles.layer}>
      {children}
    </View>,
    document.body,
  );
}
