import type { ModalProps } from 'react-native';

import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';

/** A work with the fields that queues and displays add. */
export type MenuArtwork = Artwork & { downloaded?: boolean; channelID?: number };

/** Passed by the in-app player and the TV remote for works of their queues. */
export interface QueueHandlers {
  toggleSectionArtworks?: () => void;
  toggleListArtworks?: () => void;
  removeArtworkFromQueue?: (artworkId: number, channelId?: number) => void;
  clearAllPlayerQueue?: () => void;
  /** The queue has no selection. */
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
  /** Opened from the work's own page. */
  isFromInfo?: boolean;
  /** With `isFromInfo`: tells that page why it is left, for analytics. */
  setLeaveOrigin?: (origin?: string) => void;
  /** With `isFromInfo`: replaces the menu's own way to delete the work. */
  onDelete?: () => void;
  /** Opened from the in-app player. */
  player?: boolean;
  /** Opened from the art tour. */
  artTour?: boolean;
  /** Opened from the TV remote. */
  aaTVPlayer?: boolean;
  supportedOrientations?: ModalProps['supportedOrientations'];
}
