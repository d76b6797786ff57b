/*
 * Draws a heading on a single line, where long text shrinks to fit. The capitals come from the
 * style, so callers can pass the text in its normal spelling, and the role announces it as a
 * heading to screen readers.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Heading of a list of displays. */
export function DisplaysTitle({ text }: { text: string }) {
  const [styles] = useStyles(createStyles);
  return (
    <Text role="heading" style={styles.title} numberOfLines={1} adjustsFontSizeToFit>
      {text}
    </Text>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: {
      marginTop: 24,
      marginBottom: 6,
      fontFamily: FONTS.bold,
      fontSize: 14,
      textTransform: 'uppercase',
      color: colors.dark,
    },
  });
