import { isRouteOpen } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import { fromAnywhere, isFromLink, type Place, rememberPlace } from '@/routes/place';

import { newestLoad } from '../timing/newest-load';

const startSignIn = newestLoad();

/**
 * Call at the start of each sign-in. The result is only valid while the user stays on the page and starts no other
 * sign-in. A link's page that opens above it meanwhile doesn't count as leaving.
 */
export function beginSignIn(): Place {
  const isNewest = startSignIn();
  const here = rememberPlace(isNewest);
  const { key = '' } = NavigationService.getCurrentRoute() ?? {};
  const isBelowLink = () => isNewest() && isFromLink() && isRouteOpen(key);
  return () => here() ?? (isBelowLink() ? fromAnywhere : undefined);
}
