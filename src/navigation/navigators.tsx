/** Creates the navigators from the route tree. */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';

import { leaveMovesToRoot } from '@/routes/moves';
import type { ScreenName } from '@/routes/route-names';
import type { RouteTarget, StackTable, TabsTable } from '@/routes/route-tree';

import { lazyScreen, type LazyScreen } from './lazy-screen';
import { layoutOf } from './screen-layout';
import { SCREENS } from './screens';

/**
 * iPhones would show modals as cards that begin below the status bar, for which our screens leave room themselves. The
 * others need an animation, too: a screen moves as the one above it does, and would become a card again below them.
 */
const coverWholeScreen = (isModal: boolean, isSecond: boolean): StackNavigationOptions =>
  isModal
    ? // The stack's first screen stays in place below: the tabs with their player, which may be playing to a TV.
      { animation: 'slide_from_bottom', detachPreviousScreen: !isSecond }
    : { animation: 'slide_from_right' };

function createStack({ initial, modal = [], routes }: StackTable) {
  const Stack = createStackNavigator();
  const screens = Object.entries(routes).map(([name, place]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={componentFor(place)}
      layout={layoutOf(place)}
      // Set for every route: one above a modal would otherwise be modal too.
      options={({ navigation, route }) => ({
        presentation: modal.includes(name) ? 'modal' : 'card',
        ...(Platform.OS === 'ios' &&
          coverWholeScreen(modal.includes(name), navigation.getState().routes[1]?.key === route.key)),
      })}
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
