import type { ControlsTheme } from '../root-view/controls-theme';

/**
 * Tells a page the app's theme, which can differ from the system's. The service's pages follow the attribute, others
 * don't know it.
 */
export const themeScript = (theme: ControlsTheme) =>
  `document.documentElement?.setAttribute('data-orvo-theme', '${theme}');`;
