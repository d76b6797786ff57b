/*
 * Edits a whole number through a temporary text, the draft, and reports it when editing ends.
 * Typing goes through `type` into the draft; `report` drops the draft and sends the number out,
 * after which the field shows the owner's `value` again. A blur calls `report` directly, and on
 * Android hiding the keyboard does so too if there is a draft.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { TextInput } from '@/components/basics/text/text-input';
import { readWholeNumber } from '@/models/typed-numbers';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isAndroid } from '@/theme/metrics';

import { HintButton } from './hint-button';
import { createRowStyles } from './row-styles';

interface NumericInputProps {
  label: string;
  /** A whole number; 0 means none. */
  value: number;
  /** Called at the end of editing, with 1 or more. */
  onChange: (value: number) => void;
  comment?: string;
  hint?: string;
  /** Indents the row, as a part of the one above. */
  embedded?: boolean;
}

export function NumericInput({ label, value, onChange, comment, hint, embedded = false }: NumericInputProps) {
  const [rowStyles] = useStyles(createRowStyles);
  const [styles] = useStyles(createStyles);
  /** The text during editing, else undefined. */
  const [draft, setDraft] = useState<string>();
  const [isHintShown, setIsHintShown] = useState(false);

  // Text that can't be read is ignored and the draft stays as it was. A fraction is kept as typed;
  // otherwise leading zeros go, so "007" becomes "7" and "000" becomes "0".
  const type = (text: string) => {
    const read = readWholeNumber(text);
    if (read) setDraft(read.hasFraction ? text : read.number.replace(/^0+/, '') || '0');
  };
  // With a draft of "45" this reports 45, and with "0" it reports 1. Without a draft it repeats
  // `value`, so on Android a blur after the keyboard was hidden can call `onChange` a second time.
  const report = () => {
    setDraft(undefined);
    onChange(Math.max(1, draft === undefined ? value : Number(readWholeNumber(draft)?.number)));
  };
  // The effect below subscribes once, yet this reads the draft of the latest render. The check
  // matters because each mounted field hears the event, not only the focused one.
  const reportTyped = useEffectEvent(() => {
    if (draft !== undefined) report();
  });
  useEffect(() => {
    if (!isAndroid) return;
    // The system's key closes the keyboard without a blur. Switching keyboards hides it, too, so keep the focus.
    const subscription = Keyboard.addListener('keyboardDidHide', reportTyped);
    // Ends the subscription on unmount, so a removed field no longer reports.
    return () => subscription.remove();
  }, []);

  return (
    <View style={rowStyles.block}>
      <View style={[rowStyles.row, rowStyles.inBlock, embedded && rowStyles.nested]}>
        <Text style={[rowStyles.texts, rowStyles.label]}>{label}</Text>
        {hint ? <HintButton isShown={isHintShown} toggle={() => setIsHintShown(!isHintShown)} /> : null}
        <TextInput
          aria-label={label}
          value={draft ?? String(value)}
          onChangeText={type}
          // `onBlur` is the only end of editing that all platforms report.
          onBlur={report}
          keyboardType="number-pad"
          returnKeyType="done"
          style={styles.field}
        />
      </View>
      {comment ? <Text style={styles.comment}>{comment}</Text> : null}
      {isHintShown && <Text style={rowStyles.hint}>{hint}</Text>}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    field: {
      width: 72,
      height: 44,
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.separatorColor,
      fontFamily: FONTS.medium,
      fontSize: 16,
      textAlign: 'right',
      color: colors.inputText,
    },
    comment: {
      paddingHorizontal: 20,
      paddingBottom: 12,
      fontFamily: FONTS.bookItalic,
      fontSize: 14,
      textAlign: 'right',
      color: colors.dark,
    },
  });
