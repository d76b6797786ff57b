import { setBackgroundColorAsync } from 'expo-system-ui';

export function setRootViewColor(color: string) {
  setBackgroundColorAsync(color).catch(() => undefined);
}

/** Phones adapt these parts to the background themselves. */
export function setControlsTheme(_theme: 'light' | 'dark') {}
