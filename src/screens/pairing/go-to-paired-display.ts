import type { DisplayDevice } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { closeRoutes } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';

/** Screens that lead to a pairing and have nothing left to do after it. All others may hold a form, say. */
const LED_HERE = ['PlayOn', 'ReadyToPlay', 'PairAppleTV', 'AppleTVRemote', 'Remote'];

/** Opens the remote of a display that was just paired, and leaves none of the steps behind it. */
export function goToPairedDisplay(device: DisplayDevice, afterPairing: boolean) {
  closeRoutes(({ name }) => LED_HERE.includes(name));
  if (detectTVType(device.platform).isNewTVPlatform) {
    NavigationService.navigate('AppleTVRemote', { device, afterPairing });
  } else {
    NavigationService.navigate('Remote', { afterPairing: true });
  }
  closeRoutes(({ name }) => name === 'AddDisplay');
}
