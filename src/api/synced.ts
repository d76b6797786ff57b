import type { Channel } from '@/models/channel';
import { readListClock } from '@/store/own-list-changes';
import { syncFavorites } from '@/store/sync-own-lists';

type Absent = null | undefined;

/**
 * Resolves to the records of a request, after updating the person's own lists in the store by the records'
 * flags. Call it when the request starts. Undefined without records, or when they are too broken to read.
 */
export async function synced<Records>(
  request: Promise<Records | Absent> | Records | Absent,
  ...synchronisers: ((records: Records, then: number) => void)[]
): Promise<Records | undefined> {
  const then = readListClock();
  const records = await request;
  if (!records) return undefined;
  try {
    synchronisers.forEach((synchronise) => synchronise(records, then));
    return records;
  } catch {
    return undefined;
  }
}

/** `syncFavorites` for the works of each channel. */
export const syncFavoritesOfEach = (channels: Channel[], then: number) =>
  channels.forEach((channel) => syncFavorites(channel, then));
