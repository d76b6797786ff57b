import type { SystemAlertButton } from './alert';

/** The button that Escape presses; without one, the alert stays open. */
export const findHarmlessButton = (buttons: SystemAlertButton[]): SystemAlertButton | undefined =>
  buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
