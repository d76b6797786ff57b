import { NavigationBar } from 'expo-navigation-bar';
import { Platform, StatusBar } from 'react-native';

function hideBars(isHidden: boolean) {
  StatusBar.setHidden(isHidden, 'fade');
  // A swipe shows Android's navigation bar again for a moment; iOS has none.
  if (Platform.OS === 'android') NavigationBar.setHidden(isHidden);
}

export const turnOnFullLayout = () => hideBars(true);
export const turnOffFullLayout = () => hideBars(false);
