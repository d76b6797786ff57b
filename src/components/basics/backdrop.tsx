import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Lies behind a window; a press beside the window can close it. No button: people who can't see the window's
 * edge, or have no pointer, close it by its own buttons.
 */
export function Backdrop({ onPress, style }: BackdropProps) {
  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderRelease={onPress}
      // A browser's click follows the touch: it would go through the closing window to what lies behind.
      onTouchEnd={(event) => event.preventDefault()}
      style={[styles.backdrop, style]}
    />
  );
}

const styles = StyleSheet.create({ backdrop: { position: 'absolute', inset: 0 } });
