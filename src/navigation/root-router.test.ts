import type {
  NavigationRoute,
  NavigationState,
  ParamListBase,
  TabNavigationState,
} from '@react-navigation/native';

import type { Move } from '@/routes/moves';
import { ROUTE_TREE, type NavigatorTable, type RouteTarget } from '@/routes/route-tree';

import { createRootRouter, moveByName } from './root-router';

type Route = NavigationRoute<ParamListBase, string>;

const AREAS = Object.keys(ROUTE_TREE.routes);

function start(area: string): NavigationState {
  return createRootRouter(ROUTE_TREE)({ initialRouteName: area }).getInitialState({
    routeNames: AREAS,
    routeParamList: {},
    routeGetIdList: {},
  });
}

const go =
  (type: Move['type']) =>
  (state: NavigationState, name: string, params?: object): NavigationState => {
    const next = moveByName(ROUTE_TREE, state, { type, payload: { name, params } });
    if (!next) throw new Error(`No way to ${name}`);
    return next;
  };
const navigate = go('NAVIGATE');
const push = go('PUSH');
const resetTo = go('RESET_TO');

/** The focused routes, from the root to the visible screen. */
function shownRoutes(state: NavigationState): Route[] {
  const route: Route = state.routes[state.index];
  return [route, ...(route.state ? shownRoutes(route.state as NavigationState) : [])];
}
const shownNames = (state: NavigationState) => shownRoutes(state).map(({ name }) => name);
const shownPath = (state: NavigationState) => shownNames(state).join(' ');
const shownParams = (state: NavigationState) => shownRoutes(state).at(-1)?.params;

/** The route names in the stack that contains a focused route. */
function stackAround(state: NavigationState, name: string): string[] {
  const names = state.routes.map((route) => route.name);
  if (state.routes[state.index].name === name) return names;
  return stackAround(state.routes[state.index].state as NavigationState, name);
}

function allPaths(table: NavigatorTable): string[][] {
  return Object.entries<RouteTarget>(table.routes).flatMap(([name, place]) => [
    [name],
    ...(typeof place === 'string' ? [] : allPaths(place).map((path) => [name, ...path])),
  ]);
}
const ALL_NAMES = [...new Set(allPaths(ROUTE_TREE).map((path) => path.at(-1) as string))];

/** Checks that each navigator of the tree has a state with its own routes, and that no key appears twice. */
function findFaults(table: NavigatorTable, state: NavigationState, keys = new Set<string>()): string[] {
  return [
    ...(state.index < state.routes.length ? [] : ['index out of range']),
    ...(state.routeNames.join() === Object.keys(table.routes).join() ? [] : ['foreign state']),
    ...state.routes.flatMap((route: Route) => {
      const place: RouteTarget | undefined = table.routes[route.name];
      const faults = place && !keys.has(route.key) ? [] : [`${route.name} misplaced or doubled`];
      keys.add(route.key);
      if (typeof place !== 'object') return faults;
      if (!route.state) return [...faults, `${route.name} without state`];
      return [...faults, ...findFaults(place, route.state as NavigationState, keys)];
    }),
  ];
}

test('starts at the first screens of the areas', () => {
  expect(shownPath(start('AuthStack'))).toBe('AuthStack Landing');
  expect(shownPath(start('RootStack'))).toBe('RootStack Tabs Home Home');
});

test.each(AREAS)('every route opens by its name from %s', (area) => {
  const state = start(area);
  for (const name of ALL_NAMES) expect(shownNames(navigate(state, name))).toContain(name);
  expect(moveByName(ROUTE_TREE, state, { type: 'NAVIGATE', payload: { name: 'Nowhere' } })).toBeNull();
});

test('every route opens where the table has it, step by step', () => {
  for (const path of allPaths(ROUTE_TREE)) {
    const state = path.reduce((from, name) => navigate(from, name), start('AuthStack'));
    expect(shownNames(state)).toContain(path.at(-1));
    expect(findFaults(ROUTE_TREE, state)).toEqual([]);
  }
});

test.each<[from: string[], to: string, shown: string]>([
  [[], 'Artwork', 'RootStack Tabs Home Artwork'],
  [['MyArea'], 'Artwork', 'RootStack Tabs MyArea Artwork'],
  [['Settings'], 'Artwork', 'RootStack Artwork'],
  [[], 'Remote', 'RootStack Remote Remote Remote'],
  [['Settings'], 'Remote', 'RootStack Settings Remote Remote Remote'],
  [['Remote'], 'RemoteSettings', 'RootStack Remote Remote RemoteSettings SettingsTabs ContentSettings'],
  [[], 'DeleteAccount', 'RootStack Settings ManageAccount DeleteAccount'],
  [['AppleTVRemote'], 'SchedulePresets', 'RootStack AppleTVRemote AppleTVSettings SchedulePresets'],
  [['Remote'], 'SchedulePresets', 'RootStack Remote Remote RemoteSettings SchedulePresets'],
  [['MyArea', 'Settings'], 'FavoriteMembers', 'RootStack Tabs MyArea FavoriteMembers'],
  [['Settings'], 'FavoriteMembers', 'RootStack Tabs Home FavoriteMembers'],
  [['Member'], 'MemberArtcasts', 'RootStack Tabs Home Member MemberArtcasts'],
  [['Search', 'Collect'], 'CollectCatalogs', 'RootStack Tabs Search Collect Collect CollectCatalogs'],
  [['Settings'], 'Landing', 'AuthStack Landing'],
  [['Landing', 'Login'], 'Home', 'RootStack Tabs Home Home'],
  [['Landing'], 'Member', 'AuthStack Member MemberAbout'],
])('from %j, "%s" opens %s', (from, to, shown) => {
  const state = from.reduce((before, name) => navigate(before, name), start('RootStack'));
  expect(shownPath(navigate(state, to))).toBe(shown);
});

test('navigate returns to an open instance and adds its parameters, push opens another', () => {
  const artwork = navigate(start('RootStack'), 'Artwork', { id: 1, from: 'Home' });
  const member = navigate(artwork, 'Member');
  expect(shownParams(navigate(member, 'Artwork', { id: 2 }))).toEqual({ id: 2, from: 'Home' });
  expect(stackAround(navigate(member, 'Artwork'), 'Artwork')).toEqual(['Home', 'Artwork']);
  expect(stackAround(push(member, 'Artwork'), 'Artwork')).toEqual(['Home', 'Artwork', 'Member', 'Artwork']);
});

test('a navigator hands parameters to its first screen, also when it was open already', () => {
  const remote = navigate(start('RootStack'), 'AppleTVRemote', { device: 1 });
  expect(shownParams(remote)).toEqual({ device: 1 });
  const elsewhere = navigate(navigate(remote, 'DownloadManagement'), 'InnerBrowser');
  expect(shownPath(navigate(elsewhere, 'AppleTVSettings'))).toContain('DownloadManagement');
  const other = navigate(elsewhere, 'AppleTVRemote', { device: 2 });
  expect(shownPath(other)).toBe('RootStack AppleTVRemote AppleTVRemote');
  expect(shownParams(other)).toEqual({ device: 2 });
  // A screen with tabs reads its parameters itself.
  const member = shownRoutes(navigate(start('RootStack'), 'Member', { data: 3 }));
  expect(member.map(({ params }) => params)).toEqual([
    undefined,
    undefined,
    undefined,
    { data: 3 },
    undefined,
  ]);
});

test('back leaves a screen with top tabs, whichever of them was opened by its name', () => {
  const member = shownRoutes(navigate(start('RootStack'), 'MemberArtcasts')).at(-2);
  expect((member?.state as TabNavigationState<ParamListBase>).history).toHaveLength(1);
});

test('a reset leaves one route in the innermost stack that has it', () => {
  const signUp = ['SignUp', 'SignUpEmail'].reduce((from, name) => navigate(from, name), start('AuthStack'));
  expect(stackAround(resetTo(signUp, 'Welcome'), 'Welcome')).toEqual(['Welcome']);
  expect(shownPath(resetTo(signUp, 'Home'))).toBe('RootStack Tabs Home Home');
});

test('the tree stays whole over many random moves', () => {
  // A seeded random generator: each run makes the same moves.
  let seed = 7;
  const pick = <Item>(items: readonly Item[]) => {
    seed = (seed * 48271) % 2147483647;
    return items[seed % items.length];
  };
  let state = start('AuthStack');
  for (let count = 0; count < 5000; count += 1) {
    const name = pick(ALL_NAMES);
    state = pick([navigate, navigate, push, resetTo])(state, name, pick([undefined, { count }]));
    expect(shownNames(state)).toContain(name);
    if (count % 50 === 0) {
      expect(findFaults(ROUTE_TREE, state)).toEqual([]);
      state = navigate(state, 'Landing');
    }
  }
});
