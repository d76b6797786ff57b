import { useEffect, useEffectEvent } from 'react';

import { AWPopup } from '@/components/menus/artwork-popup/artwork-popup';
import { ChPopup } from '@/components/menus/channel-popup/channel-popup';
import type { QueueEntry } from '@/models/queue';
import { useAppSelector } from '@/store/hooks';

import { entryOf, isArtworkRow, type QueueRow } from './queue-rows';
import { sectionName } from './section-header';
import type { QueueSelection } from './use-queue-selection';

/** Opened from the row, from the current work's title above the list, or from the bar for one selected work. */
export type MenuPlace = 'row' | 'top' | 'ticked';

interface QueueMenuProps {
  row: QueueRow;
  place: MenuPlace;
  isOpen: boolean;
  onClose: () => void;
  isTV: boolean;
  isSimple: boolean;
  selection: QueueSelection;
  /** Absent when it can't be removed. */
  onRemove?: (entries: QueueEntry[], isSeveral?: boolean) => void;
  onClearQueue?: () => void;
}

/** Menu of one work of a queue, or of one section. */
export function QueueMenu({
  row,
  place,
  isOpen,
  onClose,
  isTV,
  isSimple,
  selection,
  onRemove,
  onClearQueue,
}: QueueMenuProps) {
  const { channel } = row;
  const isPlayerOpen = useAppSelector(({ videoPlayer }) => !videoPlayer.collapsed);
  const closeNow = useEffectEvent(() => {
    if (isOpen && !isTV) onClose();
  });
  useEffect(() => {
    // A notification or a link can open a page, which collapses the player; an open menu would cover that page.
    if (!isPlayerOpen) closeNow();
  }, [isPlayerOpen]);
  const common = {
    isOpen,
    onClose,
    player: true,
    toggleSectionArtworks: () => selection.addSection(channel?.id),
    toggleListArtworks: selection.addAll,
    clearAllPlayerQueue: onClearQueue,
    isSimpleQueueMode: isSimple,
  };
  if (isArtworkRow(row)) {
    return (
      <AWPopup
        {...common}
        awInfo={row.artwork}
        chInfo={channel ?? undefined}
        aaTVPlayer={isTV}
        toggleSectionArtworks={place === 'top' && !channel ? undefined : common.toggleSectionArtworks}
        // The bar for selected works has its own remove button.
        removeArtworkFromQueue={place === 'row' && onRemove ? () => onRemove([entryOf(row)]) : undefined}
      />
    );
  }
  return (
    <ChPopup
      {...common}
      data={channel ?? { name: sectionName(row), artworks: row.artworks }}
      isCustomQueue={!channel}
      isAATV={isTV}
      removeArtworkFromQueue={
        onRemove &&
        ((_artworkId, _channelId, artworks = []) =>
          onRemove(
            artworks.map(({ id }) => ({ id, channelID: channel?.id })),
            true,
          ))
      }
    />
  );
}
