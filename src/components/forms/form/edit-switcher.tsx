/*
 * Shows an on/off setting as a read-only text field with a switch laid over its right end, and
 * optionally a help button whose text opens below. The parent owns the value and the text
 * describing it, and has to update both after onSwitch.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Switcher } from '@/components/controls/switcher/switcher';

import { HelpButton, HelpText, useFieldHelp } from './field-help';
import { RegInput } from './reg-input';

interface EditSwitcherProps {
  label: string;
  /** Describes the current state. */
  textField: string;
  value: boolean;
  onSwitch: () => void;
  /** Help text that can be opened below the field. */
  info?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A field of a form that is either on or off. */
export function EditSwitcher({
  label,
  textField,
  value,
  onSwitch,
  info,
  containerStyles,
}: EditSwitcherProps) {
  const help = useFieldHelp();
  return (
    <View style={containerStyles}>
      <RegInput
        disabled
        label={label}
        value={textField}
        contentContainerStyle={styles.field}
        style={info ? styles.besideHelp : styles.besideSwitch}
      />
      <View style={styles.controls}>
        {info && <HelpButton {...help} size={28} />}
        <Switcher value={value} onChange={onSwitch} aria-label={label} />
      </View>
      {info && help.isShown && <HelpText text={info} />}
    </View>
  );
}

/**
 * The controls are positioned absolutely and take no room, so the field's right margin keeps its
 * text clear of them. With help it is 37 wider, for the icon of 28 and the gap of 8.
 */
const styles = StyleSheet.create({
  field: { height: 70 },
  besideSwitch: { marginRight: 75 },
  besideHelp: { marginRight: 112 },
  controls: { position: 'absolute', top: 4, right: 0, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
