import { setBackgroundColorAsync } from 'expo-system-ui';

export function setRootViewColor(color: string) {
  setBackgroundColorAsync(color).catch(() => undefined);
}
