import { closeRoutes } from './close-routes';
import { NavigationService } from './navigation-service';
import type { RouteName } from './route-names';

interface OpenRoute {
  key?: string;
  name: string;
  state?: { index?: number; routes: OpenRoute[] };
}

/** The shown page, and before it all that it stands in. */
function getPath(): OpenRoute[] {
  const path: OpenRoute[] = [];
  let state = NavigationService.getNavigator()?.getRootState() as OpenRoute['state'];
  while (state) {
    const route = state.routes[state.index ?? state.routes.length - 1];
    path.push(route);
    state = route.state;
  }
  return path;
}

/**
 * A reply can take so long that the person has gone on to something else. What it closes or opens has to belong to the
 * page that asked, and only while that is in front; whoever is elsewhere by then is told by a toast.
 */
export const isInFront = (page: { key: string }) => getPath().some(({ key }) => key === page.key);

/** The same for what has no page of its own: call it before the wait; its result tells whether people are still there. */
export function rememberScreen() {
  const page = NavigationService.getCurrentRoute();
  return () => !page || isInFront(page);
}

const REMOTES: string[] = ['Remote', 'AppleTVRemote'] satisfies RouteName[];

const isRemote = ({ name }: { name: string }) => REMOTES.includes(name);

/** The remote of the steered display, or its settings. */
export const isRemoteInFront = () => getPath().some(isRemote);
export const closeRemotes = () => closeRoutes(isRemote);
