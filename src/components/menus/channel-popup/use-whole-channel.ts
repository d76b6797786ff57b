import { useState } from 'react';

import { getChannelData } from '@/api/content';
import { useRead } from '@/hooks/use-read';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getChannelAWs, holdsAllWorks } from '@/models/channel-artworks';

import type { ChPopupProps } from './props';

export interface MenuContent {
  /** Undefined for a queue's works without a channel. */
  channel?: Channel;
  artworks: Artwork[];
  /** False while loading: until then the list's record is used, which contains only the first few works or none. */
  isLoaded: boolean;
  isWhole: boolean;
}

/**
 * The menu's content. List responses contain only a few works, so each opening loads the full channel; a channel's
 * page has it already.
 */
export function useWholeChannel({ data, isOpen, isFromInfo }: ChPopupProps): MenuContent {
  const [answer, setAnswer] = useState<{ id: Channel['id']; channel?: Channel }>();
  const id = 'id' in data ? data.id : undefined;
  const needsReload = id !== undefined && !isFromInfo;

  // Keeps the loaded channel during the closing animation, and resets it on the next opening.
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) setAnswer(undefined);
  }

  useRead(
    isOpen && needsReload ? id : null,
    async () => (needsReload ? getChannelData(id, 1) : undefined),
    (channel) => id !== undefined && setAnswer({ id, channel }),
  );

  if (!('id' in data)) return { artworks: data.artworks, isLoaded: true, isWhole: true };
  const whole = answer?.id === id ? answer?.channel : undefined;
  const channel = { ...data, ...whole };
  return {
    channel,
    artworks: getChannelAWs(channel),
    isLoaded: !needsReload || Boolean(answer),
    isWhole: Boolean(whole) || isFromInfo || holdsAllWorks(data),
  };
}
