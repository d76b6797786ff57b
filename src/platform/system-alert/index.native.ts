import { Alert } from 'react-native';

import { findHarmlessButton } from './harmless-button';
import type { SystemAlert } from './index';

export type { AlertButton, SystemAlert } from './index';

export const systemAlert: SystemAlert = (title, message, buttons) => {
  const harmless = buttons && findHarmlessButton(buttons);
  Alert.alert(title, message, buttons, {
    cancelable: !buttons || Boolean(harmless),
    onDismiss: harmless?.onPress,
  });
};

/** The phone draws its alerts itself. */
export const SystemAlertHost = () => null;
