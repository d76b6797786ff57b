import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { OverlayProps } from './overlay-props';

/** A layer above all screens and modals. iOS can't open a second native modal over the first. */
export function Overlay({ label, onClose, children }: OverlayProps) {
  return (
    <FullWindowOverlay>
      {/* On phones, `View` doesn't support `aria-modal`. */}
      <View
        aria-label={label}
        accessibilityViewIsModal
        onAccessibilityEscape={onClose}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </View>
    </FullWindowOverlay>
  );
}
