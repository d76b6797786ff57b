import glyphs from '@/assets/fonts/icomoon.json';

/** Case, digits and hyphens matter: "Apple" is the brand's logo, "apple-tv" the box. */
export type IconName = keyof typeof glyphs;

/** The code point of each glyph in the icon font. `scripts/icons` writes both. */
export const ICON_CODES: Record<IconName, number> = glyphs;

/** The icon font's family. */
export const ICON_FONT = 'icomoon';

/** For names that the service sends. */
export function isIconName(name: unknown): name is IconName {
  return typeof name === 'string' && Object.hasOwn(glyphs, name);
}
