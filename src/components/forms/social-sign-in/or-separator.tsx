/*
 * Draws a translated word between two lines that share the remaining width equally, which keeps
 * the word centred. One colour, which the caller may replace, applies to the word and both lines.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

/** Separates two ways to sign in. */
export function OrSeparator({ color = BASE_COLORS.softGrey }: { color?: string }) {
  return (
    <View style={styles.row}>
      <View style={[styles.line, { backgroundColor: color }]} />
      <Text style={[styles.text, { color }]}>{translate('screens.login.or')}</Text>
      <View style={[styles.line, { backgroundColor: color }]} />
    </View>
  );
}

/**
 * `hairlineWidth` is the thinnest line that the platform draws well.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, marginVertical: 20 },
  line: { flex: 1, height: StyleSheet.hairlineWidth },
  text: { fontFamily: FONTS.medium, fontSize: 15 },
});
