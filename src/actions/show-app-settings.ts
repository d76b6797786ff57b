import { showNotSupportedAlert } from '@/alerts/alert-presets';
import { openAppSettings } from '@/platform/system-settings';

/** Opens the app's page in the system settings. Browsers have none, and say so. */
export async function showAppSettings() {
  if (!(await openAppSettings())) showNotSupportedAlert();
}
