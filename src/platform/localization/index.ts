/** The device's language and region settings. */

/** A two-letter code such as "US". Many browsers name only a language, such as "ja": then where most people speak it. */
export const getRegionCode = (): string | null =>
  new Intl.Locale(navigator.language).maximize().region ?? null;

/** Returns the unsubscribe function. */
export function onLocaleChange(listener: () => void): () => void {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
