import { lazyDialog } from '@/components/sheets/lazy-dialog';
import type { Artwork } from '@/models/artwork';

export interface AWsAddToPlaylistModalProps {
  isOpen: boolean;
  onClose: () => void;
  /** Closes the dialog below as well. */
  onAllModalClose?: () => void;
  artworks: Artwork[];
  /** Asked at the moment of adding, in place of `artworks`: the works in the order in which they were chosen. */
  getSelectedArtworksByOrder?: () => Artwork[];
}

/** Puts works into one of the person's playlists, or into a new one. */
export const AWsAddToPlaylistModal = lazyDialog<AWsAddToPlaylistModalProps>(
  async () => (await import('./playlist-sheet')).PlaylistSheet,
);
