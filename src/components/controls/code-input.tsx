import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { TextInput } from '@/components/basics/text/text-input';
import { toDigits } from '@/models/typed-numbers';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIOS } from '@/theme/metrics';

export const CODE_LENGTH = 4;

interface CodeInputProps {
  value: string;
  onChange: (code: string) => void;
  /** Called once all digits are entered. */
  onFulfill: (code: string) => void;
  label: string;
  isWrong?: boolean;
}

/** The input for a display's lock code. Its digits are masked. */
export function CodeInput({ value, onChange, onFulfill, label, isWrong = false }: CodeInputProps) {
  const [styles] = useStyles(createStyles);
  const change = (text: string) => {
    const code = toDigits(text).slice(0, CODE_LENGTH);
    if (code === value) return;
    onChange(code);
    if (code.length === CODE_LENGTH) onFulfill(code);
  };

  return (
    <View style={styles.cells}>
      {Array.from({ length: CODE_LENGTH }, (_, place) => (
        <View
          key={place}
          style={[styles.cell, place === value.length && styles.next, isWrong && styles.wrong]}
        >
          <Text style={styles.digit}>{place < value.length ? '-' : ''}</Text>
        </View>
      ))}
      {/* An invisible input over the cells that takes touches and keys. */}
      <TextInput
        autoFocus
        value={value}
        onChangeText={change}
        inputMode="numeric"
        returnKeyType="done"
        autoComplete="off"
        caretHidden
        aria-label={label}
        aria-invalid={isWrong}
        style={styles.input}
      />
    </View>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    cells: { flexDirection: 'row', alignSelf: 'center', gap: 18 },
    cell: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 44,
      height: 52,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.easyGrey,
    },
    next: { borderColor: colors.accentColor },
    wrong: { borderColor: isDarkTheme ? colors.lightRed : colors.labels.red },
    digit: { fontFamily: FONTS.bold, fontSize: 24, color: colors.text },
    // iOS gives no touches to what is fully transparent.
    input: { position: 'absolute', inset: 0, opacity: isIOS ? 0.02 : 0 },
  });
