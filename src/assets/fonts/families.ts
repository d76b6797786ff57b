/** The typeface: what styles say, and the family that holds the face. */
export const FONTS = {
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
