import { useRoute } from '@react-navigation/native';

import type { Channel } from '@/models/channel';
import type { PlayOnSource } from '@/models/play-on-content';

export const PLAY_ON_ACTIONS = { ADD_TO_QUEUE: 'ADD_TO_QUEUE', PLAY_ON: 'PLAY_ON' } as const;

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
  action?: keyof typeof PLAY_ON_ACTIONS;
}

export const usePlayOnParams = () => (useRoute().params ?? {}) as PlayOnParams;
