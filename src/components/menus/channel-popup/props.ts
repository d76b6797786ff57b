import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';

/** The works of a play queue that belong to no channel. */
export interface LooseWorks {
  name: string;
  artworks: Artwork[];
}

/** Given by a play queue for the section that the menu is about. */
interface SectionHandlers {
  toggleSectionArtworks?: () => void;
  toggleListArtworks?: () => void;
  /** One work by its place, or several at once. */
  removeArtworkFromQueue?: (artworkId?: number, channelId?: number, artworks?: Artwork[]) => void;
  clearAllPlayerQueue?: () => void;
  /** Nothing can be selected in the queue. */
  isSimpleQueueMode?: boolean;
}

export interface ChPopupProps extends SectionHandlers {
  isOpen: boolean;
  onClose: () => void;
  data: Channel | LooseWorks;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  isUserAuthorized?: boolean;
  /** For analytics. */
  origin?: string;
  /** The menu was opened from the channel's own page, */
  isFromInfo?: boolean;
  /** which is told why it is left. */
  setLeaveOrigin?: (origin?: string) => void;
  /** Or from a play queue, */
  player?: boolean;
  /** the one of a TV app, */
  isAATV?: boolean;
  /** where `data` are its loose works. */
  isCustomQueue?: boolean;
}
