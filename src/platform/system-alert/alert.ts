/**
 * Types the alert call and its buttons for the browser's alerts.
 */
export interface SystemAlertButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'destructive' | 'default';
}

export type SystemAlert = (title: string, message?: string, buttons?: SystemAlertButton[]) => void;
