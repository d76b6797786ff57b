import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { SubmitButton, type SubmitButtonProps } from '@/components/controls/submit-button';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** One of the developer menu's many buttons: quieter than a form's. */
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

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    button: {
      height: 44,
      borderRadius: 8,
      backgroundColor: isDarkTheme ? colors.slateGray : colors.whiteBackground,
    },
    title: { fontFamily: FONTS.medium, fontSize: 16, textTransform: 'none', color: colors.title },
  });
