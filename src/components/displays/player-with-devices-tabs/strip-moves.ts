import { openDisplayRemote } from '@/actions/open-display-remote';
import type { DisplayDevice } from '@/models/display';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { store } from '@/store/store';
import { setCollapsed } from '@/store/video-player';

const REMOTES = new Set<string | undefined>(['Remote', 'RemoteGroup', 'AppleTVRemote'] satisfies RouteName[]);

/** Closes an open remote, which the next page replaces. A page below the player stays open. */
function fromRemote() {
  if (REMOTES.has(NavigationService.getCurrentRoute()?.routeName)) NavigationService.back();
}

/** Returns whether the player was open. */
function collapsePlayer(): boolean {
  const wasOpen = !store.getState().videoPlayer.collapsed;
  if (wasOpen) store.dispatch(setCollapsed(true));
  return wasOpen;
}

export function goToPlayer() {
  fromRemote();
  if (!collapsePlayer()) store.dispatch(setCollapsed(false));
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
  fromRemote();
  collapsePlayer();
  openDisplayRemote(display, { isFromCollapsedButton: true });
}
