import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RadioButton } from '@/components/controls/radio-button/radio-button';
import { useStyles } from '@/theme/appearance';

import { createRowStyles } from './row-styles';

interface SettingsRadioButtonProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
  /** Belongs to the row above. */
  embedded?: boolean;
  /** The choice covers this one, too. */
  marked?: boolean;
}

export function SettingsRadioButton({
  label,
  isChecked,
  onPress,
  embedded = false,
  marked = false,
}: SettingsRadioButtonProps) {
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
