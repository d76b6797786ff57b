import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

interface MoreButtonProps {
  onPress: () => void;
  /** Of the work or the channel whose menu it opens. */
  name?: string;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Lies over a card's picture and opens its menu. */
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
      // While the menu is on its way, a second press would send it back.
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
