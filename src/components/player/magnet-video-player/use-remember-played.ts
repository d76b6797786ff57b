import { useEffect } from 'react';

import { getChannelData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { keyOfItem, type PlayingItem } from '@/models/playing-item';
import { BASED_ON, type QueueChannel } from '@/models/queue';
import { useAppDispatch } from '@/store/hooks';
import { addContentToRecentlyPlayed } from '@/store/recently-played-content';

/** Removes the mark that a channel's name gets in the queue when works of others are moved into it. */
function asKnown({ basedOn, ...channel }: QueueChannel): Channel {
  return basedOn ? { ...channel, name: channel.name.replace(BASED_ON, '') } : channel;
}

async function findHome({ artwork, channel }: PlayingItem): Promise<Channel | null | undefined> {
  const { originalChannelID } = artwork as Artwork & { originalChannelID?: number | 'custom' };
  if (channel && originalChannelID && originalChannelID !== 'custom')
    return getChannelData(originalChannelID);
  return channel && asKnown(channel);
}

/** Adds every work that starts to play to the recently played. */
export function useRememberPlayed(item: PlayingItem | null) {
  const dispatch = useAppDispatch();
  const key = item && keyOfItem(item);
  useEffect(() => {
    if (!item) return;
    void findHome(item).then((channel) => dispatch(addContentToRecentlyPlayed([channel, item.artwork])));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the key stands for the item
  }, [key, dispatch]);
}
