/** Creates the navigators from the route tree. */
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import { leaveMovesToRoot } from '@/routes/moves';
import type { ScreenName } from '@/routes/route-names';
import type { RouteTarget, StackTable, TabsTable } from '@/routes/route-tree';

import { lazyScreen, type LazyScreen } from './lazy-screen';
import { layoutOf } from './screen-layout';
import { SCREENS } from './screens';

function createStack({ initial, modal = [], routes }: StackTable) {
  const Stack = createStackNavigator();
  const screens = Object.entries(routes).map(([name, place]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={componentFor(place)}
      layout={layoutOf(place)}
      // Set for every route: one above a modal would otherwise be modal too.
      options={{ presentation: modal.includes(name) ? 'modal' : 'card' }}
    />
  ));
  return function StackOfRoutes() {
    return (
      <Stack.Navigator
        UNSTABLE_router={leaveMovesToRoot}
        initialRouteName={initial}
        // In browsers a card would otherwise grow with its content, and nothing in it could scroll.
        screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
      >
        {screens}
      </Stack.Navigator>
    );
  };
}

/** Only the signed-in area has tabs, so the landing screen starts without their code. */
const createTabs = (table: TabsTable) =>
  lazyScreen(async () => ({ Tabs: (await import('./tabs')).createTabs(table, componentFor) }), 'Tabs');

const made = new Map<RouteTarget, ComponentType | LazyScreen>();

/**
 * The component for an entry of the route tree. A navigator is created when a route that contains it first renders.
 */
export function componentFor(place: RouteTarget): ComponentType | LazyScreen {
  if (typeof place === 'string') return SCREENS[place as ScreenName];
  if (place.kind === 'pages') return componentFor(place.screen);
  const known = made.get(place);
  if (known) return known;
  const component = place.kind === 'stack' ? createStack(place) : createTabs(place);
  made.set(place, component);
  return component;
}
