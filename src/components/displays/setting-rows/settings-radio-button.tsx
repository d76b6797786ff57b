/*
 * Renders one option of a setting as a pressable row with a label and a radio mark. It holds no
 * selection: a press only calls `onPress`, and the owner has to update `isChecked` here and on the
 * other options.
 */
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RadioButton } from '@/components/controls/radio-button/radio-button';
import { useStyles } from '@/theme/appearance';

import { createRowStyles } from './row-styles';

interface SettingsRadioButtonProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
  /** Indents the row, as a part of the one above. */
  embedded?: boolean;
  /** Highlights the label: the selected option includes this one. */
  marked?: boolean;
}

export function SettingsRadioButton({
  label,
  isChecked,
  onPress,
  embedded = false,
  marked = false,
}: SettingsRadioButtonProps) {
  // The accent colour comes last in the label's style list, so with `marked` it overrides a colour
  // from the shared row styles, whether the option is checked or not.
  const [styles, accentColor, colors] = useStyles(createRowStyles);
  return (
    <PressableOpacity
      role="radio"
      aria-checked={isChecked}
      aria-label={label}
      onPress={onPress}
      style={[styles.row, embedded && styles.nested]}
    >
      <Text style={[styles.texts, styles.label, marked && { color: accentColor }]}>{label}</Text>
      <RadioButton checked={isChecked} inactiveColor={colors.easyGrey} />
    </PressableOpacity>
  );
}
