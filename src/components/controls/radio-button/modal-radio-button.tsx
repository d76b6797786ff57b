/*
 * Combines the drawn radio indicator with its text in one pressable row. The row carries the role,
 * the checked state and the label for screen readers, because the indicator hides itself from
 * them. It holds no selection: a press only calls onPress, and the list around it decides which
 * row gets selected.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { RadioButton } from './radio-button';

/**
 * Being disabled affects the opacity alone; it isn't passed to the pressable, so onPress must
 * itself handle a press on an unavailable option.
 */
interface ModalRadioButtonProps {
  selected: boolean;
  onPress?: () => void;
  text?: string;
  additionalStyles?: StyleProp<ViewStyle>;
  /** Dimmed but still pressable: a press can explain why this option isn't available. */
  disabled?: boolean;
}

/** A radio button with its text, one row of a list of choices. */
export function ModalRadioButton({
  selected,
  onPress,
  text,
  additionalStyles,
  disabled = false,
}: ModalRadioButtonProps) {
  // At scale 0.8 the indicator measures 26 * 0.8 = 20.8, which fits the row's height of 35.
  const [styles, , colors] = useStyles(createStyles);

  return (
    <PressableOpacity
      role="radio"
      aria-checked={selected}
      aria-label={text}
      onPress={onPress}
      style={[styles.row, disabled && styles.disabled, additionalStyles]}
    >
      <View style={styles.indicator}>
        <RadioButton checked={selected} scale={0.8} inactiveColor={colors.easyGrey} />
      </View>
      <Text adjustsFontSizeToFit numberOfLines={2} style={[styles.text, selected && styles.selectedText]}>
        {text}
      </Text>
    </PressableOpacity>
  );
}

/**
 * Each row takes 35 + 2 * 14 = 63 of height, as margins don't collapse in React Native. The text
 * may use two lines and shrinks to fit them.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexGrow: 1,
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: 35,
      marginVertical: 14,
    },
    disabled: { opacity: 0.75 },
    indicator: { marginRight: 12 },
    text: { flex: 1, fontFamily: FONTS.medium, fontSize: 16, color: colors.text },
    selectedText: { color: colors.accentColor },
  });
