import { useEffect, useEffectEvent } from 'react';

import { AWPopup } from '@/components/menus/artwork-popup/artwork-popup';
import { ChPopup } from '@/components/menus/channel-popup/channel-popup';
import { useAppSelector } from '@/store/hooks';
import type { QueueEntry } from '@/store/video-player';

import { entryOf, isArtworkRow, type QueueRow } from './queue-rows';
import { sectionName } from './section-header';
import type { QueueSelection } from './use-queue-selection';

/** Where it was opened: on the row, above the list for what plays, or for the one ticked work. */
export type MenuPlace = 'row' | 'top' | 'ticked';

interface QueueMenuProps {
  row: QueueRow;
  place: MenuPlace;
  isOpen: boolean;
  onClose: () => void;
  isTV: boolean;
  isSimple: boolean;
  selection: QueueSelection;
  /** Absent for what has to stay. */
  onRemove?: (entries: QueueEntry[], isSeveral?: boolean) => void;
  onClearQueue?: () => void;
}

/** What can be done with one work of a queue, or with one of its sections. */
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
    // A page that a notice or a link opens closes the player, and would stay hidden below its menu.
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
        // Beside the menu for ticked works stands a button that removes them.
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
