import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { OverlayProps } from './overlay-props';

/** A layer over every screen and every modal one: a second native modal could not open over the first. */
export function Overlay({ label, onClose, children }: OverlayProps) {
  return (
    <FullWindowOverlay>
      {/* `View` knows no `aria-modal` on phones. */}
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
