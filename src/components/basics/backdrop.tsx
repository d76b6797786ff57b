import { useRef } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { isStrayTap } from './pressable-opacity/stray-tap';

interface BackdropProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The layer behind a modal window; a press on it can close the window. No button for keyboards and screen readers:
 * the window has buttons of its own for that.
 */
export function Backdrop({ onPress, style }: BackdropProps) {
  const layer = useRef<View>(null);
  // Android takes a window away at once: the second tap of a double tap would press what lies below.
  const press = (event: GestureResponderEvent) => {
    if (!isStrayTap(event, layer)) onPress?.();
  };
  return (
    <View
      ref={layer}
      onStartShouldSetResponder={() => true}
      // The release also comes when the pointer has moved into the window by then, such as into a text field. A browser's
      // click begins and ends here.
      {...(Platform.OS === 'web' ? { onClick: press } : { onResponderRelease: press })}
      style={[styles.backdrop, style]}
    />
  );
}

const styles = StyleSheet.create({ backdrop: { position: 'absolute', inset: 0 } });
