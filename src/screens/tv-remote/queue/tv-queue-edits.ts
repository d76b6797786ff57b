import { keyOfEntry } from '@/models/playing-item';
import type { Queue, QueueEntry } from '@/models/queue';

/** The queue without these entries, and without channels that are empty afterwards. */
export function withoutEntries({ artworks, channels }: Queue, entries: QueueEntry[]): Queue {
  const left = new Set(entries.map(keyOfEntry));
  return {
    artworks: artworks.filter(({ id }) => !left.has(keyOfEntry({ id }))),
    channels: channels.flatMap((channel) => {
      const works =
        channel.artworks?.filter(({ id }) => !left.has(keyOfEntry({ id, channelID: channel.id }))) ?? [];
      return works.length ? { ...channel, artworks: works } : [];
    }),
  };
}

/** The queue reduced to the playing entry. */
export function onlyEntry({ artworks, channels }: Queue, entry: QueueEntry | null): Queue {
  const isEntry = ({ id }: { id: number }) => id === entry?.id;
  const isPlace = (channelID: number | null) => Boolean(entry) && channelID === (entry?.channelID ?? null);
  return {
    artworks: isPlace(null) ? artworks.filter(isEntry) : [],
    channels: channels
      .filter(({ id }) => isPlace(id))
      .map((channel) => ({ ...channel, artworks: channel.artworks?.filter(isEntry) })),
  };
}
