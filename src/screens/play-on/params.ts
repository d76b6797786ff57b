import { useRoute } from '@react-navigation/native';

import type { Channel } from '@/models/channel';
import type { PlayOnSource } from '@/models/play-on-content';
import type { PlayOnAction } from '@/models/play-on-contexts';

export interface PlayOnParams extends PlayOnSource {
  /** For analytics: the channel that the work was opened in. */
  channel?: Partial<Channel>;
  /** For analytics. */
  origin?: string | null;
  /** Opened because the person has no displays. */
  isFromMyDisplays?: boolean;
  /** The content is already in the phone's queue. */
  isFromPlayer?: boolean;
  /** Opened from the TV remote: its display can't be chosen. */
  isFromAATV?: boolean;
  /** Only changes the title. */
  action?: PlayOnAction;
}

export const usePlayOnParams = () => (useRoute().params ?? {}) as PlayOnParams;
