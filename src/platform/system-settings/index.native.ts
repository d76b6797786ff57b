/*
 * Connects to React Native's settings modules; a failed opening resolves to false instead of
 * rejecting.
 */
import { Linking, Platform, Settings } from 'react-native';

export const getSystemSetting = (key: string): string | undefined =>
  Platform.OS === 'ios' ? Settings.get(key) : undefined;

export const openAppSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
