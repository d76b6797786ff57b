import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import type { ThemeColors } from '@/theme/colors';

/** Left padding of setting rows, and of those that are part of the row above. */
export const INDENT = { plain: 20, nested: 60 };

/** Shared styles of the setting rows of older players. */
export const createRowStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 72,
      paddingVertical: 10,
      paddingLeft: INDENT.plain,
      paddingRight: 20,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    /** For the container of a row with text below it. */
    block: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.separator },
    inBlock: { borderBottomWidth: 0 },
    nested: { paddingLeft: INDENT.nested },
    texts: { flex: 1, gap: 4 },
    label: { fontFamily: FONTS.medium, fontSize: 17, color: colors.text },
    details: { fontFamily: FONTS.book, fontSize: 13, color: colors.dark },
    hint: {
      margin: 14,
      padding: 12,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.separator,
      fontFamily: FONTS.book,
      fontSize: 14,
      lineHeight: 20,
      color: colors.text,
    },
  });
