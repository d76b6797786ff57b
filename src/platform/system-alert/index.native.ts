import { Alert } from 'react-native';

import { findHarmlessButton } from './harmless-button';
import type { SystemAlert } from './index';

export type { SystemAlertButton, SystemAlert } from './index';

export const systemAlert: SystemAlert = (title, message, buttons) => {
  const harmless = buttons && findHarmlessButton(buttons);
  Alert.alert(title, message, buttons, {
    cancelable: !buttons || Boolean(harmless),
    onDismiss: harmless?.onPress,
  });
};

/** Phones let nobody but the person close an alert: its buttons must stand being pressed too late. */
export const withdrawAlert = () => undefined;

/** The phone draws its alerts itself. */
export const SystemAlertHost = () => null;
