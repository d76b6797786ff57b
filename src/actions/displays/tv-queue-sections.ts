import type { TvQueueEntry, QueueSection } from '@/models/display';
import type { Queue, QueuedArtwork } from '@/models/queue';

const hasId = ({ id }: { id?: number }) => id !== undefined;

const toEntry = ({ id, originalChannelID, channelID }: QueuedArtwork): TvQueueEntry => ({
  artworkID: id,
  originalChannelID: originalChannelID ?? channelID,
});

/** Converts the store's copy of a TV's queue to the service's format. */
export const converLocalQueueForServer = ({ artworks, channels }: Queue): QueueSection[] => [
  {
    section: 'custom-queue',
    artworks: artworks.filter(hasId).map(({ channelID, ...artwork }: QueuedArtwork) => toEntry(artwork)),
  },
  ...channels.filter(hasId).map(({ id, artworks: works = [] }): QueueSection => ({
    section: 'channel',
    channelID: id,
    artworks: works.filter(hasId).map(toEntry),
  })),
];

const placeOf = ({ section, channelID }: QueueSection) => String(channelID ?? section);
const keyOf = (section: QueueSection, { artworkID }: TvQueueEntry) => `${artworkID} in ${placeOf(section)}`;
const keysIn = (sections: QueueSection[]) =>
  new Set(sections.flatMap((section) => section.artworks.map((entry) => keyOf(section, entry))));

/** Removes the fields that the service only adds when the queue is read. */
const withoutRecords = ({ channelData, artworks, ...section }: QueueSection): QueueSection => ({
  ...section,
  artworks: artworks.map(({ artworkData, downloaded, ...entry }) => entry),
});

/**
 * Applies an edit to the TV's current queue. The edit is given as the app's copy `before` and `after` it. Entries
 * that the copy doesn't contain keep their place; entries removed from the TV meanwhile aren't added again.
 */
export function repeatEdit(held: QueueSection[], before: QueueSection[], after: QueueSection[]) {
  const known = keysIn(before);
  const knownPlaces = new Set(before.map(placeOf));
  const heldKeys = keysIn(held);
  const heldWorks = new Set(held.flatMap(({ artworks }) => artworks.map(({ artworkID }) => artworkID)));

  const edited = after.map((section) => ({
    ...section,
    artworks: section.artworks.filter((entry) => {
      const key = keyOf(section, entry);
      return heldKeys.has(key) || (!known.has(key) && heldWorks.has(entry.artworkID));
    }),
  }));

  let lastPlace = -1;
  for (const section of held.map(withoutRecords)) {
    const news = section.artworks.filter((entry) => !known.has(keyOf(section, entry)));
    let place = edited.findIndex((other) => placeOf(other) === placeOf(section));
    if (place < 0) {
      if (!news.length && knownPlaces.has(placeOf(section))) continue;
      place = lastPlace + 1;
      edited.splice(place, 0, { ...section, artworks: [] });
    }
    lastPlace = place;
    insertNews(edited[place].artworks, section.artworks, new Set(news));
  }
  return edited.filter(({ section, artworks }) => artworks.length || section !== 'channel');
}

/** Inserts each new entry after the one that it follows on the TV. */
function insertNews(entries: TvQueueEntry[], held: TvQueueEntry[], news: Set<TvQueueEntry>) {
  if (!news.size) return;
  let next = 0;
  for (const entry of held) {
    const place = entries.findIndex(({ artworkID }) => artworkID === entry.artworkID);
    if (place >= 0) next = place + 1;
    else if (news.has(entry)) entries.splice(next++, 0, entry);
  }
}
