/** Navigation for code outside of components. Does nothing until the app has set the navigator. */
import {
  CommonActions,
  findFocusedRoute,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

import { type Move, replaceWith } from './moves';
import type { RouteName } from './route-names';
import type { RouteParams } from './route-params';

export interface CurrentRoute {
  key: string;
  routeName: string;
  params?: Record<string, unknown>;
}

export type Navigator = NavigationContainerRef<ParamListBase>;

const PUSH_GUARD_MS = 500;
const VISITED_SCREENS = 10;

/** The analytics origin that a page opened from a link reports. */
const ORIGINS_BY_ROUTE: Partial<Record<RouteName, string>> = {
  Devozor: 'Deeplink - Devozor',
  Catalog: 'Deeplink - Catalog',
  Artwork: 'Deeplink - Artwork',
};

let navigator: Navigator | null = null;
let pushGuard: ReturnType<typeof setTimeout> | undefined;
let visitedScreens: string[] = [];

/** Accepts only the params of that route. */
type OpenRoute = <Name extends RouteName>(name: Name, params?: RouteParams[Name]) => void;

const move =
  (type: Move['type']): OpenRoute =>
  (name, params) =>
    navigator?.dispatch({ type, payload: { name, params } });

const withDeeplink =
  (open: OpenRoute): OpenRoute =>
  (name, params) =>
    open(name, {
      ...params,
      fromDeeplink: true,
      origin: ORIGINS_BY_ROUTE[name] ?? 'DEEPLINK',
    } as typeof params);

export const NavigationService = {
  setTopLevelNavigator(container: Navigator | null) {
    navigator = container;
  },

  getNavigator: (): Navigator | null => navigator,

  /** Returns to the route if it is open, else opens it. */
  navigate: move('NAVIGATE'),

  navigateWithDeeplink: withDeeplink(move('NAVIGATE')),

  /** Replaces the current route. */
  replace: ((name, params) => navigator?.dispatch(replaceWith(name, params))) as OpenRoute,

  /** Opens the route as the only one in its stack. */
  navigateWithoutBackAction: move('RESET_TO'),

  back() {
    if (navigator?.canGoBack()) navigator.dispatch(CommonActions.goBack());
  },

  /** Always opens a new page. A second push within half a second is ignored as a double tap. */
  push<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
    if (!navigator || pushGuard) return;
    pushGuard = setTimeout(NavigationService.endPushGuard, PUSH_GUARD_MS);
    NavigationService.pushForce(name, params);
  },

  /** Called when the opened screen accepts touches: allows the next push before the half second is over. */
  endPushGuard() {
    clearTimeout(pushGuard);
    pushGuard = undefined;
  },

  pushForce: move('PUSH'),

  pushWithDeeplink: withDeeplink(move('PUSH')),

  getCurrentRoute(): CurrentRoute | undefined {
    // `getState` also has tabs that aren't mounted yet, but is undefined until the first navigation.
    const state = navigator?.getState() ?? navigator?.getRootState();
    const route = state && findFocusedRoute(state);
    return (
      route && { key: route.key ?? '', routeName: route.name, params: route.params as CurrentRoute['params'] }
    );
  },

  recordNavigationVisitedScreen(name: string) {
    visitedScreens = [...visitedScreens, name].slice(-VISITED_SCREENS);
  },

  /** The last ten, oldest first. */
  getLastVisitedScreens: (): string[] => visitedScreens,
};
