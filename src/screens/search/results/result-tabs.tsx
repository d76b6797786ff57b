import { StyleSheet, View } from 'react-native';

import { searchArtcasts, searchArtworksByQueryWithParams, searchCatalogs, searchMembers } from '@/api/search';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { ThemeWithOrientationFilters } from '@/components/lists/theme-filters/theme-with-orientation-filters';
import { useFilters } from '@/components/lists/theme-filters/use-filters';

import { HitList } from './hit-list';
import { useResults } from './results-context';

export function ArtworksSearch() {
  const { searchQuery } = useResults();
  const { theme, orientation, choose, key } = useFilters();
  const paging = usePagedItems({
    source: (limit, offset) =>
      searchArtworksByQueryWithParams(searchQuery, theme?.id, orientation?.key, limit, offset),
    pageSize: 15,
    filter: key,
  });
  return (
    <View style={styles.fill}>
      <ThemeWithOrientationFilters
        withOrientationFilters
        selectedTheme={theme}
        selectedOrientation={orientation}
        onPress={choose}
      />
      <HitList paging={paging} toHit={(data) => ({ type: 'artwork', data })} counterKey="artworksCounter" />
    </View>
  );
}

export function ArtcastsSearch() {
  const { searchQuery } = useResults();
  const paging = usePagedItems({
    source: (limit, offset) => searchArtcasts(searchQuery, limit, offset),
    pageSize: 10,
  });
  return (
    <HitList paging={paging} toHit={(data) => ({ type: 'artcast', data })} counterKey="artcastsCounter" />
  );
}

export function CatalogsSearch() {
  const { searchQuery } = useResults();
  const paging = usePagedItems({
    source: (limit, offset) => searchCatalogs(searchQuery, limit, offset),
    pageSize: 15,
  });
  return (
    <HitList paging={paging} toHit={(data) => ({ type: 'catalog', data })} counterKey="catalogsCounter" />
  );
}

export function MembersSearch() {
  const { searchQuery } = useResults();
  const paging = usePagedItems({
    source: (limit, offset) => searchMembers(searchQuery, limit, offset),
    pageSize: 15,
  });
  return <HitList paging={paging} toHit={(data) => ({ type: 'member', data })} counterKey="membersCounter" />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
