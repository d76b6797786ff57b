import type { Channel } from '@/models/channel';
import { syncFavorites } from '@/store/sync-own-lists';

/**
 * Hands on records that the service sent, once the person's own lists in the store follow their flags. Gives
 * nothing when there are none, or when they are too broken to be read.
 */
export function synced<Records>(
  records: Records | null | undefined,
  ...synchronisers: ((records: Records) => void)[]
): Records | undefined {
  if (!records) return undefined;
  try {
    synchronisers.forEach((synchronise) => synchronise(records));
    return records;
  } catch {
    return undefined;
  }
}

/** The works that the channels carry. */
export const syncFavoritesOfEach = (channels: Channel[]) =>
  channels.forEach((channel) => syncFavorites(channel));
