import type { Channel } from '@/models/channel';
import { type OwnListsThen, readOwnLists, syncFavorites } from '@/store/sync-own-lists';

type Absent = null | undefined;

/**
 * Hands on the records of a request that has just left, once the person's own lists in the store follow their flags.
 * Gives nothing when there are none, or when they are too broken to be read.
 */
export async function synced<Records>(
  request: Promise<Records | Absent> | Records | Absent,
  ...synchronisers: ((records: Records, then: OwnListsThen) => void)[]
): Promise<Records | undefined> {
  const then = readOwnLists();
  const records = await request;
  if (!records) return undefined;
  try {
    synchronisers.forEach((synchronise) => synchronise(records, then));
    return records;
  } catch {
    return undefined;
  }
}

/** The works that the channels carry. */
export const syncFavoritesOfEach = (channels: Channel[], then: OwnListsThen) =>
  channels.forEach((channel) => syncFavorites(channel, then));
