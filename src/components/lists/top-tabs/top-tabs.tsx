import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { leaveMovesToRoot } from '@/routes/moves';

/** Keeps the tab key out of the tabs beside the open one. */
function OpenTabOnly({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();
  return (
    <View inert={!isFocused} style={styles.tab}>
      {children}
    </View>
  );
}

/**
 * Top tabs that a screen draws itself. They must be the ones that the route tree lists for the screen, in the same
 * order. A tab is mounted when it is first shown; going back leaves the screen, whichever tab is open.
 */
export function createTopTabs() {
  const { Navigator: Tabs, Screen } = createMaterialTopTabNavigator();
  function Navigator({ screenOptions, ...props }: ComponentProps<typeof Tabs>) {
    return (
      <Tabs
        UNSTABLE_router={leaveMovesToRoot}
        backBehavior="none"
        screenLayout={({ children }) => <OpenTabOnly>{children}</OpenTabOnly>}
        screenOptions={screenOptions ?? { lazy: true }}
        {...props}
      />
    );
  }
  return { Navigator, Screen };
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
