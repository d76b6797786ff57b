import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import type { FilterChip } from '@/models/my-area-filters';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { applyChip, isSorting } from './apply-chip';
import type { OwnContent } from './contents';
import { SearchHeader } from './search-header';
import { countEntries } from './search-index';
import type { useOwnContent } from './use-own-content';

interface SearchScreenProps extends ComponentProps<typeof SearchHeader> {
  content: OwnContent;
  state: ReturnType<typeof useOwnContent>;
  /** Narrows or sorts what is found. */
  chip?: FilterChip | null;
  /** Above the results. */
  heading: string;
  waitingText: string;
}

/** Searches one of the user's own lists, which is loaded as a whole. */
export function SearchScreen({
  content,
  state,
  chip = null,
  heading,
  waitingText,
  ...header
}: SearchScreenProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const userId = useAppSelector(({ userData }) => userData.id);
  const { query } = header;
  const { isLoading, loaded, retry } = state;

  const renderResults = () => {
    if (isLoading) {
      return (
        <View style={styles.waiting}>
          <Text style={[styles.waitingText, { color: accentColor }]}>{waitingText}</Text>
          <Loader type="inline" />
        </View>
      );
    }
    if (!loaded) return <ScreenLoadFailure isPartOfScreen onRetry={retry} />;

    const shown = applyChip(loaded.search(query), { chip, sets: loaded.sets, userId });
    const { found, of } = translate('subtitles');
    const total = `${countEntries(loaded.items)} ${content.noun}`;
    const isNarrowed = query !== '' || (chip !== null && !isSorting(chip));
    return (
      <content.Results
        // Remounts for another kind of list, which has other cards.
        key={content.context}
        items={shown}
        context={content.context}
        choice={`${query}/${chip?.key ?? ''}`}
        header={
          <View style={styles.lines}>
            <Text role="heading" style={styles.heading}>
              {heading}
            </Text>
            <Text role="status" style={styles.count}>
              {isNarrowed ? `${found} ${countEntries(shown)} ${of} ${total}` : total}
            </Text>
          </View>
        }
      />
    );
  };

  return (
    <View style={styles.screen}>
      <SearchHeader {...header} />
      {renderResults()}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    waiting: { alignItems: 'center', marginTop: '30%', paddingHorizontal: 40 },
    waitingText: { fontFamily: FONTS.medium, fontSize: vs(18), textAlign: 'center' },
    lines: { gap: 4, paddingHorizontal: 10, paddingBottom: 16 },
    heading: { fontFamily: FONTS.bold, fontSize: vs(24), color: colors.title },
    count: { fontFamily: FONTS.book, fontSize: vs(16), color: colors.subtitle },
  });
