import { useState } from 'react';

import { AWPopup } from '@/components/menus/artwork-popup/artwork-popup';
import type { AaTvPlayerState } from '@/store/aa-tv-player';
import { store } from '@/store/store';

type Playing = Pick<AaTvPlayerState, 'currentArtwork' | 'currentChannel'>;

/** Menu of what the TV plays. Stays open, for the same work, when the TV moves on or goes offline. */
export function usePlayingMenu() {
  const [isOpen, setIsOpen] = useState(false);
  const [{ currentArtwork, currentChannel }, setOpened] = useState<Partial<Playing>>({});
  const openMenu = () => {
    setOpened(store.getState().aaTVPlayer);
    setIsOpen(true);
  };
  const menu = currentArtwork && (
    <AWPopup
      isOpen={isOpen}
      onClose={() => setIsOpen(false)}
      awInfo={currentArtwork}
      chInfo={currentChannel ?? undefined}
      aaTVPlayer
    />
  );
  return { openMenu, menu };
}
