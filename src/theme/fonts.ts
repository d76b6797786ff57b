import { Asset } from 'expo-asset';

import { FONTS } from '@/assets/fonts/families';

import { FONT_FILES } from './font-files';
import { ICON_FONT } from './icon-names';

const FIRST_FONTS = [FONTS.book, FONTS.medium, FONTS.bold, ICON_FONT];
const NEXT_FONTS = [FONTS.light, FONTS.bookItalic];

const fetchFonts = (families: string[]) =>
  Promise.allSettled(families.map((family) => document.fonts?.load(`1em "${family}"`)));

/**
 * Makes the fonts known. A browser fetches each one when a text first needs it, so the first picture
 * waits for none: texts show in a system font meanwhile, icons appear with their font.
 */
export async function loadFonts(): Promise<void> {
  // Each face is a family of its own, for every weight: the browser must not embolden it any further.
  const rules = Object.entries(FONT_FILES).map(
    ([family, file]) => `@font-face {
      font-family: "${family}";
      src: url("${Asset.fromModule(file).uri}");
      font-weight: 100 900;
      font-display: ${family === ICON_FONT ? 'block' : 'swap'};
    }`,
  );
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('\n');
  document.head.append(sheet);
  // Underway before a text asks: until its font is there, a text shows in the browser's serifs.
  void fetchFonts(FIRST_FONTS).then(() => fetchFonts(NEXT_FONTS));
}
