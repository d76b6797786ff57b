/*
 * Renders a label as a heading with a line below it, exposed to screen readers as a heading.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

export function SubsectionTitle({ label }: { label: string }) {
  const [styles] = useStyles(createStyles);
  return (
    <Text role="heading" style={styles.title}>
      {label}
    </Text>
  );
}

/**
 * Padding counts towards `minHeight`: 72 - 28 - 14 leaves about 30 for the text, and a taller text
 * makes the heading grow.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: {
      minHeight: 72,
      paddingHorizontal: 20,
      paddingTop: 28,
      paddingBottom: 14,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
      fontFamily: FONTS.bold,
      fontSize: 20,
      color: colors.title,
    },
  });
