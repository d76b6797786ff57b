import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useAppSelector } from '@/store/hooks';
import { getRecentSearchKey, type RecentSearch } from '@/store/search';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { type Hit, HIT_PAGES } from '../hits/describe-hit';
import { SearchItem } from '../hits/search-item';

/** Recent searches are stored as the service's own records. */
const toHit = (entry: RecentSearch) => ({ type: entry.itemType, data: entry }) as unknown as Hit;

interface SearchSuggestionsProps {
  onChoose: (keyword: string) => void;
  onOpen: () => void;
}

/** Shown before a search: recently opened hits, and suggested keywords. */
export function SearchSuggestions({ onChoose, onOpen }: SearchSuggestionsProps) {
  const [styles, , colors] = useStyles(createStyles);
  const { recentSearches, searchSuggestions } = useAppSelector(({ search }) => search);
  const texts = translate('screens').search;
  // A newer version of the app may have stored kinds that this one doesn't know.
  const recent = recentSearches.filter(({ itemType }) => Object.hasOwn(HIT_PAGES, itemType));
  return (
    <>
      {recent.length > 0 && (
        <Text role="heading" style={styles.title}>
          {texts.recentSearches}
        </Text>
      )}
      {recent.map((entry) => (
        <SearchItem key={getRecentSearchKey(entry)} hit={toHit(entry)} isRecent withKind onOpen={onOpen} />
      ))}
      <Text role="heading" style={styles.title}>
        {texts.suggestions}
      </Text>
      {searchSuggestions.map((keyword, index) => (
        <PressableOpacity key={`${keyword}-${index}`} onPress={() => onChoose(keyword)} style={styles.row}>
          <Icon name="search" size={20} color={colors.icon} />
          <Text style={styles.keyword}>{keyword}</Text>
        </PressableOpacity>
      ))}
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: {
      paddingHorizontal: 20,
      paddingTop: 20,
      paddingBottom: 10,
      fontFamily: FONTS.bold,
      fontSize: 18,
      color: colors.title,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 12, paddingHorizontal: 20 },
    keyword: { fontFamily: FONTS.medium, fontSize: 16, color: colors.text },
  });
