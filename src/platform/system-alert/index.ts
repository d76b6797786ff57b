/** The system's own dialog, above everything else. */
export { systemAlert, SystemAlertHost } from './browser-alert';
export type { AlertButton, SystemAlert } from './alert';
