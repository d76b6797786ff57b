import type { Artwork } from '@/models/artwork';

export interface WorkInfo {
  thumb?: string;
  name?: string;
  artist?: string;
  id: number;
  /** The number of its channel. */
  chID?: number;
  /** False for a work that the player leaves out. */
  checked: boolean;
  /** The player shows it. */
  isCurrent: boolean;
  /** The whole record, where it is known. */
  fullData?: Artwork;
}

export interface InfoPopupProps {
  isOpen: boolean;
  onClose: () => void;
  /** Plays the work; for those that don't play yet. */
  onSend?: () => void;
  awInfo: WorkInfo;
}
