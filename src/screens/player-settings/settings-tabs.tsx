/*
 * Shows the content settings and the device settings as two top tabs under a shared header and
 * title. The warning about unsaved edits is hooked in here, above the navigator, so one listener
 * covers both tabs. Window width and theme feed the look of the tab bar, while each tab brings its
 * own screen component.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Header } from '@/components/displays/remote-header/header';
import { createTopTabs } from '@/components/lists/top-tabs/top-tabs';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_CARD_WIDTH, vs } from '@/theme/metrics';

import { ContentSettings } from './content/content-settings';
import { DeviceSettings } from './device/device-settings';
import { useUnsavedWarning } from './use-unsaved-warning';

/**
 * Created once, outside the component: a navigator made during render would be a new component
 * type each time, and the tabs would lose their state.
 */
const Tabs = createTopTabs();

/** Settings of a display: its content and the device itself. */
export function SettingsTabs() {
  // Each of the two tabs takes half of this width, 200 of 400 for example, so a third tab would
  // need another divisor.
  const { width } = useDebouncedWindowDimensions();
  // Must be called outside Tabs.Navigator, as it listens for the removal of the screen that its
  // navigation object belongs to, not of a single tab.
  useUnsavedWarning();
  const [styles, accentColor, colors] = useStyles(createStyles);
  return (
    <View style={styles.screen}>
      <Header />
      <ScreenTitle style={styles.title}>{translate('screens.remote.settings')}</ScreenTitle>
      <Tabs.Navigator
        screenOptions={{
          lazy: true,
          tabBarScrollEnabled: true,
          tabBarItemStyle: { width: width / 2 },
          tabBarLabelStyle: styles.label,
          tabBarActiveTintColor: accentColor,
          tabBarInactiveTintColor: colors.text,
          tabBarIndicatorStyle: styles.indicator,
          tabBarStyle: styles.bar,
        }}
      >
        <Tabs.Screen name="ContentSettings" component={ContentSettings} options={{ title: 'Content' }} />
        <Tabs.Screen
          name="DeviceSettings"
          component={DeviceSettings}
          options={{ title: 'Display Settings' }}
        />
      </Tabs.Navigator>
    </View>
  );
}

/**
 * The indicator has no height, so the active tab is told apart by its tint colour alone.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    // As wide as the lists below it.
    title: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: 2 * MAX_CARD_WIDTH,
      padding: vs(20),
      fontFamily: FONTS.bold,
      fontSize: vs(32),
      color: colors.inverse,
    },
    bar: { backgroundColor: colors.background, boxShadow: 'none' },
    label: { fontFamily: FONTS.medium, fontSize: vs(15), textTransform: 'capitalize' },
    indicator: { height: 0 },
  });
