/*
 * Renders one choice of a picker as a pressable row: an icon, then up to two lines of text. It
 * keeps no state, so a press only becomes visible once the parent passes a new `selected`, which
 * swaps the icon and turns icon and text to the accent colour.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface RegModalRadioButtonProps {
  selected: boolean;
  onPress?: () => void;
  text: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * `style` is applied after the row's own style, so a caller can add to it or override it, as
 * RegOrgTypeSelect does with its vertical margin.
 */
export function RegModalRadioButton({ selected, onPress, text, style }: RegModalRadioButtonProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  return (
    <PressableOpacity
      role="radio"
      aria-checked={selected}
      aria-label={text}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <Icon
        name={selected ? 'check-1' : 'Radio-button-unchecked'}
        size={32}
        color={selected ? accentColor : colors.easyGrey}
        style={styles.icon}
      />
      <Text numberOfLines={2} style={[styles.text, selected && { color: accentColor }]}>
        {text}
      </Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    icon: { marginRight: 12 },
    text: { flex: 1, fontFamily: FONTS.medium, fontSize: 16, color: colors.title },
  });
