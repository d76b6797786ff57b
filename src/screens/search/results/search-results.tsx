import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { createTopTabs } from '@/components/lists/top-tabs/top-tabs';
import type { HitCounters } from '@/routes/route-params';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { ArtcastsSearch, ArtworksSearch, CatalogsSearch, MembersSearch } from './result-tabs';
import { type CounterKey, ResultsProvider } from './results-context';
import { TabStrip } from './tab-strip';

const Tabs = createTopTabs();

/** Everything that was found for a text, by kind. */
export function SearchResults() {
  const { searchQuery = '', ...found } = useParams('SearchResult');
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const [styles, accentColor] = useStyles(createStyles);
  const [counters, setCounters] = useState<HitCounters>(found);
  const setCounter = useCallback(
    (key: CounterKey, counter: string) => setCounters((current) => ({ ...current, [key]: counter })),
    [],
  );
  const texts = translate('screens').search;

  return (
    <View style={[styles.screen, { paddingTop: top || 10 }]}>
      <View style={styles.bar}>
        <ScreenTitle style={styles.title}>{texts.searchResultTitle}</ScreenTitle>
        <PressableOpacity
          aria-label={translate('buttons').back}
          hitSlop={10}
          onPress={() => navigation.goBack()}
          style={styles.back}
        >
          <Icon name="chevron-left" size={26} color={accentColor} />
        </PressableOpacity>
      </View>
      <Text style={styles.query} numberOfLines={2}>{`${texts.searchResults} "${searchQuery}"`}</Text>
      <ResultsProvider value={{ searchQuery, setCounter }}>
        <Tabs.Navigator
          // A swipe could lead to an empty tab, which can't be chosen.
          screenOptions={{ lazy: true, swipeEnabled: false }}
          tabBar={(props) => (
            <TabStrip
              {...props}
              counters={{
                ArtworksSearch: counters.artworksCounter,
                ArtcastsSearch: counters.artcastsCounter,
                CatalogsSearch: counters.catalogsCounter,
                MembersSearch: counters.membersCounter,
              }}
            />
          )}
        >
          <Tabs.Screen name="ArtworksSearch" component={ArtworksSearch} options={{ title: texts.artworks }} />
          <Tabs.Screen name="ArtcastsSearch" component={ArtcastsSearch} options={{ title: texts.artcasts }} />
          <Tabs.Screen name="CatalogsSearch" component={CatalogsSearch} options={{ title: texts.catalogs }} />
          <Tabs.Screen name="MembersSearch" component={MembersSearch} options={{ title: texts.members }} />
        </Tabs.Navigator>
      </ResultsProvider>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    bar: { height: 50, alignItems: 'center', justifyContent: 'center' },
    title: { fontFamily: FONTS.medium, fontSize: 18, color: colors.title },
    back: { position: 'absolute', left: 10, height: 50, justifyContent: 'center' },
    query: {
      marginVertical: vs(10),
      paddingHorizontal: 20,
      fontFamily: FONTS.bookItalic,
      fontSize: 22,
      textAlign: 'center',
      color: colors.text,
    },
  });
