/** The language and place that the device is set to. */
export const getLanguageTag = (): string => navigator.language;

/** The region that the device is set to, as a two-letter code such as "US". */
export const getRegionCode = (): string | null => new Intl.Locale(navigator.language).region ?? null;

export const getTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

/** Gives back what ends the subscription. */
export function onLocaleChange(listener: () => void): () => void {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
