import { useState } from 'react';

import { getChannelData } from '@/api/content';
import { useRead } from '@/hooks/use-read';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getChannelAWs, holdsAllWorks } from '@/models/channel-artworks';

import type { ChPopupProps } from './props';

export interface MenuContent {
  /** None where the menu is about loose works. */
  channel?: Channel;
  artworks: Artwork[];
  /** Until then the list's record stands in, which may hold the first few works or none. */
  isLoaded: boolean;
  isWhole: boolean;
}

/** What the menu is about. Lists carry light records, so each opening asks for the whole; a page has it already. */
export function useWholeChannel({ data, isOpen, isFromInfo }: ChPopupProps): MenuContent {
  const [answer, setAnswer] = useState<{ id: Channel['id']; channel?: Channel }>();
  const id = 'id' in data ? data.id : undefined;
  const needsReload = id !== undefined && !isFromInfo;

  // What the last opening brought stays while the menu closes, and is asked for anew at the next.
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
