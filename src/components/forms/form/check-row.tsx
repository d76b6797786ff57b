/*
 * Draws a checkbox and its label as one pressable row. The row itself has the checkbox role, state
 * and name, and a press anywhere on it calls the parent. It keeps no state: the mark changes when
 * the parent passes a new isChecked.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Checkbox, RoundCheckbox } from '@/components/controls/checkbox/checkbox';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface CheckRowProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
  /** Scale of the checkbox. */
  scale?: number;
  isRound?: boolean;
}

/** A checkbox with a label. */
export function CheckRow({ label, isChecked, onPress, scale = 0.9, isRound = false }: CheckRowProps) {
  const [styles] = useStyles(createStyles);
  // Both kinds take the same props, so only the component differs.
  const Box = isRound ? RoundCheckbox : Checkbox;
  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={isChecked}
      aria-label={label}
      onPress={onPress}
      style={styles.row}
    >
      <Box checked={isChecked} scale={scale} />
      <Text style={styles.label}>{label}</Text>
    </PressableOpacity>
  );
}

/**
 * The label takes the width that the box leaves, and the row grows with it from a minimum height
 * of 44.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
    label: { flex: 1, fontFamily: FONTS.medium, fontSize: 16, lineHeight: 21, color: colors.text },
  });
