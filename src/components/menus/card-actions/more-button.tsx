import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

interface MoreButtonProps {
  onPress: () => void;
  /** Name of the work or the channel, for screen readers. */
  name?: string;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Button on top of a card's picture that opens its menu. */
export function MoreButton({
  onPress,
  name,
  color = BASE_COLORS.whiteText,
  size = 28,
  style,
}: MoreButtonProps) {
  const { more } = translate('actionButtons');
  return (
    <PressableOpacity
      aria-label={name ? `${more}: ${name}` : more}
      hitSlop={10}
      // A second press while the menu opens would close it again.
      withDebounce
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Icon name="more-vertical" size={size} color={color} style={styles.icon} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 10, right: 4 },
  // Keeps it visible on bright pictures.
  icon: {
    textShadowColor: 'rgba(0, 0, 0, 0.9)',
    textShadowRadius: 4,
    textShadowOffset: { width: 0, height: 0 },
  },
});
