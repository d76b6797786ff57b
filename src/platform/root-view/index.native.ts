import { setBackgroundColorAsync } from 'expo-system-ui';

export function setRootViewColor(color: string) {
  setBackgroundColorAsync(color).catch(() => undefined);
}

/** Phones draw these parts to fit what lies under them. */
export function setControlsTheme(_theme: 'light' | 'dark') {}
