import { type ControlsTheme, keepControlsTheme } from './controls-theme';

export { type ControlsTheme, useControlsTheme } from './controls-theme';

/** The background behind the app, visible while the screen rotates or the keyboard moves. */
export function setRootViewColor(color: string) {
  document.body.style.backgroundColor = color;
}

/** The theme of scroll bars, autofilled fields and other parts that the browser draws. */
export function setControlsTheme(theme: ControlsTheme) {
  document.documentElement.style.colorScheme = theme;
  keepControlsTheme(theme);
}
