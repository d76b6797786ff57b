/*
 * Lays out the market screen: a fixed-height header above two tabs, one for artworks and one for
 * catalogues. Mounting it also fetches the notes about the lists and puts them into the store, so
 * the tabs get them from there and not through props. The tabs render without waiting for that
 * answer.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { getCollectToltips } from '@/api/browsing';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { TabsUnderHeader } from '@/components/lists/top-tabs/tabs-under-header';
import { createTopTabs } from '@/components/lists/top-tabs/top-tabs';
import { useTabBar } from '@/components/lists/top-tabs/use-tab-bar';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { store } from '@/store/store';
import { setCollectTooltips } from '@/store/tooltips';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { CollectArtworks } from './collect-artworks';
import { CollectCatalogs } from './collect-catalogs';

const Tabs = createTopTabs();
/**
 * Shared by the tab container, the header row and the back button, which have to agree on it.
 */
const HEADER_HEIGHT = 40;
/**
 * The lower bound for a tab, which takes over on windows narrower than 372, four times this width.
 */
const MIN_TAB_WIDTH = 93;

/**
 * An empty answer leaves the store as it is, so notes that are already there stay.
 */
async function loadNotes() {
  const notes = await getCollectToltips();
  if (notes) store.dispatch(setCollectTooltips(notes));
}

/** The market: works and catalogues to buy and to borrow. */
export function Collect() {
  const { width } = useDebouncedWindowDimensions();
  // A quarter of the window, but not below the minimum: a width of 400 gives 100, while 360 would
  // give 90 and so gets 93.
  const tabBar = useTabBar(Math.max(MIN_TAB_WIDTH, width / 4));
  const { artworks, catalogs } = translate('collectTabs');
  // The void matters: an effect may return only a cleanup function, and loadNotes returns a
  // promise. The empty list makes it load once per mount.
  useEffect(() => void loadNotes(), []);

  return (
    <TabsUnderHeader header={<CollectHeader />} headerHeight={HEADER_HEIGHT}>
      <Tabs.Navigator screenOptions={tabBar}>
        <Tabs.Screen name="CollectArtworks" component={CollectArtworks} options={{ title: artworks }} />
        <Tabs.Screen name="CollectCatalogs" component={CollectCatalogs} options={{ title: catalogs }} />
      </Tabs.Navigator>
    </TabsUnderHeader>
  );
}

/**
 * The back button is positioned absolutely over the row, so it takes no space from the title,
 * which stays centred on the full width.
 */
function CollectHeader() {
  const [styles, accentColor] = useStyles(createStyles);
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <ScreenTitle style={styles.title}>{translate('headers').collectHeader}</ScreenTitle>
      <PressableOpacity onPress={() => navigation.goBack()} style={styles.back}>
        <Icon name="chevron-left" size={24} color={accentColor} />
        <Text style={styles.backText}>{translate('buttons').search}</Text>
      </PressableOpacity>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { height: HEADER_HEIGHT, justifyContent: 'center', backgroundColor: colors.background },
    title: { textAlign: 'center', fontFamily: FONTS.medium, fontSize: 18, color: colors.title },
    back: {
      position: 'absolute',
      left: 8,
      flexDirection: 'row',
      alignItems: 'center',
      width: 90,
      height: HEADER_HEIGHT,
    },
    backText: { fontFamily: FONTS.medium, fontSize: 15, color: colors.accentColor },
  });
