import { openDisplayRemote } from '@/actions/displays/open-display-remote';
import type { DisplayDevice } from '@/models/display';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { store } from '@/store/store';
import { setCollapsed } from '@/store/video-player';

const REMOTES = new Set<string | undefined>(['Remote', 'RemoteGroup', 'AppleTVRemote'] satisfies RouteName[]);

/** Closes an open remote, which the next page replaces. A page below the player stays open. */
function leaveRemote() {
  if (REMOTES.has(NavigationService.getCurrentRoute()?.routeName)) NavigationService.back();
}

function collapsePlayer() {
  if (!store.getState().videoPlayer.collapsed) store.dispatch(setCollapsed(true));
}

/** The player stands in the tabs: whatever lies above them closes. */
export function goToPlayer() {
  NavigationService.navigate('Tabs');
  store.dispatch(setCollapsed(false));
}

export function goToAllDisplays() {
  collapsePlayer();
  NavigationService.navigate('MyDisplays');
}

export function goToPairing() {
  collapsePlayer();
  if (NavigationService.getCurrentRoute()?.routeName === 'AppleTVRemote') NavigationService.back();
  NavigationService.navigate('AddDisplay');
}

export function goToDisplay(display: DisplayDevice) {
  leaveRemote();
  collapsePlayer();
  openDisplayRemote(display, { isFromCollapsedButton: true });
}
