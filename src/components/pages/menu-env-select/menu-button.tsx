/*
 * Gives the shared submit button a single-line title and a look that depends on the theme. The
 * caller's props pass through, and the caller's styles come last in each array, so they win over
 * the defaults set here.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { SubmitButton, type SubmitButtonProps } from '@/components/controls/submit-button';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** A button of the developer menu, less prominent than those of forms. */
export function DeveloperMenuButton({ style, titleStyle, ...props }: SubmitButtonProps) {
  const [styles] = useStyles(createStyles);
  return (
    <SubmitButton
      numberOfLines={1}
      {...props}
      style={[styles.button, style]}
      titleStyle={[styles.title, titleStyle]}
    />
  );
}

/**
 * Needs the theme flag besides the colours, because the dark theme takes its background from
 * another colour key.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    button: {
      height: 44,
      borderRadius: 8,
      backgroundColor: isDarkTheme ? colors.slateGray : colors.whiteBackground,
    },
    title: { fontFamily: FONTS.medium, fontSize: 16, textTransform: 'none', color: colors.title },
  });
