/*
 * Renders a label above a text field as one indented row. The field is controlled: each edit goes
 * to `onChange`, and the owner has to pass the text back as `value`.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { TextInput } from '@/components/basics/text/text-input';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { createRowStyles, INDENT } from './row-styles';

interface TextSettingProps {
  label: string;
  /**
   * Undefined becomes an empty string, which keeps the field controlled even before the setting
   * has loaded.
   */
  value: string | undefined;
  /** Without it the text is read-only. */
  onChange?: (text: string) => void;
}

/** A text setting that is part of the row above. */
export function TextSetting({ label, value = '', onChange }: TextSettingProps) {
  const [rowStyles] = useStyles(createRowStyles);
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <Text style={rowStyles.details}>{label}</Text>
      <TextInput
        aria-label={label}
        value={value}
        onChangeText={onChange}
        editable={Boolean(onChange)}
        style={styles.field}
      />
    </View>
  );
}

/**
 * The left padding comes from the shared `INDENT`, so a change there moves this row too. The label
 * takes its look from the shared row styles, not from here.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      gap: 4,
      minHeight: 72,
      paddingVertical: 10,
      paddingLeft: INDENT.nested,
      paddingRight: 20,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    field: { minHeight: 36, fontFamily: FONTS.medium, fontSize: 17, color: colors.inputText },
  });
