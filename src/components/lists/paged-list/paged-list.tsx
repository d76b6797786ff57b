import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type useAnimatedScrollHandler } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useKeptPlace } from '@/components/lists/use-kept-place';
import type { Viewability } from '@/hooks/use-playing-card';
import { useDidUpdate } from '@/hooks/use-did-update';
import { KEYBOARD_DISMISS_MODE } from '@/platform/keyboard';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { DEFAULT_PADDINGS_WIDTH, SCREEN_PADDING_BOTTOM_WITH_PLAYER, vs } from '@/theme/metrics';

import type { PagedItems } from './use-paged-items';

// The animated form hands scroll events to the header without a detour over the script thread.
const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as unknown as typeof FlashList;

type ScrollHandler = ReturnType<typeof useAnimatedScrollHandler>;

export interface PagedListProps<Item> {
  paging: PagedItems<Item>;
  renderItem: (item: Item, index: number) => ReactElement;
  getKey: (item: Item, index: number) => string;
  numberOfColumns?: number;
  /** Between two columns and, unless `rowGap` says otherwise, two rows. */
  gap?: number;
  rowGap?: number;
  /** Beside the outer columns. */
  sidePadding?: number;
  /** Lets items of different heights close up. */
  isMasonry?: boolean;
  /** Scrolls with the list. */
  header?: ReactElement;
  /** Stands below the last item once there is no more to come. */
  endNote?: ReactElement;
  /** What an empty list says; nothing when null. */
  emptyText?: string | null;
  /** Takes the place of that text. */
  empty?: ReactElement;
  roomAbove?: number;
  /** Slides a header away; the room that it takes while it shows lies below the list's end. */
  scrollHandler?: ScrollHandler;
  roomBelow?: number;
  /** Of `useCurrentItem`, for cards that come alive in view. */
  viewability?: Viewability;
}

/** A list that loads page by page: every wait, failure and end of it has its own face. */
export function PagedList<Item>({
  paging,
  renderItem,
  getKey,
  numberOfColumns = 1,
  gap = 20,
  rowGap = gap,
  sidePadding = DEFAULT_PADDINGS_WIDTH / 2,
  isMasonry = false,
  header,
  endNote,
  emptyText = `${translate('alerts').nothingFound}...`,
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
    <AnimatedFlashList
      ref={list}
      data={items}
      renderItem={({ item, index }) => (
        <View style={{ paddingHorizontal: gap / 2, paddingBottom: rowGap }}>{renderItem(item, index)}</View>
      )}
      keyExtractor={getKey}
      numColumns={numberOfColumns}
      masonry={isMasonry}
      // Keeps what is in view in its place where pages are put in above; here they never are.
      maintainVisibleContentPosition={{ disabled: true }}
      {...viewability}
      // A page that did not come is asked for by the button, not by each further move of the finger.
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
