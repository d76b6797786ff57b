import { Asset } from 'expo-asset';

import { FONTS } from '@/assets/fonts/families';

import { FONT_FILES } from './font-files';
import { ICON_FONT } from './icon-names';

const FIRST_FONTS = [FONTS.book, FONTS.medium, FONTS.bold, ICON_FONT];
const NEXT_FONTS = [FONTS.light, FONTS.bookItalic];

const fetchFonts = (families: string[]) =>
  Promise.allSettled(families.map((family) => document.fonts?.load(`1em "${family}"`)));

/**
 * Registers the fonts. Browsers load each one when a text first needs it, so the first screen doesn't wait: texts
 * use a system font until then, icons stay invisible.
 */
export async function loadFonts(): Promise<void> {
  // Each font file is a family of its own for all weights, so that the browser adds no artificial bold.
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
  // Loads the first fonts early: until they arrive, texts show in the browser's serif font.
  void fetchFonts(FIRST_FONTS).then(() => fetchFonts(NEXT_FONTS));
}
