import { requireOptionalNativeModule } from 'expo';
import { getLocales } from 'expo-localization';

interface LocalizationEvents {
  addListener(event: 'onLocaleSettingsChanged', listener: () => void): { remove(): void };
}

export const getRegionCode = (): string | null => getLocales()[0].regionCode;

export function onLocaleChange(listener: () => void): () => void {
  const events = requireOptionalNativeModule<LocalizationEvents>('ExpoLocalization');
  const subscription = events?.addListener('onLocaleSettingsChanged', listener);
  return () => subscription?.remove();
}
