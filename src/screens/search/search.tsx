import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HEADER_HEIGHT as CHIPS_HEIGHT } from '@/components/theme-filters/theme-with-orientation-filters';
import { createTopTabs } from '@/components/top-tabs/top-tabs';
import { useCollapsibleHeader } from '@/hooks/use-collapsible-header';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { isAdmin, isCurator } from '@/models/roles';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, isIOS, vs } from '@/theme/metrics';

import { Overview } from './overview/overview';
import { HEADER_HEIGHT, SearchHeader } from './search-header';
import { SearchScrollProvider } from './search-scroll';
import { ArtcastsTab, CatalogsTab } from './tabs/channels-tab';
import { ArtworksTab } from './tabs/artworks-tab';
import { MembersTab } from './tabs/members-tab';

const Tabs = createTopTabs();

export function Search() {
  const { top } = useSafeAreaInsets();
  const { width } = useDebouncedWindowDimensions();
  const [styles, accentColor, colors] = useStyles(createStyles);
  const isStaff = useAppSelector(({ userData }) => isAdmin(userData.role_id) || isCurator(userData.role_id));
  const { scrollHandler, animatedHeaderStyles, animatedContentStyle, roomBelow, ...chips } =
    useCollapsibleHeader(HEADER_HEIGHT, CHIPS_HEIGHT);
  const texts = translate('searchTabs');
  const tabWidth = width / (isIOS ? 4.5 : hs(4.25));

  return (
    <View style={[styles.screen, { paddingTop: top || 10 }]}>
      <Animated.View style={[styles.content, animatedContentStyle]}>
        <SearchScrollProvider
          value={{
            scrollHandler,
            roomBelow,
            animatedHeaderStyles: chips.animatedSubHeaderStyles,
            animatedContentStyle: chips.animatedSubContentStyle,
          }}
        >
          <Tabs.Navigator
            screenOptions={{
              lazy: true,
              tabBarScrollEnabled: true,
              tabBarItemStyle: [styles.tab, { width: tabWidth }],
              tabBarLabelStyle: styles.label,
              tabBarActiveTintColor: accentColor,
              tabBarInactiveTintColor: colors.text,
              tabBarIndicatorStyle: styles.indicator,
              tabBarStyle: styles.bar,
            }}
          >
            <Tabs.Screen name="SearchOverview" component={Overview} options={{ title: texts.overview }} />
            <Tabs.Screen name="SearchArtworks" component={ArtworksTab} options={{ title: texts.artworks }} />
            <Tabs.Screen name="SearchArtcasts" component={ArtcastsTab} options={{ title: texts.artcasts }} />
            <Tabs.Screen name="SearchCatalogs" component={CatalogsTab} options={{ title: texts.catalogs }} />
            {isStaff && (
              <Tabs.Screen name="SearchArtists" component={MembersTab} options={{ title: texts.artists }} />
            )}
            <Tabs.Screen name="SearchMembers" component={MembersTab} options={{ title: texts.members }} />
          </Tabs.Navigator>
        </SearchScrollProvider>
      </Animated.View>
      <Animated.View style={[styles.header, { top: top || 10 }, animatedHeaderStyles]}>
        <SearchHeader />
      </Animated.View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { flex: 1 },
    header: { position: 'absolute', left: 0, right: 0 },
    bar: {
      height: 44,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.separator,
      backgroundColor: colors.background,
      boxShadow: 'none',
    },
    tab: { minHeight: 44, padding: 0 },
    label: { margin: 0, fontFamily: 'CentraNo2-Medium', fontSize: 15, textTransform: 'none' },
    indicator: { height: vs(2), backgroundColor: colors.accentColor },
  });
