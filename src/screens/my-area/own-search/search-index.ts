import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import { toPlain } from '@/strings/words';

/** The searched fields of a work, a channel, a display or a group of displays. */
export interface SearchEntry
  extends
    Partial<Pick<Artwork, 'title' | 'artist' | 'uploader' | 'creation_date'>>,
    Partial<Pick<Artwork, 'is_consignee' | 'is_added' | 'is_purchased' | 'is_accepted'>>,
    Partial<Pick<Artwork, 'is_loaned' | 'is_rented'>>,
    Partial<Pick<Channel, 'curated_by' | 'created'>>,
    Partial<Pick<DisplayDevice, 'platform'>> {
  id: number | string;
  name?: string;
  creator?: { display_name: string };
  devices?: DisplayDevice[];
}

const normalize = (text: string) => toPlain(text).replace(/\s+/g, '');

const textsOf = (entry: SearchEntry): (string | number | null | undefined)[] => [
  entry.title,
  entry.name,
  entry.creator?.display_name,
  entry.artist?.display_name,
  entry.uploader?.display_name,
  entry.curated_by,
  entry.creation_date,
  entry.artist?.user_id,
  entry.uploader?.user_id,
  entry.id,
  entry.platform,
  ...(entry.devices ?? []).flatMap(({ name, id, platform }) => [name, id, platform]),
];

/**
 * Finds entries by names, people, dates and ids, ignoring case, accents and spaces. Normalises the texts once, as
 * lists of thousands are searched at every keystroke.
 */
export function createSearch<Item extends SearchEntry>(items: Item[]): (query: string) => Item[] {
  // Nobody can type the separator, so no query matches across two texts.
  const texts = items.map((item) => normalize(textsOf(item).join('\u001f')));
  return (query) => {
    const wanted = normalize(query);
    return wanted ? items.filter((_, index) => texts[index].includes(wanted)) : items;
  };
}

/** How many entries there are; a group of displays counts for its members. */
export const countEntries = (entries: SearchEntry[]): number =>
  entries.reduce((sum, { devices }) => sum + (devices ? countEntries(devices) : 1), 0);
