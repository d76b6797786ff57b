/** Closes pages wherever they are in the stacks; pages on top of them stay open. */
import { type NavigationState, StackActions } from '@react-navigation/native';

import { replaceWith } from './moves';
import { NavigationService } from './navigation-service';
import type { RouteName } from './route-names';
import type { RouteParams } from './route-params';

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

/** Closes the page, even below others. */
export const closePage = (key: string) => closeRoutes((route) => route.key === key);

/** Replaces the page, even below others. */
export function replacePage<Name extends RouteName>(key: string, name: Name, params?: RouteParams[Name]) {
  for (const place of findOpen((route) => route.key === key)) {
    NavigationService.getNavigator()?.dispatch({ ...replaceWith(name, params), ...place });
  }
}

/** Closes the whole stack that starts with the route. */
export const closeStackOf = (firstKey: string) =>
  closeRoutes(({ state }) => (state as State | undefined)?.routes[0]?.key === firstKey);

export const isRouteOpen = (key: string) => findOpen((route) => route.key === key).length > 0;
