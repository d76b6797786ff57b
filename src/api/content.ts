/** Single works, channels and members, as anyone may see them. */
import type { ApiResponse, ServiceMessage } from '@/models/api-response';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';
import { isWholeList } from '@/platform/sent-json';
import { syncFavorites, syncSubscriptions } from '@/store/sync-own-lists';

import type { Fields } from './form';
import { getSubscribedChannels } from './own-content';
import { readList } from './pages';
import { post } from './post';
import { readAfresh } from './read-afresh';
import { isObject, type Kinds, readRecord, readRecords } from './records';
import { isReply } from './reply';
import { synced, syncFavoritesOfEach } from './synced';

type Id = number | string;

/** Returns the service's refusal for a hidden or unknown record, and undefined if the call fails. */
async function readOrRefusal<K extends 'artwork' | 'channel' | 'member'>(
  kind: K,
  path: string,
  fields: Fields,
  ...synchronisers: ((record: Kinds[K], then: number) => void)[]
): Promise<Kinds[K] | ServiceMessage | undefined> {
  let refusal: ServiceMessage | undefined;
  const read = async () => {
    const reply = await post<ApiResponse<Kinds[K]>>(path, fields);
    if (!isObject(reply) || !isReply(reply)) return undefined;
    if (reply.message?.type !== 'error') {
      const record = readRecord(kind, reply.data);
      // An answer with neither a record nor a message means "not found".
      if (record || reply.message) return record;
    }
    refusal = reply.message ?? { type: 'error', text: '' };
  };
  return (await synced(read(), ...synchronisers)) ?? refusal;
}

/** The id may be negative: some lists repeat a work under its negative id. */
export function getArtworkData(artworkId: Id, channelId?: Id | null, isBuy = false) {
  const id = Math.abs(Number(artworkId));
  const fields = { artworkId: id, channelId: channelId || undefined, isBuy: isBuy || undefined };
  return synced(
    readAfresh('artwork', '/artworks/getArtworkData', fields, { id, list: getDeviceArtworksByRange }),
    syncFavorites,
  );
}

/** As `getArtworkData`, but returns the service's refusal for a hidden or unknown work. */
export const getArtworkOfLink = (artworkId: Id) =>
  readOrRefusal(
    'artwork',
    '/artworks/getArtworkData',
    { artworkId: Math.abs(Number(artworkId)) },
    syncFavorites,
  );

/** For editing: as `getArtworkOfLink`, but undefined when keywords are missing from the reply. */
export async function getArtworkToEdit(artworkId: Id): Promise<Artwork | ServiceMessage | undefined> {
  const artwork = await getArtworkOfLink(artworkId);
  const isCut = artwork && 'id' in artwork && artwork.tags && !isWholeList(artwork.tags);
  return isCut ? undefined : artwork;
}

/** The work at a position of the market; an empty record past its end. */
export async function getArworkByMarketOrder(order = 0): Promise<Artwork | Record<string, never>> {
  const path = `/artworks/getMarketArtworks/1/${order}?load=1`;
  return (await synced(readList('artworks', path), syncFavorites))?.[0] ?? {};
}

export const isArtwork = (answer: Artwork | Record<string, never>): answer is Artwork => 'id' in answer;

export async function getDeviceArtworksByRange(artworksRange: Id[]): Promise<Artwork[] | undefined> {
  const reply = await post<{ artworks?: Artwork[] }>('/artworks/getArtworksByRange', {
    json: { artworksRange },
  });
  return readRecords('artwork', reply?.artworks);
}

/** `url` is the name in the member's address. */
export const getUserData = (url: string): Promise<Member | undefined> =>
  readAfresh('member', '/users/getUserDetailsByUrl', { url });

/** As `getUserData`, but returns the service's refusal for a private or unknown member. */
export const getMemberOrRefusal = (url: string) =>
  readOrRefusal('member', '/users/getUserDetailsByUrl', { url });

/** Hidden channels don't come by id, only in the lists of those who have added them. */
async function findChannels(ids: number[]): Promise<Channel[] | undefined> {
  const found = await getChannelsData(ids);
  if (found?.length !== 0) return found;
  return (await getSubscribedChannels(0))?.filter(({ id }) => ids.includes(id));
}

/** Load level 1 brings the artworks along, 2 may leave them out. */
export function getChannelData(channelId: Id, load = 2): Promise<Channel | undefined> {
  const json = { channelId: String(channelId), view: 'mobile' };
  const path = `/channels/getChannelData?load=${load}`;
  const channel = readAfresh('channel', path, { json }, { id: Number(channelId), list: findChannels });
  return synced(channel, syncFavorites, syncSubscriptions);
}

/**
 * For editing. A channel is saved whole, so an incomplete one counts as a failure: saving it would delete the
 * missing parts. Returns the service's refusal when the channel is gone.
 */
export async function getChannelToEdit(
  channelId: Channel['id'],
): Promise<Channel | ServiceMessage | undefined> {
  const json = { channelId: String(channelId), view: 'mobile' };
  const path = '/channels/getChannelData?load=1';
  const channel = await readOrRefusal('channel', path, { json }, syncFavorites, syncSubscriptions);
  if (!channel || !('id' in channel)) return channel;
  const isWhole =
    channel.name &&
    channel.visible !== null &&
    isWholeList(channel.artworks) &&
    // These lists may be absent when they are empty.
    [channel.collections, channel.tags, channel.categories].every((list) => !list || isWholeList(list));
  return isWhole ? channel : undefined;
}

export function getChannelsData(channelsRange: Id[], load = 2): Promise<Channel[] | undefined> {
  const channels = readList('channels', `/channels/getChannelsByRange?load=${load}`, { channelsRange });
  return synced(channels, syncFavoritesOfEach, syncSubscriptions);
}

/** Returns the service's refusal for a hidden or unknown channel. */
export function getChannelDataByUrlName(channelUrlName: string, load = 1) {
  const json = { channelUrlName, view: 'mobile' };
  const path = `/channels/getChannelDataByUrlName?load=${load}`;
  return readOrRefusal('channel', path, { json }, syncFavorites, syncSubscriptions);
}
