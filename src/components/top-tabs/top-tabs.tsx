import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentProps } from 'react';

import { leaveMovesToRoot } from '@/routes/moves';

/**
 * The tabs that a screen draws itself. They must be those that the route tree names for the screen, in that
 * order. A tab is made when it first shows; going back leaves the screen, whichever tab is open.
 */
export function createTopTabs() {
  const { Navigator: Tabs, Screen } = createMaterialTopTabNavigator();
  function Navigator({ screenOptions, ...props }: ComponentProps<typeof Tabs>) {
    return (
      <Tabs
        UNSTABLE_router={leaveMovesToRoot}
        backBehavior="none"
        screenOptions={screenOptions ?? { lazy: true }}
        {...props}
      />
    );
  }
  return { Navigator, Screen };
}
