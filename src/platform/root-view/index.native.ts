import { setBackgroundColorAsync } from 'expo-system-ui';

export function setRootViewColor(color: string) {
  setBackgroundColorAsync(color).catch(() => undefined);
}

let controlsTheme = 'dark';

/** Phones adapt their own parts to the background themselves; only web pages ask for it. */
export function setControlsTheme(theme: 'light' | 'dark') {
  controlsTheme = theme;
}

export const getControlsTheme = () => controlsTheme;
