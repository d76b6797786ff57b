import { setBackgroundColorAsync } from 'expo-system-ui';

// Phones adapt their own parts to the background themselves; only web pages ask for the theme.
export { keepControlsTheme as setControlsTheme, useControlsTheme } from './controls-theme';

export function setRootViewColor(color: string) {
  setBackgroundColorAsync(color).catch(() => undefined);
}
