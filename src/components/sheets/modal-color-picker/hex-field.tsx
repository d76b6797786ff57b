/*
 * A text field for a hex code, with a fixed "#" before it, a button that clears it and a square
 * that previews the colour. The parent owns the code: typed text is checked for length, converted
 * and handed to onChange, and shows only once it returns as hex. Whether the characters form a
 * colour isn't checked here; ColorPicker does that on applying.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { TextInput } from '@/components/basics/text/text-input';
import { toLatinDigits } from '@/models/typed-numbers';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/**
 * Longer text is refused whole, not cut: a seventh character leaves the code as it was.
 */
const LENGTH = 6;

interface HexFieldProps {
  /** Without the "#". */
  hex: string;
  /**
   * Gets capitals, which the check in ColorPicker relies on: typing "1a2b3c" reports "1A2B3C".
   */
  onChange: (hex: string) => void;
}

export function HexField({ hex, onChange }: HexFieldProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const label = translate('appearance').hexCode;
  // The preview follows every accepted keystroke. Three digits count as a short form, so "F00"
  // shows the same red as "FF0000".
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.box}>
        <Text style={styles.text}>#</Text>
        <TextInput
          value={hex}
          onChangeText={(text) => text.length <= LENGTH && onChange(toLatinDigits(text).toUpperCase())}
          aria-label={label}
          placeholder="1A2B3C"
          placeholderTextColor={colors.inputPlaceholder}
          selectionColor={accentColor}
          autoCapitalize="characters"
          autoCorrect={false}
          style={[styles.text, styles.field]}
        />
        <PressableOpacity
          aria-label={translate('controls').clearText}
          hitSlop={10}
          onPress={() => onChange('')}
        >
          <Icon name="x" size={20} color={colors.text} />
        </PressableOpacity>
      </View>
      <View style={[styles.preview, { backgroundColor: `#${hex}` }]} />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 40 },
    label: { fontFamily: FONTS.bold, fontSize: 16, color: colors.text },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 40,
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colors.separator,
    },
    text: { fontFamily: FONTS.medium, fontSize: 16, color: colors.text },
    field: { width: 84, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
    preview: { width: 30, height: 30, borderRadius: 4 },
  });
