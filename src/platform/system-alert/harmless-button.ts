import type { SystemAlertButton } from './alert';

/** What Escape and Android's back key press; without one, they leave the alert open. */
export const findHarmlessButton = (buttons: SystemAlertButton[]): SystemAlertButton | undefined =>
  buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
