import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { searchArtworksByCategoryWithParams } from '@/api/search';
import { FONTS } from '@/assets/fonts/families';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { ArtworkList } from '@/components/cards/artwork-card/artwork-list';
import { Header } from '@/components/headers/header/header';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { ThemeWithOrientationFilters } from '@/components/lists/theme-filters/theme-with-orientation-filters';
import { useFilters } from '@/components/lists/theme-filters/use-filters';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import { vs } from '@/theme/metrics';

import { ResultScreen } from './result-screen';

/** The works of a category such as "Photography". */
export function ResultsByMediaType() {
  const navigation = useNavigation();
  const { colors } = useAppearance();
  const { back } = translate('buttons');
  const { data = {}, additionalTypes, from = back } = useParams('SearchResultByMediaType');
  const { code = '', name = '' } = data;
  // Moving to the open page by name merges the parameters: another category would inherit the additional types.
  const [owner, setOwner] = useState({ code, additionalTypes });
  if (owner.additionalTypes !== additionalTypes) setOwner({ code, additionalTypes });
  const codes = [code, ...((owner.code === code && additionalTypes) || [])];
  const { theme, orientation, choose, key } = useFilters();
  const paging = usePagedItems({
    source: (limit, offset) =>
      searchArtworksByCategoryWithParams(codes, [theme?.id ?? null], false, orientation?.key, limit, offset),
    pageSize: 15,
    filter: `${code}-${key}`,
  });

  return (
    <ResultScreen header={<Header back={from} onBackPress={() => navigation.goBack()} />}>
      <View style={styles.title}>
        <ScreenTitle numberOfLines={1} adjustsFontSizeToFit style={[styles.name, { color: colors.title }]}>
          {name}
        </ScreenTitle>
      </View>
      <ThemeWithOrientationFilters
        withOrientationFilters
        selectedTheme={theme}
        selectedOrientation={orientation}
        onPress={choose}
      />
      <ArtworkList paging={paging} place={{ from: back, origin: ANALYTICS_ORIGINS.MEDIA_TYPES }} />
    </ResultScreen>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 20, paddingBottom: vs(10) },
  name: { fontFamily: FONTS.bold, fontSize: vs(40) },
});
