/*
 * Lays out a switch with its label and an optional second line; the state belongs to the owner.
 */
import { View } from 'react-native';

import { Text } from '@/components/basics/text/text';
import { Switcher } from '@/components/controls/switcher/switcher';
import { useStyles } from '@/theme/appearance';

import { createRowStyles } from './row-styles';

interface OnOffSettingProps {
  label: string;
  subLabel?: string;
  /**
   * Undefined is shown as off, so a setting that isn't known yet can be passed as it is.
   */
  value: boolean | undefined;
  /**
   * Gets no new state: the owner has to derive it from the value it holds.
   */
  onChange: () => void;
  /** Indents the row, as a part of the one above. */
  embedded?: boolean;
}

export function OnOffSetting({
  label,
  subLabel,
  value = false,
  onChange,
  embedded = false,
}: OnOffSettingProps) {
  const [styles] = useStyles(createRowStyles);
  return (
    <View style={[styles.row, embedded && styles.nested]}>
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        {subLabel ? <Text style={styles.details}>{subLabel}</Text> : null}
      </View>
      <Switcher value={value} onChange={onChange} aria-label={label} />
    </View>
  );
}
