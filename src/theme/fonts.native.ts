import { loadAsync } from 'expo-font';

import { FONT_FILES } from './font-files';

/**
 * Phones keep the font that a text is first rendered with, so the first screen waits for this. If it fails, the app
 * uses the system font.
 */
export function loadFonts(): Promise<void> {
  return loadAsync(FONT_FILES).catch(() => {});
}
