import { lazyDialog } from '@/components/sheets/lazy-dialog';

import type { AWsAddToPlaylistModalProps } from './props';

/** Puts works into one of the person's playlists, or into a new one. */
export const AWsAddToPlaylistModal = lazyDialog<AWsAddToPlaylistModalProps>(
  async () => (await import('./playlist-sheet')).PlaylistSheet,
);
