import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The layer behind a modal window; a press on it can close the window. No button for keyboards and screen readers:
 * the window has buttons of its own for that.
 */
export function Backdrop({ onPress, style }: BackdropProps) {
  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderRelease={onPress}
      // Browsers send a click after the touch: it would hit what is behind the window that is closing.
      onTouchEnd={(event) => event.preventDefault()}
      style={[styles.backdrop, style]}
    />
  );
}

const styles = StyleSheet.create({ backdrop: { position: 'absolute', inset: 0 } });
