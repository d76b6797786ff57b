import isEqual from 'fast-deep-equal';

import { getChannelData } from '@/api/content';
import { readRecord } from '@/api/records';
import { getQueueData } from '@/api/tv-commands';
import type { Channel } from '@/models/channel';
import { getChannelAWs } from '@/models/channel-artworks';
import type { QueueSection } from '@/models/display';
import { setPlaylist } from '@/store/aa-tv-player';
import type { CurrentDisplay } from '@/store/remote';
import { store, type RootState } from '@/store/store';
import { BASED_ON, type Queue, type QueueChannel } from '@/store/video-player';
import { translate } from '@/strings/translate';

import { tvQueueTurn } from './in-turn';
import { readForCurrent } from './read-for-current';
import { shareReads } from './share-reads';

const heldQueue = ({ aaTVPlayer }: RootState) => aaTVPlayer.playlist;

/** Without its channel a section still has its works, and must not vanish from the display with the next edit. */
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
  // Its sets are among the works.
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

/** While the TV downloads, each work is news of its own. */
const readSteered = shareReads((_id: CurrentDisplay['id']) => readForCurrent(readQueue, heldQueue));

/**
 * Makes the app's copy of the steered TV's queue what the service holds. Whether it could be read: without an answer
 * the copy stays, since the next edit would empty the TV.
 */
export async function restoreQueueFromServer(): Promise<boolean> {
  const { id } = store.getState().remote.current;
  const queue = await readSteered(id);
  if (!queue || store.getState().remote.current.id !== id) return false;
  if (!isEqual(queue, heldQueue(store.getState()))) store.dispatch(setPlaylist(queue));
  return true;
}
