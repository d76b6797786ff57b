/** The system's own dialog, above everything else. */
export { systemAlert, SystemAlertHost, withdrawAlert } from './browser-alert';
export type { SystemAlertButton, SystemAlert } from './alert';
