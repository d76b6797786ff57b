import { useEffect } from 'react';

import { getChannelData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWs, withoutWorks } from '@/models/channel-artworks';
import { keyOfItem, type PlayingItem } from '@/models/playing-item';
import { useAppDispatch } from '@/store/hooks';
import { addContentToRecentlyPlayed } from '@/store/recently-played-content';
import { BASED_ON, type QueueChannel } from '@/store/video-player';

/** A card needs a picture and a number; whole channels would be stored anew with every work that plays. */
function lighten(channel: Channel): Channel {
  const artworks = getUnsortedChannelAWs(channel);
  return {
    ...withoutWorks(channel),
    cover: channel.cover?.path ? channel.cover : artworks[0] && { path: artworks[0].thumbnail_path },
    // The queue may hold fewer by now.
    total_artworks: channel.total_artworks ?? artworks.length,
  };
}

/** Without the mark that works of others were moved into it. */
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

/** Puts every work that starts to play into the lists of what was played last. */
export function useRememberPlayed(item: PlayingItem | null) {
  const dispatch = useAppDispatch();
  const key = item && keyOfItem(item);
  useEffect(() => {
    if (!item) return;
    void findHome(item).then((channel) => dispatch(addContentToRecentlyPlayed([channel, item.artwork])));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the key stands for the item
  }, [key, dispatch]);
}
