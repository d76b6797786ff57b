/*
 * Draws its text in small capitals inside a thin frame, with frame and letters in the same theme
 * colour.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** A small framed label that says what a part of the list is. */
export function KindLabel({ children }: { children: string }) {
  const [styles] = useStyles(createStyles);
  return <Text style={styles.label}>{children}</Text>;
}

/**
 * `alignSelf` keeps the frame as wide as its text; in a column it would otherwise stretch across
 * the parent.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    label: {
      alignSelf: 'flex-start',
      paddingHorizontal: 6,
      borderWidth: 1,
      borderRadius: 3,
      borderColor: colors.dark,
      fontFamily: FONTS.bold,
      fontSize: 9,
      lineHeight: 14,
      textTransform: 'uppercase',
      color: colors.dark,
    },
  });
