/** The device's language and region settings. */

/** A two-letter code such as "US". */
export const getRegionCode = (): string | null => new Intl.Locale(navigator.language).region ?? null;

/** Returns the unsubscribe function. */
export function onLocaleChange(listener: () => void): () => void {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
