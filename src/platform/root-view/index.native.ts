import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { Appearance, Platform } from 'react-native';

import { type ControlsTheme, keepControlsTheme } from './controls-theme';

export { useControlsTheme } from './controls-theme';

/** Web pages inside the app ask for it. */
export function setControlsTheme(theme: ControlsTheme, isChosen = false) {
  keepControlsTheme(theme);
  // For what the system draws: an iPhone's status bar, and on Android the bars of windows above the app.
  Appearance.setColorScheme(isChosen ? theme : 'unspecified');
  if (Platform.OS !== 'android') return;
  // Android lays a bar in the phone's own theme below its buttons. The style names the colour of the buttons. The library
  // passes on only changes, but a new activity starts with the phone's style while this code runs on.
  NavigationBar.setStyle(theme);
  NavigationBar.setStyle(theme === 'dark' ? 'light' : 'dark');
}

export function setRootViewColor(color: string) {
  setBackgroundColorAsync(color).catch(() => undefined);
}
