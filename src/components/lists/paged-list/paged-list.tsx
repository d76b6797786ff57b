import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type useAnimatedScrollHandler } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { LongList } from '@/components/lists/long-list';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useKeptPlace } from '@/components/lists/use-kept-place';
import type { Viewability } from '@/hooks/use-playing-card';
import { useDidUpdate } from '@/hooks/use-did-update';
import { keepFocusAbove } from '@/platform/focus';
import { KEYBOARD_DISMISS_MODE } from '@/platform/keyboard';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { DEFAULT_PADDINGS_WIDTH, SCREEN_PADDING_BOTTOM_WITH_PLAYER, vs } from '@/theme/metrics';

import type { PagedItems } from './use-paged-items';

// The animated list passes scroll events to the header on the UI thread.
const AnimatedLongList = Animated.createAnimatedComponent(LongList) as unknown as typeof LongList;

const SIDE_PADDING = DEFAULT_PADDINGS_WIDTH / 2;
const NOTHING_FOUND = `${translate('alerts').nothingFound}...`;

type ScrollHandler = ReturnType<typeof useAnimatedScrollHandler>;

export interface PagedListProps<Item> {
  paging: PagedItems<Item>;
  renderItem: (item: Item, index: number) => ReactElement;
  getKey: (item: Item, index: number) => string;
  numberOfColumns?: number;
  /** Between columns, and between rows unless `rowGap` is set. */
  gap?: number;
  rowGap?: number;
  /** Left and right of the list. */
  sidePadding?: number;
  /** Closes the gaps between items of different heights. */
  isMasonry?: boolean;
  /** Scrolls with the list. */
  header?: ReactElement;
  /** Shown below the last item once the whole list has loaded. */
  endNote?: ReactElement;
  /** The text for an empty list; null for none. */
  emptyText?: string | null;
  /** Replaces `emptyText`. */
  empty?: ReactElement;
  roomAbove?: number;
  /** Slides a header away; `roomBelow` makes up for the header's height at the list's end. */
  scrollHandler?: ScrollHandler;
  roomBelow?: number;
  /** From `useCurrentItem`, for cards that react to being in view. */
  viewability?: Viewability;
}

/** A list that loads page by page. Loading, failures, an empty list and its end are each shown in their own way. */
export function PagedList<Item>({
  paging,
  renderItem,
  getKey,
  numberOfColumns = 1,
  gap = 20,
  rowGap = gap,
  sidePadding = SIDE_PADDING,
  isMasonry = false,
  header,
  endNote,
  emptyText = NOTHING_FOUND,
  roomAbove = 10,
  empty,
  scrollHandler,
  roomBelow = 0,
  viewability,
}: PagedListProps<Item>) {
  const [styles] = useStyles(createStyles);
  const list = useKeptPlace<Item>(numberOfColumns);
  const { items, filter } = paging;
  useDidUpdate(() => list.current?.scrollToOffset({ offset: 0, animated: true }), [filter]);

  if (!header) {
    if (paging.isLoading) return <Loader />;
    if (paging.hasFailed) return <ScreenLoadFailure isPartOfScreen onRetry={paging.reload} />;
  }

  const renderEmpty = () => {
    if (paging.isLoading) return <Loader containerStyle={styles.waiting} />;
    if (paging.hasFailed) return <ScreenLoadFailure isPartOfScreen onRetry={paging.reload} />;
    return empty ?? (emptyText === null ? null : <Text style={styles.empty}>{emptyText}</Text>);
  };
  const renderFoot = () => {
    if (paging.isLoadingMore) return <Loader type="inline" size={50} containerStyle={styles.more} />;
    if (paging.isPageMissing) {
      return (
        <SubmitButton title={translate('buttons').tryAgain} onPress={paging.loadMore} style={styles.retry} />
      );
    }
    return paging.hasEnded && !paging.isLoading ? endNote : undefined;
  };

  return (
    <AnimatedLongList
      ref={list}
      data={items}
      renderItem={({ item, index }) => (
        // Rows are recycled: without the key, an open menu would become that of another entry.
        <View key={getKey(item, index)} style={{ paddingHorizontal: gap / 2, paddingBottom: rowGap }}>
          {renderItem(item, index)}
        </View>
      )}
      keyExtractor={getKey}
      numColumns={numberOfColumns}
      masonry={isMasonry}
      {...viewability}
      // After a failed page, the button retries: scrolling would send a request at each event.
      onEndReached={paging.isPageMissing ? undefined : paging.loadMore}
      refreshControl={
        paging.refresh && <PullToRefresh refreshing={paging.isRefreshing} onRefresh={paging.refresh} />
      }
      ListHeaderComponent={header}
      ListEmptyComponent={renderEmpty()}
      ListFooterComponent={renderFoot()}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={KEYBOARD_DISMISS_MODE}
      overrideProps={{ style: keepFocusAbove(SCREEN_PADDING_BOTTOM_WITH_PLAYER + roomBelow) }}
      contentContainerStyle={{
        paddingTop: roomAbove,
        paddingHorizontal: sidePadding - gap / 2,
        paddingBottom: SCREEN_PADDING_BOTTOM_WITH_PLAYER + roomBelow,
      }}
    />
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    waiting: { minHeight: 240 },
    empty: {
      marginTop: vs(200),
      fontFamily: FONTS.medium,
      fontSize: vs(24),
      textAlign: 'center',
      color: colors.title,
    },
    more: { height: 60 },
    retry: { alignSelf: 'center', minWidth: 200, marginVertical: 10 },
  });
