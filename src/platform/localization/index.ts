/** The language and place that the device is set to. */

/** The region that the device is set to, as a two-letter code such as "US". */
export const getRegionCode = (): string | null => new Intl.Locale(navigator.language).region ?? null;

/** Gives back what ends the subscription. */
export function onLocaleChange(listener: () => void): () => void {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
