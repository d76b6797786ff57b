/*
 * Lays out a player's playlist as one long list whose rows are channel headers, strips of works,
 * set headings or rows of cards. PlayerQueue keeps no state: rows, card width and callbacks come
 * in as props, and Row picks the component by the row's type. A press on a channel header goes
 * back up through toggleExpanded with the channel's id, so a channel opens or closes only when new
 * rows arrive. The works in a cards row are put side by side without wrapping, so rows must be cut
 * to the column count that belongs to cardWidth.
 */
import type { FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { LongList } from '@/components/lists/long-list';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { isChannelChecked } from '@/models/player-playlist';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import {
  getParamsForColumns,
  MAX_REMOTE_CARD_WIDTH,
  SCREEN_PADDING_BOTTOM_WITH_PLAYER,
} from '@/theme/metrics';

import { SilentCover } from '../../remote-controls/silent-cover';
import { ChannelHeader } from './channel-header';
import type { PlaylistRow } from './playlist-rows';
import { SetHeader } from './set-header';
import { WorkCard } from './work-card';
import { WorksStrip } from './works-strip';

/**
 * Used twice, and both uses must agree: useCardColumns reserves 2 * 10 = 20 of the window's width,
 * and the cards row pads each side by 10. Changing only one would make a full row too wide or
 * leave a gap.
 */
const SIDE_PADDING = 10;

/** Two columns on phones, more on wider windows. */
export function useCardColumns() {
  const { width } = useDebouncedWindowDimensions();
  const paddings = 2 * SIDE_PADDING;
  const { numberOfColumns, columnWidth } = getParamsForColumns(width, MAX_REMOTE_CARD_WIDTH, paddings, 0, 2);
  return { columns: numberOfColumns, cardWidth: columnWidth };
}

interface QueueProps {
  rows: PlaylistRow[];
  cardWidth: number;
  toggleExpanded: (channelId: number) => void;
  header: ReactElement;
  /** Shown if there are no rows. */
  empty: ReactElement;
  isRefreshing: boolean;
  onRefresh: () => void;
  /**
   * Gets the vertical offset alone, not the scroll event.
   */
  onScroll: (offset: number) => void;
  listRef: Ref<FlashListRef<PlaylistRow>>;
}

/** The list of an older player, channel by channel. */
export function PlayerQueue({
  rows,
  cardWidth,
  toggleExpanded,
  header,
  empty,
  isRefreshing,
  onRefresh,
  onScroll,
  listRef,
}: QueueProps) {
  // The item type lets a row's view be reused for rows of the same kind, so a strip isn't rebuilt
  // as a row of cards.
  return (
    <LongList
      ref={listRef}
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={({ type }) => type}
      renderItem={({ item }) => (
        // Rows are recycled: the key gives each its own menus and scroll position.
        <Row key={item.key} row={item} cardWidth={cardWidth} toggleExpanded={toggleExpanded} />
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom: SCREEN_PADDING_BOTTOM_WITH_PLAYER }}
    />
  );
}

/**
 * Headers return early and so get neither the fading background nor the SilentCover that lies over
 * the other rows.
 */
function Row({
  row,
  cardWidth,
  toggleExpanded,
}: Pick<QueueProps, 'cardWidth' | 'toggleExpanded'> & { row: PlaylistRow }) {
  const [styles] = useStyles(createStyles);
  const { channel } = row;
  if (row.type === 'header') {
    return (
      <ChannelHeader
        channel={channel}
        isExpanded={row.isExpanded}
        toggleExpanded={() => toggleExpanded(channel.id)}
      />
    );
  }
  // Not each row has a set, hence the two tests before its works are checked. The set's heading
  // and its card rows come to the same result, so they change colour together.
  const isHiddenSet = 'set' in row && row.set && !isChannelChecked(row.set.artworks);
  return (
    <Animated.View style={[fading.background, isHiddenSet ? styles.hidden : styles.shown]}>
      {row.type === 'strip' && <WorksStrip works={row.works} parentID={channel.original_id} />}
      {row.type === 'set' && <SetHeader set={row.set} />}
      {row.type === 'cards' && (
        <View style={styles.cards}>
          {row.works.map(({ work, setID }, place) => (
            <WorkCard
              // Another work can come to this place while the code of a locked player is asked for.
              key={`${place} ${setID} ${work.original_id}`}
              work={work}
              parentID={channel.original_id}
              setID={setID}
              width={cardWidth}
            />
          ))}
        </View>
      )}
      <SilentCover />
    </Animated.View>
  );
}

/**
 * In the dark theme both backgrounds are equal; there only the cards and their veils show that a
 * set is hidden.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    cards: { flexDirection: 'row', paddingHorizontal: SIDE_PADDING },
    shown: { backgroundColor: colors.background },
    hidden: { backgroundColor: isDarkTheme ? colors.background : colors.uncheckedChannelBackground },
  });

const fading = css.create({
  background: { transitionProperty: 'backgroundColor', transitionDuration: '350ms' },
});
