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
