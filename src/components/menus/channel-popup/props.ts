import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';

/** Works of a play queue that were added without a channel. */
export interface LooseWorks {
  name: string;
  artworks: Artwork[];
}

/** Passed by a play queue for one of its sections. */
interface SectionHandlers {
  toggleSectionArtworks?: () => void;
  toggleListArtworks?: () => void;
  /** Removes one work by its ids, or several by `artworks`. */
  removeArtworkFromQueue?: (artworkId?: number, channelId?: number, artworks?: Artwork[]) => void;
  clearAllPlayerQueue?: () => void;
  /** The queue has no selection. */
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
  /** Opened from the channel's own page. */
  isFromInfo?: boolean;
  /** With `isFromInfo`: tells that page why it is left, for analytics. */
  setLeaveOrigin?: (origin?: string) => void;
  /** Opened from a play queue. */
  player?: boolean;
  /** Opened from a TV app's queue. */
  isAATV?: boolean;
  /** `data` are the queue's works without a channel. */
  isCustomQueue?: boolean;
}
