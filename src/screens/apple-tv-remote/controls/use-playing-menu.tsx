import { useState } from 'react';

import { AWPopup } from '@/components/menus/artwork-popup/artwork-popup';
import type { AaTvPlayerState } from '@/store/aa-tv-player';
import { store } from '@/store/store';

type Playing = Pick<AaTvPlayerState, 'currentArtwork' | 'currentChannel'>;

/** The menu of what the TV plays. It stays, and keeps its work, when the TV goes on to another one or goes off. */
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
