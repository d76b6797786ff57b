import { Alert } from 'react-native';

import { findHarmlessButton } from './harmless-button';
import type { SystemAlert, SystemAlertButton } from './index';

export type { SystemAlertButton, SystemAlert } from './index';

export const systemAlert: SystemAlert = (title, message, buttons) => {
  const harmless = buttons && findHarmlessButton(buttons);
  Alert.alert(title, message, buttons, {
    cancelable: !buttons || Boolean(harmless),
    onDismiss: harmless?.onPress,
  });
};

/** Phones can't close an alert from code, so its buttons must cope with a late press. */
export const withdrawAlert = (_buttons: SystemAlertButton[]) => undefined;

/** Phones render alerts natively. */
export const SystemAlertHost = () => null;
