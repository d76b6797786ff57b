import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';

import { leaveMovesToRoot } from '@/routes/moves';
import type { Place, TabsTable } from '@/routes/route-tree';

import { BottomBar } from './bottom-bar/bottom-bar';
import { layoutOf } from './screen-layout';

const renderBottomBar = ({ state }: BottomTabBarProps) => <BottomBar state={state} />;

export function createTabs({ routes }: TabsTable, componentFor: (place: Place) => ComponentType) {
  const Tabs = createBottomTabNavigator();
  const screens = Object.entries(routes).map(([name, place]) => (
    <Tabs.Screen key={name} name={name} component={componentFor(place)} layout={layoutOf(place)} />
  ));
  return function TabsOfRoutes() {
    return (
      <Tabs.Navigator
        UNSTABLE_router={leaveMovesToRoot}
        screenOptions={{ headerShown: false, animation: 'none' }}
        tabBar={renderBottomBar}
      >
        {screens}
      </Tabs.Navigator>
    );
  };
}
