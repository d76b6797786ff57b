/*
 * Draws one role as a row with a radio button, and marks the person's present role in its label.
 * It keeps no state: the parent says whether it is checked and changes that in onPress, so that
 * one row at a time is chosen.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RadioButton } from '@/components/controls/radio-button/radio-button';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';

interface RoleCheckboxProps {
  text: string;
  checked: boolean;
  /** The person's current role. */
  current: boolean;
  onPress: () => void;
}

export function RoleCheckbox({ text, checked, current, onPress }: RoleCheckboxProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // Read out by screen readers as well as shown, so both name the current role.
  const label = current ? `${text} (Current)` : text;
  // Later styles win, so the accent colour of a checked row would cover the grey of the current
  // one. In ChangeRole the two never meet, as the current role is never checked.
  return (
    <PressableOpacity
      role="radio"
      aria-checked={checked}
      aria-label={label}
      onPress={onPress}
      style={styles.row}
    >
      <RadioButton checked={checked} inactiveColor={BASE_COLORS.easyGrey} />
      <Text style={[styles.text, current && styles.current, checked && { color: accentColor }]}>{label}</Text>
      {checked && <Icon name="chevron-right" size={26} color={accentColor} />}
    </PressableOpacity>
  );
}

/**
 * The text takes the free width, which keeps the chevron at the far edge. A minimum height instead
 * of a fixed one lets the row grow with a long label.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
    text: {
      flex: 1,
      fontFamily: FONTS.medium,
      fontSize: 18,
      color: isDarkTheme ? colors.title : colors.text,
    },
    current: { color: BASE_COLORS.greyText },
  });
