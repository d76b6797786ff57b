import { type ControlsTheme, keepControlsTheme } from './controls-theme';

export { type ControlsTheme, useControlsTheme } from './controls-theme';

/** The background behind the app, visible while the screen rotates or the keyboard moves. */
export function setRootViewColor(color: string) {
  document.body.style.backgroundColor = color;
}

/**
 * The theme of scroll bars, autofilled fields and other parts that the browser or the phone draws. Phones are also told
 * whether it was chosen: otherwise they go on following their own.
 */
export function setControlsTheme(theme: ControlsTheme, _isChosen?: boolean) {
  document.documentElement.style.colorScheme = theme;
  keepControlsTheme(theme);
}
