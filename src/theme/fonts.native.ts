import { loadAsync } from 'expo-font';

import { FONT_FILES } from './font-files';

/**
 * Phones draw a text in the font that is there when it first shows, so the first picture waits for this.
 * An app in the system's font is still better than none.
 */
export function loadFonts(): Promise<void> {
  return loadAsync(FONT_FILES).catch(() => {});
}
