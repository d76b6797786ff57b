/*
 * Shows the moods and moments from the store as a grid under a large title. The window's width
 * determines the number of columns and the card width, and the column count also goes to the hook
 * that supplies the list's ref. The page requests no data itself, so it relies on the store having
 * been filled elsewhere.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { MoodsMomentsCard } from '@/components/cards/moods-moments-card';
import { Header } from '@/components/headers/header/header';
import { LongList } from '@/components/lists/long-list';
import { useKeptPlace } from '@/components/lists/use-kept-place';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { keepFocusAbove } from '@/platform/focus';
import { useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import {
  getParamsForColumns,
  MAX_MOODS_MOMENT_CARD_WIDTH,
  SCREEN_PADDING_BOTTOM_WITH_PLAYER,
} from '@/theme/metrics';

/** All moods and moments, which the carousel that opens this page has loaded. */
export function MoodsAndMoments() {
  // Both parameters are optional: without a title the heading is blank, and without an origin the
  // header's back label is the generic one.
  const { title = '', from = translate('buttons').back } = useParams('MoodsAndMoments');
  const navigation = useNavigation();
  const { width } = useDebouncedWindowDimensions();
  const [styles] = useStyles(createStyles);
  const moodsMoments = useAppSelector(({ artMetadata }) => artMetadata.moodsMoments);
  // Both values come from one call, so the cards and the list's columns are computed from the same
  // width. Debouncing keeps the grid from being rebuilt at each step of a resize.
  const { numberOfColumns, columnWidth } = getParamsForColumns(width, MAX_MOODS_MOMENT_CARD_WIDTH);

  const list = useKeptPlace<(typeof moodsMoments)[number]>(numberOfColumns);

  // The loader stands in for an empty list, so it stays until the store holds at least one item.
  return (
    <View style={styles.screen}>
      <Header back={from} onBackPress={() => navigation.goBack()} />
      <LongList
        ref={list}
        data={moodsMoments}
        numColumns={numberOfColumns}
        keyExtractor={({ id }) => `moods-moments-${id}`}
        renderItem={({ item }) => (
          <View key={item.id} style={styles.cell}>
            <MoodsMomentsCard
              data={item}
              cardWidth={columnWidth}
              origin={ANALYTICS_ORIGINS.MOODS_AND_MOMENTS_VIEW_ALL}
            />
          </View>
        )}
        ListHeaderComponent={<ScreenTitle style={styles.title}>{title}</ScreenTitle>}
        ListEmptyComponent={<Loader />}
        overrideProps={{ style: keepFocusAbove(SCREEN_PADDING_BOTTOM_WITH_PLAYER) }}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

/**
 * The list's padding of 10 and the cell's margin of 10 put cards 20 from the edge, and
 * neighbouring cells are 20 apart. The title's own margin of 10 lines it up with the first card.
 * The bottom padding is the same constant that is passed to keepFocusAbove.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    title: { margin: 10, fontFamily: FONTS.bold, fontSize: 40, color: colors.title },
    cell: { marginHorizontal: 10, marginBottom: 20 },
    content: { paddingHorizontal: 10, paddingBottom: SCREEN_PADDING_BOTTOM_WITH_PLAYER },
  });
