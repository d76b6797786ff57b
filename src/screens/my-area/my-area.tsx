/*
 * Puts together the My area screen: a collapsing header over four tabs, each a list of sections.
 * One `useMyArea` result feeds both the loading, which depends on when and why the screen is seen,
 * and the tabs, which get it through a context along with the scroll handler. The screen also owns
 * the visibility of the tab row, the request for verification and the floating upload button.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { UploadAwButton } from '@/components/controls/upload-button';
import { createTopTabs } from '@/components/lists/top-tabs/top-tabs';
import { useCollapsibleHeader } from '@/hooks/use-collapsible-header';
import { useWheneverSeen } from '@/hooks/use-whenever-seen';
import { isPortfolioAvailable } from '@/models/roles';
import { easeLayout } from '@/platform/eased-layout';
import { NavigationService } from '@/routes/navigation-service';
import { type PageNavigation, useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FLOATING_BUTTON_ROOM } from '@/theme/metrics';

import { MyAreaProvider } from './my-area-context';
import { HEADER_HEIGHT, MyAreaHeader } from './my-area-header';
import { SectionList } from './section-list';
import { TabRow } from './tab-row';
import { useMyArea } from './use-my-area';
import { useVerifyMessage, VerifyMessage } from './verify-message';

/**
 * The same names as the `Tabs.Screen` entries below; a tab added or renamed there has to change
 * here too, as the collapsing header gets this list.
 */
const TABS = ['MyAreaAll', 'MyAreaArt', 'MyAreaPlaylists', 'MyAreaDisplays'];
/**
 * Made once, outside the component: a navigator created during rendering would be a new type each
 * time and remount all the tabs.
 */
const Tabs = createTopTabs();
/**
 * The navigator calls this as a plain function; returning an element makes `TabRow` a component of
 * its own, which may use hooks.
 */
const renderTabRow = (props: MaterialTopTabBarProps) => <TabRow {...props} />;

/**
 * Loads when the screen is first shown, and again when another screen requests it or another device changed
 * something.
 */
function useLoadWhenSeen({ load, loadChanged }: ReturnType<typeof useMyArea>) {
  const navigation = useNavigation<PageNavigation<'MyAreaTabs'>>();
  const isFocused = useIsFocused();
  const { from, action } = useParams('MyAreaTabs');
  const isAskedFor = from === 'transfer' || action === 'update';
  // A requested load is left to the effect below, or the same visit would load twice. Otherwise
  // the first sight loads everything and later ones only what changed.
  useWheneverSeen((isAgain) => {
    if (!isAskedFor) void (isAgain ? loadChanged() : load());
  });

  // An effect event sees the latest `navigation` and `load` without being a dependency, so a new
  // `load` function doesn't run the effect again.
  const loadAsAsked = useEffectEvent(() => {
    // Cleared, so that coming back later doesn't reload.
    navigation.setParams({ from: undefined, action: undefined });
    void load();
  });
  // A request that arrives while another screen is in front waits for focus. Clearing the
  // parameters turns `isAskedFor` false, which runs the effect once more without effect and leaves
  // it ready for the next request.
  useEffect(() => {
    if (isFocused && isAskedFor) loadAsAsked();
  }, [isFocused, isAskedFor]);
}

/** Users with art get the floating upload button; others find one in the empty sections. */
const useHasArt = () =>
  useAppSelector(({ contentCounters: { vaultCounter, portfolioCounter }, userData }) =>
    Boolean(
      vaultCounter || (portfolioCounter && isPortfolioAvailable(userData.title, userData.organization_type)),
    ),
  );

export function MyArea() {
  const { top } = useSafeAreaInsets();
  const [styles] = useStyles(createStyles);
  const [areTabsVisible, setAreTabsVisible] = useState(false);
  // Called once and shared: the sections read the failures of the very loads started here, and a
  // second call would have its own state.
  const area = useMyArea();
  const { scrollHandler, animatedHeaderStyles, animatedContentStyle, ...header } = useCollapsibleHeader(
    HEADER_HEIGHT,
    0,
    TABS,
  );
  // A vault count of 0 and a portfolio count of 4 mean art only for a person who can have a
  // portfolio.
  const hasArt = useHasArt();
  // The same condition shows the button and adds the room for it, so the end of a list can scroll
  // clear of it.
  const roomBelow = header.roomBelow + (hasArt ? FLOATING_BUTTON_ROOM : 0);
  const verification = useVerifyMessage();
  useLoadWhenSeen(area);

  const toggleTabsVisibility = () => {
    // With the tab row hidden there would be no way out of another tab.
    NavigationService.navigate('MyAreaAll');
    easeLayout();
    setAreTabsVisible(!areTabsVisible);
  };

  const texts = translate('myAreaTabs');
  // An inset of 0 falls back to a padding of 10, while an inset of 47 is kept. The provider has to
  // enclose the navigator, because the sections throw without their context. With `lazy`, a tab is
  // first rendered when it is opened.
  return (
    <View style={[styles.screen, verification.isVisible && styles.asking, { paddingTop: top || 10 }]}>
      {verification.isVisible && (
        <>
          <VerifyMessage onClosePress={verification.decline} />
          <View style={styles.gap} />
        </>
      )}
      <View style={styles.body}>
        <Animated.View style={[styles.header, animatedHeaderStyles]}>
          <MyAreaHeader areTabsVisible={areTabsVisible} toggleTabsVisibility={toggleTabsVisibility} />
        </Animated.View>
        <Animated.View style={[styles.content, animatedContentStyle]}>
          <MyAreaProvider value={{ ...area, scrollHandler, roomBelow, areTabsVisible }}>
            <Tabs.Navigator
              tabBar={renderTabRow}
              screenOptions={{ lazy: true, swipeEnabled: false, animationEnabled: false }}
            >
              <Tabs.Screen name="MyAreaAll" options={{ title: texts.all }}>
                {() => <SectionList tab="all" />}
              </Tabs.Screen>
              <Tabs.Screen name="MyAreaArt" options={{ title: texts.myArt }}>
                {() => <SectionList tab="art" />}
              </Tabs.Screen>
              <Tabs.Screen name="MyAreaPlaylists" options={{ title: texts.playlists }}>
                {() => <SectionList tab="playlists" />}
              </Tabs.Screen>
              <Tabs.Screen name="MyAreaDisplays" options={{ title: texts.Displays }}>
                {() => <SectionList tab="displays" />}
              </Tabs.Screen>
            </Tabs.Navigator>
          </MyAreaProvider>
        </Animated.View>
        {hasArt && <UploadAwButton />}
      </View>
    </View>
  );
}

/**
 * `asking` follows `screen` in the style array and so overrides its background. `gap` and `body`
 * paint the usual background themselves, which confines the accent colour to the top of the
 * screen.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    // Extends the message's background under the status bar.
    asking: { backgroundColor: colors.accentColor },
    gap: { height: 10, backgroundColor: colors.background },
    body: { flex: 1, backgroundColor: colors.background },
    content: { flex: 1 },
    // Above the content, which it precedes for the tab key and screen readers.
    header: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
  });
