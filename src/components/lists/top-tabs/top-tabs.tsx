import {
  createMaterialTopTabNavigator,
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps, ReactElement } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { ChoiceShield } from '@/components/basics/choice-shield';
import { Text } from '@/components/basics/text/text';
import { dropClick } from '@/platform/mouse-drag';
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

/** In browsers the library's tabs react to Enter only. */
const pressWithSpace = (event: React.KeyboardEvent) => {
  if (event.key !== ' ' || event.repeat) return;
  event.preventDefault();
  (event.target as HTMLElement).click();
};

/** Scrolls the chosen tab to the middle. */
const renderScrollingBar = (props: MaterialTopTabBarProps) => (
  <View style={styles.bar} {...(Platform.OS === 'web' && { onKeyDown: pressWithSpace })}>
    <MaterialTopTabBar {...props} />
    <ChoiceShield choice={props.state.index} />
  </View>
);

/**
 * Top tabs that a screen draws itself. They must be the ones that the route tree lists for the screen, in the same
 * order. A tab is mounted when it is first shown; going back leaves the screen, whichever tab is open.
 */
export function createTopTabs() {
  const { Navigator: Tabs, Screen } = createMaterialTopTabNavigator();
  type TopTabsProps = Omit<ComponentProps<typeof Tabs>, 'screenOptions'> & {
    screenOptions?: MaterialTopTabNavigationOptions;
  };
  function Navigator({ screenOptions = { lazy: true }, ...props }: TopTabsProps) {
    return (
      <Tabs
        UNSTABLE_router={leaveMovesToRoot}
        backBehavior="none"
        // In browsers the default would also close the keyboard of whoever turns the phone while typing.
        keyboardDismissMode={Platform.OS === 'web' ? 'on-drag' : 'auto'}
        // A mouse that turns a tab would also press the card under it.
        screenListeners={{ swipeEnd: dropClick }}
        tabBar={screenOptions.tabBarScrollEnabled ? renderScrollingBar : undefined}
        screenLayout={({ children }) => <OpenTabOnly>{children}</OpenTabOnly>}
        screenOptions={{
          ...screenOptions,
          // The navigator's own labels grow with the system's text size without a limit.
          tabBarLabel: ({ color, children }) => (
            <Text style={[styles.label, { color }, screenOptions.tabBarLabelStyle]}>{children}</Text>
          ),
        }}
        {...props}
      />
    );
  }
  return { Navigator, Screen };
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  // As the bar itself: above the pages.
  bar: { zIndex: 1 },
  label: { margin: 4, textAlign: 'center' },
});
