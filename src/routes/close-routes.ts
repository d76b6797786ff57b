/** Takes open pages away wherever they stand, also from below others: what the person looks at stays. */
import { type NavigationState, StackActions } from '@react-navigation/native';

import { NavigationService } from './navigation-service';
import type { RouteName } from './route-names';

interface OpenRoute {
  key?: string;
  name: string;
  params?: unknown;
  state?: unknown;
}

type State = Pick<NavigationState, 'key'> & { routes: OpenRoute[] };

function findRoutes(
  state: State,
  matches: (route: OpenRoute) => boolean,
): { source?: string; target: string }[] {
  return state.routes.flatMap((route) => [
    ...(matches(route) ? [{ source: route.key, target: state.key }] : []),
    ...(route.state ? findRoutes(route.state as State, matches) : []),
  ]);
}

function findOpen(matches: (route: OpenRoute) => boolean) {
  const state = NavigationService.getNavigator()?.getRootState() as State | undefined;
  return state ? findRoutes(state, matches) : [];
}

export function closeRoutes(matches: (route: OpenRoute) => boolean) {
  for (const place of findOpen(matches)) {
    NavigationService.getNavigator()?.dispatch({ ...StackActions.pop(), ...place });
  }
}

/** The page itself, whatever people have opened above it since. */
export const closePage = (key: string) => closeRoutes((route) => route.key === key);

/** Puts another page in its place, also below others. */
export function replacePage(key: string, name: RouteName, params?: object) {
  for (const place of findOpen((route) => route.key === key)) {
    NavigationService.getNavigator()?.dispatch({ ...StackActions.replace(name, params), ...place });
  }
}

/** Takes away the whole stack that begins with the route. */
export const closeStackOf = (firstKey: string) =>
  closeRoutes(({ state }) => (state as State | undefined)?.routes[0]?.key === firstKey);

export const isRouteOpen = (key: string) => findOpen((route) => route.key === key).length > 0;
