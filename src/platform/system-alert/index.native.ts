import { Alert } from 'react-native';

import type { SystemAlert, SystemAlertButton } from './index';

export type { SystemAlertButton, SystemAlert } from './index';

export const systemAlert: SystemAlert = (title, message, buttons) =>
  // Android's back key and a tap beside an alert close notices only: a question needs a button.
  Alert.alert(title, message, buttons, { cancelable: !buttons?.some(({ onPress }) => onPress) });

/** Phones can't close an alert from code, so its buttons must cope with a late press. */
export const withdrawAlert = (_buttons: SystemAlertButton[]) => undefined;

/** Phones render alerts natively. */
export const SystemAlertHost = () => null;
