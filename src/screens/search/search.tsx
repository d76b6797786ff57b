import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { TabsUnderHeader } from '@/components/lists/top-tabs/tabs-under-header';
import { createTopTabs } from '@/components/lists/top-tabs/top-tabs';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { isAdmin, isCurator } from '@/models/roles';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, isIOS, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { Overview } from './overview/overview';
import { HEADER_HEIGHT, SearchHeader } from './search-header';
import { ArtcastsTab, CatalogsTab } from './tabs/channels-tab';
import { ArtworksTab } from './tabs/artworks-tab';
import { MembersTab } from './tabs/members-tab';

const Tabs = createTopTabs();

export function Search() {
  const { width } = useDebouncedWindowDimensions();
  const [styles, accentColor, colors] = useStyles(createStyles);
  const isStaff = useAppSelector(({ userData }) => isAdmin(userData.role_id) || isCurator(userData.role_id));
  const texts = translate('searchTabs');
  const narrowTabs = isIOS ? 4.5 : hs(4.25);
  // Nothing would hint at a tab beyond the edge of a wide window.
  const tabWidth = width / (width > MAX_SCREEN_WIDTH ? (isStaff ? 6 : 5) : narrowTabs);

  return (
    <TabsUnderHeader header={<SearchHeader />} headerHeight={HEADER_HEIGHT}>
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
    </TabsUnderHeader>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    bar: {
      height: 44,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.separator,
      backgroundColor: colors.background,
      boxShadow: 'none',
    },
    tab: { minHeight: 44, padding: 0 },
    label: { margin: 0, fontFamily: FONTS.medium, fontSize: 15, textTransform: 'none' },
    indicator: { height: vs(2), backgroundColor: colors.accentColor },
  });
