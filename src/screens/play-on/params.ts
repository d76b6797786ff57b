import { useRoute } from '@react-navigation/native';

import type { Channel } from '@/models/channel';
import type { PlayOnSource } from '@/models/play-on-content';
import type { PlayOnAction } from '@/models/play-on-contexts';

export interface PlayOnParams extends PlayOnSource {
  /** The channel that a work was opened in, for analytics. */
  channel?: Partial<Channel>;
  /** For analytics. */
  origin?: string | null;
  /** Opened because the person has no display at all. */
  isFromMyDisplays?: boolean;
  /** The phone's queue holds the content already. */
  isFromPlayer?: boolean;
  /** Opened from the TV remote: its display can't be chosen. */
  isFromAATV?: boolean;
  /** Changes the title only. */
  action?: PlayOnAction;
}

export const usePlayOnParams = () => (useRoute().params ?? {}) as PlayOnParams;
