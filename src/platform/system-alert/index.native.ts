import { Alert } from 'react-native';

import type { SystemAlert } from './index';

export type { AlertButton, SystemAlert } from './index';

export const systemAlert: SystemAlert = (title, message, buttons) => Alert.alert(title, message, buttons);

/** The phone draws its alerts itself. */
export const SystemAlertHost = () => null;
