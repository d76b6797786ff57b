import { Alert, AppState, Platform } from 'react-native';

import { untilSeen } from '../in-sight/until-seen';
import type { SystemAlert, SystemAlertButton } from './index';

export type { SystemAlertButton, SystemAlert } from './index';

export const systemAlert: SystemAlert = (title, message, buttons) => {
  const show = () =>
    // Android's back key and a tap beside an alert close notices only: a question needs a button.
    Alert.alert(title, message, buttons, { cancelable: !buttons?.some(({ onPress }) => onPress) });
  // React Native loses alerts that are shown while Android's screen is paused.
  if (Platform.OS === 'android' && AppState.currentState === 'background') void untilSeen().then(show);
  else show();
};

/** Phones can't close an alert from code, so its buttons must cope with a late press. */
export const withdrawAlert = (_buttons: SystemAlertButton[]) => undefined;

/** Phones render alerts natively. */
export const SystemAlertHost = () => null;
