/**
 * One router holds the state of the whole route tree and resolves each navigation by name: in the innermost open
 * navigator that has the name, else in the nearest one around it, else further down, including tabs and areas that
 * aren't open. Separate navigators can't do this: each knows only its own routes, and two navigations in one tick
 * would end up in the wrong stack.
 */
import {
  StackRouter,
  TabRouter,
  type NavigationAction,
  type NavigationRoute,
  type NavigationState,
  type ParamListBase,
  type Router,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';

import { isMove, type Move } from '@/routes/moves';
import type { NavigatorTable, RouteTarget } from '@/routes/route-tree';

type AnyRouter = Router<NavigationState, NavigationAction>;
type AnyRoute = NavigationRoute<ParamListBase, string>;

const isNavigator = (place: RouteTarget | undefined): place is NavigatorTable => typeof place === 'object';
const isStackLike = (table: NavigatorTable) => table.kind === 'stack' || table.kind === 'areas';
const focusedRoute = (state: NavigationState): AnyRoute => state.routes[state.index];

interface Mechanism {
  router: AnyRouter;
  options: Parameters<AnyRouter['getInitialState']>[0];
}

const mechanisms = new WeakMap<NavigatorTable, Mechanism>();

/** The library's own router for this navigator. */
function mechanismOf(table: NavigatorTable): Mechanism {
  const known = mechanisms.get(table);
  if (known) return known;
  const initialRouteName = table.kind === 'stack' ? table.initial : undefined;
  // Going back leaves a screen with top tabs, whichever tab is open.
  const backBehavior = table.kind === 'pages' ? 'none' : undefined;
  const router = isStackLike(table)
    ? StackRouter({ initialRouteName })
    : TabRouter({ initialRouteName, backBehavior });
  const mechanism = {
    router: router as unknown as AnyRouter,
    options: { routeNames: Object.keys(table.routes), routeParamList: {}, routeGetIdList: {} },
  };
  mechanisms.set(table, mechanism);
  return mechanism;
}

/** Adds the initial state of each nested navigator. */
function withInnerStates(table: NavigatorTable, state: NavigationState): NavigationState {
  const routes = state.routes.map((route): AnyRoute => {
    const place: RouteTarget | undefined = table.routes[route.name];
    if (!isNavigator(place) || route.state) return route;
    if (place.kind === 'pages') return { ...route, state: openNavigator(place) };
    const { params, ...bare } = route;
    return { ...bare, state: openNavigator(place, params) };
  });
  return { ...state, routes };
}

/** A navigator's parameters go to its first screen: the navigator itself reads none. */
function openNavigator(table: NavigatorTable, params?: object): NavigationState {
  const { router, options } = mechanismOf(table);
  const state = router.getInitialState(options);
  if (!params) return withInnerStates(table, state);
  const routes = state.routes.map((route, index) => (index === state.index ? { ...route, params } : route));
  return withInnerStates(table, { ...state, routes });
}

function withFocusedState(state: NavigationState, inner: NavigationState): NavigationState {
  const routes = state.routes.map((route, index) =>
    index === state.index ? { ...route, state: inner } : route,
  );
  return { ...state, routes };
}

/** The path from a navigator down to a route name; open routes are searched before closed ones. */
function findWay(table: NavigatorTable, state: NavigationState | undefined, name: string): string[] | null {
  if (name in table.routes) return [name];
  const openRoutes: AnyRoute[] = !state
    ? []
    : isStackLike(table)
      ? [...state.routes].reverse()
      : [focusedRoute(state), ...state.routes];
  const candidates = new Set([...openRoutes.map((route) => route.name), ...Object.keys(table.routes)]);
  for (const candidate of candidates) {
    const place: RouteTarget | undefined = table.routes[candidate];
    if (!isNavigator(place)) continue;
    const innerState = openRoutes.find((route) => route.name === candidate)?.state as
      NavigationState | undefined;
    const way = findWay(place, innerState, name);
    if (way) return [candidate, ...way];
  }
  return null;
}

const onlyFocused = (state: NavigationState): NavigationState => ({
  ...state,
  index: 0,
  routes: [focusedRoute(state)],
});

/** Navigates to one route of one navigator. */
function show(
  table: NavigatorTable,
  state: NavigationState,
  { type, payload }: Move,
): NavigationState | null {
  const { router, options } = mechanismOf(table);
  const opensAnother = type !== 'NAVIGATE' && table.kind === 'stack';
  const action = opensAnother
    ? { type: 'PUSH', payload }
    : { type: 'NAVIGATE', payload: { ...payload, pop: true, merge: true } };
  const next = router.getStateForAction(state, action, options) as NavigationState | null;
  if (!next) return null;
  const shown = withInnerStates(table, next);
  // Areas replace each other: nothing leads back from one to the other.
  return table.kind === 'areas' || (opensAnother && type === 'RESET_TO') ? onlyFocused(shown) : shown;
}

/** Passes parameters to a navigator that was already open. */
function showFirstScreen(
  table: NavigatorTable,
  state: NavigationState,
  params: object,
): NavigationState | null {
  const { router, options } = mechanismOf(table);
  const first = focusedRoute(router.getInitialState(options)).name;
  return goAlong(table, state, [first], { type: 'NAVIGATE', payload: { name: first, params } });
}

function goAlong(
  table: NavigatorTable,
  state: NavigationState,
  [name, ...rest]: string[],
  move: Move,
): NavigationState | null {
  const isLast = rest.length === 0;
  const next = show(table, state, isLast ? move : { type: 'NAVIGATE', payload: { name } });
  if (!next) return null;
  const { key, state: innerState, params } = focusedRoute(next);
  const place: RouteTarget | undefined = table.routes[name];
  if (!isNavigator(place) || !innerState) return next;

  const wasOpen = state.routes.some((route) => route.key === key);
  const inner = innerState as NavigationState;
  if (!isLast) {
    // A navigator that opens for this move starts with new instances of its routes already.
    const innerMove: Move = wasOpen ? move : { ...move, type: 'NAVIGATE' };
    const moved = goAlong(place, inner, rest, innerMove);
    return moved && withFocusedState(next, moved);
  }
  if (!wasOpen || place.kind === 'pages' || !params) return next;
  const moved = showFirstScreen(place, inner, params);
  if (!moved) return next;
  const routes = next.routes.map((route) =>
    route.key === key ? { key, name: route.name, state: moved } : route,
  );
  return { ...next, routes };
}

type FindWay = typeof findWay;
const findHere: FindWay = (table, _state, name) => (name in table.routes ? [name] : null);

/** Tries the open navigators, from the innermost outwards. */
function moveFromInside(
  table: NavigatorTable,
  state: NavigationState,
  move: Move,
  find: FindWay,
): NavigationState | null {
  const focused = focusedRoute(state);
  const place: RouteTarget | undefined = table.routes[focused.name];
  if (isNavigator(place)) {
    const inner = (focused.state as NavigationState | undefined) ?? openNavigator(place);
    const moved = moveFromInside(place, inner, move, find);
    if (moved) return withFocusedState(state, moved);
  }
  const way = find(table, state, move.payload.name);
  return way && goAlong(table, state, way, move);
}

export const moveByName = (tree: NavigatorTable, state: NavigationState, move: Move) =>
  moveFromInside(tree, state, move, findHere) ?? moveFromInside(tree, state, move, findWay);

export const createRootRouter =
  (tree: NavigatorTable) =>
  (options: StackRouterOptions): Router<StackNavigationState<ParamListBase>, NavigationAction> => {
    const router = StackRouter(options) as Router<StackNavigationState<ParamListBase>, NavigationAction>;
    const complete = (state: NavigationState) =>
      withInnerStates(tree, state) as StackNavigationState<ParamListBase>;
    return {
      ...router,
      getInitialState: (config) => complete(router.getInitialState(config)),
      getRehydratedState: (state, config) => complete(router.getRehydratedState(state, config)),
      getStateForAction: (state, action, config) =>
        isMove(action)
          ? (moveByName(tree, state, action) as StackNavigationState<ParamListBase> | null)
          : router.getStateForAction(state, action, config),
    };
  };
