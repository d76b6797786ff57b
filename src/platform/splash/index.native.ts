/*
 * Keeps the native splash screen from hiding by itself until `hideSplash` is called.
 */
import * as SplashScreen from 'expo-splash-screen';

export function keepSplash() {
  SplashScreen.setOptions({ fade: true });
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
}

export function hideSplash() {
  SplashScreen.hide();
}
