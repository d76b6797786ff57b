/** The colour behind the whole app, seen while a screen turns or a keyboard moves. */
export function setRootViewColor(color: string) {
  document.body.style.backgroundColor = color;
}

/** Scroll bars, filled-in passwords and whatever else the system draws by itself. */
export function setControlsTheme(theme: 'light' | 'dark') {
  document.documentElement.style.colorScheme = theme;
}
