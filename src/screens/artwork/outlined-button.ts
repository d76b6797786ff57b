import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import type { ThemeColors } from '@/theme/colors';

/** The look of the buttons below "Play on Screen". */
export const createOutlinedStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: {
      height: 44,
      borderWidth: 1,
      borderColor: colors.accentColor,
      borderRadius: 6,
      backgroundColor: colors.background,
    },
    title: { fontSize: 15, textTransform: 'none', color: colors.accentColor },
    subtitle: { fontFamily: FONTS.medium, fontSize: 12, color: colors.accentColor },
  });
