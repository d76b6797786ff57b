import { useEffect } from 'react';

import { getChannelData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWs, withoutWorks } from '@/models/channel-artworks';
import { keyOfItem, type PlayingItem } from '@/models/playing-item';
import { BASED_ON, type QueueChannel } from '@/models/queue';
import { useAppDispatch } from '@/store/hooks';
import { addContentToRecentlyPlayed } from '@/store/recently-played-content';

/** Drops the channel's works: a card needs only a cover and a count, and this is stored with every work played. */
function lighten(channel: Channel): Channel {
  const artworks = getUnsortedChannelAWs(channel);
  return {
    ...withoutWorks(channel),
    cover: channel.cover?.path ? channel.cover : artworks[0] && { path: artworks[0].thumbnail_path },
    // The queue may have lost some of its works.
    total_artworks: channel.total_artworks ?? artworks.length,
  };
}

/** Removes the mark that a channel's name gets in the queue when works of others are moved into it. */
function asKnown({ basedOn, ...channel }: QueueChannel): Channel {
  return lighten(basedOn ? { ...channel, name: channel.name.replace(BASED_ON, '') } : channel);
}

async function findHome({ artwork, channel }: PlayingItem): Promise<Channel | null | undefined> {
  const { originalChannelID } = artwork as Artwork & { originalChannelID?: number | 'custom' };
  if (channel && originalChannelID && originalChannelID !== 'custom') {
    const original = await getChannelData(originalChannelID);
    return original && lighten(original);
  }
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
