import type { DisplayDevice } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { closeRoutes } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';

/** Screens that a pairing closes. Any other may hold a form, for example, and stays. */
const LED_HERE = ['PlayOn', 'ReadyToPlay', 'PairAppleTV', 'AppleTVRemote', 'Remote'];

/** Opens the remote of a display that was just paired, and closes the screens that led to the pairing. */
export function goToPairedDisplay(device: DisplayDevice, afterPairing: boolean) {
  closeRoutes(({ name }) => LED_HERE.includes(name));
  if (detectTVType(device.platform).isNewTVPlatform) {
    NavigationService.navigate('AppleTVRemote', { device, afterPairing });
  } else {
    NavigationService.navigate('Remote', { afterPairing: true });
  }
  closeRoutes(({ name }) => name === 'AddDisplay');
}
