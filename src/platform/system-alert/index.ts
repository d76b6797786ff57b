/** The system's own dialog, above everything else. */
export { systemAlert, SystemAlertHost } from './browser-alert';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'destructive' | 'default';
}

export type SystemAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
