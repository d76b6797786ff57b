import type { Artwork } from '@/models/artwork';

export interface WorkInfo {
  thumb?: string;
  name?: string;
  artist?: string;
  id: number;
  /** Id of its channel. */
  chID?: number;
  /** False if the player skips the work. */
  checked: boolean;
  /** The player is showing it. */
  isCurrent: boolean;
  /** The full record, if already loaded. */
  fullData?: Artwork;
}

export interface InfoPopupProps {
  isOpen: boolean;
  onClose: () => void;
  /** Plays the work; not offered if it is playing already. */
  onSend?: () => void;
  awInfo: WorkInfo;
}
