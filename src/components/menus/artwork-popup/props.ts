import type { ModalProps } from 'react-native';

import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';

/** A work as queues and displays list it. */
export type MenuArtwork = Artwork & { downloaded?: boolean; channelID?: number };

/** Given by the in-app player and the TV remote for the works of their queues. */
export interface QueueHandlers {
  toggleSectionArtworks?: () => void;
  toggleListArtworks?: () => void;
  removeArtworkFromQueue?: (artworkId: number, channelId?: number) => void;
  clearAllPlayerQueue?: () => void;
  /** Nothing can be selected in the queue. */
  isSimpleQueueMode?: boolean;
}

export interface AWPopupProps extends QueueHandlers {
  isOpen: boolean;
  onClose: () => void;
  awInfo: MenuArtwork;
  /** The channel that the work was shown in. */
  chInfo?: Channel;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  isUserAuthorized?: boolean;
  /** For analytics. */
  origin?: string;
  /** The menu was opened from the work's own page, */
  isFromInfo?: boolean;
  /** which is told why it is left. */
  setLeaveOrigin?: (origin?: string) => void;
  /** and deletes it in its own way. */
  onDelete?: () => void;
  /** Or from the in-app player, */
  player?: boolean;
  /** the art tour, */
  artTour?: boolean;
  /** or the TV remote. */
  aaTVPlayer?: boolean;
  supportedOrientations?: ModalProps['supportedOrientations'];
}
