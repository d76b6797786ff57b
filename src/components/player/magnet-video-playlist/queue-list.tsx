import { type ReactElement, type ReactNode, type Ref, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import type { ReorderableListReorderEvent } from 'react-native-reorderable-list';

import { DragList } from '@/components/basics/drag-list';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { keyOfEntry } from '@/models/playing-item';
import type { Queue, QueueEntry } from '@/models/queue';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';
import { MAX_VIDEO_PLAYLIST_WIDTH } from '@/theme/metrics';

import { ArtworkItem } from './artwork-item';
import { MagnetVideoArtworksArrayActions } from './magnet-video-artworks-array-actions';
import { type MenuPlace, QueueMenu } from './queue-menu';
import {
  type ArtworkRow,
  entryOf,
  isArtworkRow,
  isPlaying,
  layOutRows,
  type QueueRow,
  toQueueRows,
} from './queue-rows';
import { reorderQueue } from './reorder-queue';
import { clockOf, isLocked, isRemovable, type QueueSchedule } from './schedule';
import { SectionHeader, sectionName } from './section-header';
import { useQueueRemoval } from './use-queue-removal';
import { useQueueSelection } from './use-queue-selection';

export interface QueueListProps {
  queue: Queue;
  /** What plays now. */
  current: QueueEntry | null;
  onPlay: (entry: QueueEntry) => void;
  /** Called after the person has confirmed. */
  onRemove: (entries: QueueEntry[]) => void;
  /** `original` is the queue that was edited: the store may have a newer one. */
  onReorder: (queue: Queue, original: Queue) => void;
  /** Adds "clear queue" to the menus. */
  onClearQueue?: () => void;
  /** The queue of a TV app. */
  isTV?: boolean;
  schedule?: QueueSchedule;
  /** Disables selecting and moving. */
  isSimple?: boolean;
  /** Rendered above the list, doesn't scroll; `openMenu` opens the current work's menu. */
  renderTop?: (openMenu: () => void) => ReactNode;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  empty?: ReactElement | null;
  /** Floats over the list's end while nothing is selected. */
  floating?: ReactElement | null;
  isRefreshing?: boolean;
  onRefresh?: () => void;
  listRef?: Ref<FlatList<QueueRow>>;
}

/** A play queue whose works can be played, selected, moved and removed. The caller stores the changes. */
export function QueueList({
  queue,
  current,
  onPlay,
  onRemove,
  onReorder,
  onClearQueue,
  isTV = false,
  schedule,
  isSimple = false,
  renderTop,
  header,
  footer,
  empty,
  floating,
  isRefreshing = false,
  onRefresh,
  listRef,
}: QueueListProps) {
  const rows = toQueueRows(queue);
  const [headerHeight, setHeaderHeight] = useState(0);
  const places = layOutRows(rows, headerHeight);
  const [menu, setMenu] = useState<{ key: string; place: MenuPlace; isOpen: boolean } | null>(null);
  const menuRow = menu && rows.find(({ key }) => key === menu.key);

  const selection = useQueueSelection(rows);
  if (isSimple && selection.keys.size) selection.clear();
  const removal = useQueueRemoval(current, (entries) => {
    selection.clear();
    onRemove(entries);
  });
  const plays = (row: ArtworkRow) => isPlaying(row, current);

  const reorder = ({ from, to }: ReorderableListReorderEvent) => {
    const isRefused = Boolean(schedule?.channels.length);
    const next = isRefused ? undefined : reorderQueue(rows, from, to, { isTV });
    if (isRefused) showShortToast(translate('alerts').cannotMoveArtwork);
    if (!next) return;
    selection.follow(rows[from].key, keyOfEntry(next.moved));
    onReorder(next.queue, queue);
  };

  const openMenu = (key: string, place: MenuPlace = 'row') => setMenu({ key, place, isOpen: true });
  const openArtworkMenu = (entry: QueueEntry) => openMenu(keyOfEntry(entry));

  const openPlayingMenu = () => {
    const playing = rows.find((row) => isArtworkRow(row) && plays(row));
    if (playing) openMenu(playing.key, 'top');
  };

  const renderRow = ({ item: row }: { item: QueueRow }) =>
    isArtworkRow(row) ? (
      <ArtworkItem
        artwork={row.artwork}
        channelID={row.channel?.id ?? null}
        isCurrent={plays(row)}
        isChecked={selection.keys.has(row.key)}
        isLeaving={removal.leaving.has(row.key)}
        isSimple={isSimple}
        isLocked={isLocked(schedule, row.channel)}
        clock={clockOf(schedule, row.channel)}
        onPress={onPlay}
        onCheck={selection.toggle}
        onMenu={openArtworkMenu}
      />
    ) : (
      <SectionHeader row={row} isLocked={isLocked(schedule, row.channel)} onMenu={() => openMenu(row.key)} />
    );

  return (
    <View style={styles.fill}>
      {renderTop?.(openPlayingMenu)}
      <View style={styles.fill}>
        <DragList
          ref={listRef}
          data={rows}
          keyExtractor={({ key }) => key}
          renderItem={renderRow}
          headingOf={(row) => (isArtworkRow(row) ? undefined : sectionName(row))}
          getItemLayout={(_, index) => places[index]}
          windowSize={11}
          initialNumToRender={12}
          onReorder={reorder}
          ListHeaderComponent={
            header && (
              <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>{header}</View>
            )
          }
          ListFooterComponent={footer}
          ListEmptyComponent={empty}
          refreshControl={onRefresh && <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.column}
          style={styles.fill}
        />
        {!selection.keys.size && floating}
      </View>
      <MagnetVideoArtworksArrayActions
        selected={selection.selected}
        isPlaying={plays}
        onRemove={
          selection.selected.every(({ channel }) => isRemovable(schedule, channel))
            ? (removable) => removal.ask(removable.map(entryOf), true)
            : undefined
        }
        onMenu={({ key }) => openMenu(key, 'ticked')}
        onClear={selection.clear}
      />
      {menuRow && (
        <QueueMenu
          key={menuRow.key}
          row={menuRow}
          place={menu.place}
          isOpen={menu.isOpen}
          onClose={() => setMenu({ ...menu, isOpen: false })}
          isTV={isTV}
          selection={selection}
          isSimple={isSimple}
          onRemove={
            isRemovable(schedule, menuRow.channel) && !(isArtworkRow(menuRow) && plays(menuRow))
              ? removal.ask
              : undefined
          }
          onClearQueue={onClearQueue}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { alignSelf: 'center', width: '100%', maxWidth: MAX_VIDEO_PLAYLIST_WIDTH },
});
