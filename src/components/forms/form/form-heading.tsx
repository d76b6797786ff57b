/*
 * Renders the title of a group of fields in the theme's title colour, with the heading role, so
 * that screen readers can announce it as a heading; it accepts plain text only.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Heading of a section of a form. */
export function FormHeading({ children }: { children: string }) {
  const [styles] = useStyles(createStyles);
  return (
    <Text role="heading" style={styles.heading}>
      {children}
    </Text>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    heading: { marginBottom: 8, fontFamily: FONTS.medium, fontSize: 16, color: colors.title },
  });
