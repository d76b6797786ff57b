import isEqual from 'fast-deep-equal';

import { getChannelData } from '@/api/content';
import { readRecord } from '@/api/records';
import { getQueueData } from '@/api/tv-commands';
import type { Channel } from '@/models/channel';
import { getChannelAWs } from '@/models/channel-artworks';
import type { QueueSection } from '@/models/display';
import { BASED_ON, type Queue, type QueueChannel } from '@/models/queue';
import { setPlaylist } from '@/store/aa-tv-player';
import type { CurrentDisplay } from '@/store/remote';
import { store, type RootState } from '@/store/store';
import { translate } from '@/strings/translate';

import { tvQueueTurn } from '../timing/in-turn';
import { shareReads } from '../timing/share-reads';
import { readForCurrent } from './read-for-current';

const heldQueue = ({ aaTVPlayer }: RootState) => aaTVPlayer.playlist;

/**
 * Replaces a channel that can't be loaded: without one, the section's works would be removed from the display by the
 * next edit.
 */
const namelessChannel = (id: number) =>
  readRecord('channel', { id, name: translate('subtitles').artworks } as Channel);

async function toQueueChannel({
  channelID,
  channelData,
  artworks: entries,
}: QueueSection): Promise<QueueChannel[]> {
  if (channelID === undefined) return [];
  const known = channelData ?? (await getChannelData(channelID));
  const channel = known ?? namelessChannel(channelID);
  if (!channel) return [];
  const own = getChannelAWs(channel).map(({ id }) => id);
  const played = entries.map(({ artworkID }) => artworkID);
  const name = !known || isEqual(own, played) ? channel.name : BASED_ON + channel.name;
  const artworks = entries.flatMap(({ artworkData, originalChannelID, ...entry }) => {
    const isMoved = originalChannelID !== undefined && originalChannelID !== channelID;
    return artworkData ? { ...artworkData, ...entry, ...(isMoved && { originalChannelID }) } : [];
  });
  // `artworks` already contains the works of its sets.
  return [{ ...channel, name, artworks, collections: [] }];
}

async function toQueue(sections: QueueSection[]): Promise<Queue> {
  const custom = sections.find(({ section }) => section === 'custom-queue');
  const channels = await Promise.all(
    sections.filter(({ section }) => section === 'channel').map(toQueueChannel),
  );
  return {
    artworks: (custom?.artworks ?? []).flatMap(({ artworkData, downloaded, originalChannelID }) =>
      artworkData ? { ...artworkData, downloaded, ...(originalChannelID && { originalChannelID }) } : [],
    ),
    channels: channels.flat(),
  };
}

async function readQueue(displayId: number | string): Promise<Queue | undefined> {
  const sections = await tvQueueTurn(displayId).read(() => getQueueData(displayId));
  return sections && toQueue(sections);
}

/** Shares requests, because a downloading TV sends a push message for each work. */
const readSteered = shareReads((_id: CurrentDisplay['id']) => readForCurrent(readQueue, heldQueue));

/**
 * Loads the steered TV's queue into the store. Returns whether the request succeeded; if not, the existing queue is
 * kept, because the next edit of an empty one would empty the TV.
 */
export async function restoreQueueFromServer(): Promise<boolean> {
  const { id } = store.getState().remote.current;
  const queue = await readSteered(id);
  if (!queue || store.getState().remote.current.id !== id) return false;
  if (!isEqual(queue, heldQueue(store.getState()))) store.dispatch(setPlaylist(queue));
  return true;
}
