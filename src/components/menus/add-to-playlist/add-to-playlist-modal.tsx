import { lazyDialog } from '@/components/sheets/lazy-dialog';

import type { AWsAddToPlaylistModalProps } from './props';

/** Adds works to one of the person's playlists, or to a new one. */
export const AWsAddToPlaylistModal = lazyDialog<AWsAddToPlaylistModalProps>(
  async () => (await import('./playlist-sheet')).PlaylistSheet,
);
