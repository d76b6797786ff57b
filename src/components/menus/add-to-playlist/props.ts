import type { Artwork } from '@/models/artwork';

export interface AWsAddToPlaylistModalProps {
  isOpen: boolean;
  onClose: () => void;
  /** Also closes the dialog below. */
  onAllModalClose?: () => void;
  artworks: Artwork[];
  /** Called on adding, instead of using `artworks`. Returns the works in the order of selection. */
  getSelectedArtworksByOrder?: () => Artwork[];
}
