import { requireOptionalNativeModule } from 'expo';
import { getCalendars, getLocales } from 'expo-localization';

interface LocalizationEvents {
  addListener(event: 'onLocaleSettingsChanged', listener: () => void): { remove(): void };
}

export const getLanguageTag = (): string => getLocales()[0].languageTag;

export const getRegionCode = (): string | null => getLocales()[0].regionCode;

export const getTimeZone = (): string => getCalendars()[0].timeZone ?? 'UTC';

export function onLocaleChange(listener: () => void): () => void {
  const events = requireOptionalNativeModule<LocalizationEvents>('ExpoLocalization');
  const subscription = events?.addListener('onLocaleSettingsChanged', listener);
  return () => subscription?.remove();
}
