import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';

import { leaveMovesToRoot } from '@/routes/moves';
import type { RouteTarget, TabsTable } from '@/routes/route-tree';

import { BottomBar } from './bottom-bar/bottom-bar';
import { PlayerCoverProvider } from './player-cover';
import { layoutOf } from './screen-layout';

const isWeb = Platform.OS === 'web';

/**
 * In browsers the bar comes before the screens in the DOM, or the tab key would reach it only after all their
 * content. These styles still place it below the screens and draw it above them; React Native's types lack them.
 */
const LAST = { position: 'static', order: 1, zIndex: 1 } as ViewStyle;

const renderBottomBar = ({ state }: BottomTabBarProps) =>
  isWeb ? (
    <View style={LAST}>
      <BottomBar state={state} />
    </View>
  ) : (
    <BottomBar state={state} />
  );

export function createTabs({ routes }: TabsTable, componentFor: (place: RouteTarget) => ComponentType) {
  const Tabs = createBottomTabNavigator();
  const screens = Object.entries(routes).map(([name, place]) => (
    <Tabs.Screen key={name} name={name} component={componentFor(place)} layout={layoutOf(place)} />
  ));
  return function TabsOfRoutes() {
    return (
      <PlayerCoverProvider>
        <Tabs.Navigator
          UNSTABLE_router={leaveMovesToRoot}
          screenOptions={{
            headerShown: false,
            animation: 'none',
            tabBarPosition: isWeb ? 'top' : 'bottom',
          }}
          tabBar={renderBottomBar}
        >
          {screens}
        </Tabs.Navigator>
      </PlayerCoverProvider>
    );
  };
}
