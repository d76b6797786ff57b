import { Platform } from 'react-native';

/** The typeface: each face is a family of its own. */
export const FACES = {
  light: 'CentraNo2-Light',
  lightItalic: 'CentraNo2-LightItalic',
  book: 'CentraNo2-Book',
  bookItalic: 'CentraNo2-BookItalic',
  medium: 'CentraNo2-Medium',
  mediumItalic: 'CentraNo2-MediumItalic',
  bold: 'CentraNo2-Bold',
  boldItalic: 'CentraNo2-BoldItalic',
  extrabold: 'CentraNo2-Extrabold',
} as const;

/** Browsers show letters that a face lacks, such as Cyrillic ones, in a serif font unless the style names another. */
const SUBSTITUTES = Platform.OS === 'web' ? ', system-ui, sans-serif' : '';

/** What styles say. */
export const FONTS = Object.fromEntries(
  Object.entries(FACES).map(([name, face]) => [name, face + SUBSTITUTES]),
) as Record<keyof typeof FACES, string>;
