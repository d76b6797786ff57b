/** The background behind the app, visible while the screen rotates or the keyboard moves. */
export function setRootViewColor(color: string) {
  document.body.style.backgroundColor = color;
}

/** The theme of scroll bars, autofilled fields and other parts that the browser draws. */
export function setControlsTheme(theme: 'light' | 'dark') {
  document.documentElement.style.colorScheme = theme;
}

export const getControlsTheme = () => document.documentElement.style.colorScheme;
