import { Asset } from 'expo-asset';

import { FACES } from '@/assets/fonts/families';

import { FONT_FILES } from './font-files';
import { ICON_FONT } from './icon-names';

const FIRST_FONTS = [FACES.book, FACES.medium, FACES.bold, ICON_FONT];
const NEXT_FONTS = [FACES.light, FACES.bookItalic];

const RETRY_DELAY = 2000;
const sheets: Record<string, HTMLStyleElement> = {};
const retries: Record<string, ReturnType<typeof setTimeout> | undefined> = {};

// Firefox often leaves out the event "loadingerror", so a rejection starts the retry, too.
const fetchFonts = (families: string[]) =>
  Promise.all(
    families.map((family) => document.fonts?.load(`1em "${family}"`).catch(() => retryFont(family))),
  );

// Each font file is a family of its own for all weights, so that the browser adds no artificial bold.
const ruleOf = (family: string) => `@font-face {
  font-family: "${family}";
  src: url("${Asset.fromModule(FONT_FILES[family]).uri}");
  font-weight: 100 900;
  font-display: ${family === ICON_FONT ? 'block' : 'swap'};
}`;

/** Browsers ask again for a font that they failed to load only once the text of its rule has changed. */
function retryFont(family: string) {
  retries[family] ??= setTimeout(() => {
    retries[family] = undefined;
    sheets[family]?.append(' ');
    void fetchFonts([family]);
  }, RETRY_DELAY);
}

/**
 * Registers the fonts. Browsers load each one when a text first needs it, so the first screen doesn't wait: texts
 * use a system font until then, icons stay invisible.
 */
export async function loadFonts(): Promise<void> {
  for (const family of Object.keys(FONT_FILES)) {
    sheets[family] = document.createElement('style');
    sheets[family].textContent = ruleOf(family);
  }
  document.head.append(...Object.values(sheets));
  document.fonts?.addEventListener('loadingerror', ({ fontfaces }) =>
    fontfaces.forEach(({ family }) => retryFont(family.replace(/"/g, ''))),
  );
  // Loads the first fonts early: until they arrive, texts show in the system's font.
  void fetchFonts(FIRST_FONTS).then(() => fetchFonts(NEXT_FONTS));
}
