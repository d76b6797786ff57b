/**
 * Checks the records that the service sends. Entries without an id are dropped, so that a broken one doesn't
 * cost the whole list; fields that every screen relies on get a default.
 */
import isEqual from 'fast-deep-equal';

import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWIds } from '@/models/channel-artworks';
import type { ContentFolder } from '@/models/display';
import type { Member } from '@/models/member';
import type { ArtTheme, Category } from '@/models/theme';
import { readEntries } from '@/platform/sent-json';

export interface Kinds {
  artwork: Artwork;
  set: ArtworkSet;
  channel: Channel;
  member: Member;
  theme: ArtTheme;
  category: Category;
  folder: ContentFolder;
}

export type Kind = keyof Kinds;
type Sent<Item> = Item | null | undefined;
type Fields = Record<string, unknown>;

/** Defaults for fields that are missing or have the wrong type. */
const COUNTED_ON: Record<Kind, Fields> = {
  artwork: {
    title: '',
    artist: { display_name: '' },
    uploader: { display_name: '' },
    creation_date: '',
    filename: '',
    file_metadata: {},
    thumbnail_path: '',
    preview: '',
    preview_art_tour: '',
    preview_file: {},
    extra_metadata: {},
  },
  set: { name: '', artworks: [] },
  channel: { name: '', url_name: '', creator: { display_name: '' } },
  member: { url: '', display_name: '' },
  theme: { name: '', thumbnail_path: '' },
  category: { code: '', name: '' },
  folder: { name: '', creator: { display_name: '' }, artworks: [] },
};

/** Lists of records inside records. */
const INNER_LISTS: Partial<Record<Kind, [field: string, kind: Kind][]>> = {
  set: [['artworks', 'artwork']],
  channel: [
    ['artworks', 'artwork'],
    ['collections', 'set'],
  ],
  folder: [
    ['artworks', 'artwork'],
    ['collections', 'folder'],
  ],
};

/** Optional lists, with the field that each entry must have; other entries are dropped. */
const DETAILS: Partial<Record<Kind, [list: string, field: string][]>> = {
  artwork: [
    ['tags', 'text'],
    ['editions', 'id'],
    ['default_preset_actions', 'id'],
  ],
  channel: [
    ['tags', 'text'],
    ['categories', 'code'],
    ['cover_extra', 'path'],
  ],
};

/** Optional fields that screens show as they are. Objects would crash them, so they are removed. */
const SHOWN_AS_SENT: Partial<Record<Kind | 'file_metadata' | 'extra_metadata', string[]>> = {
  artwork: ['description', 'price', 'currency', 'total_copies'],
  file_metadata: ['width', 'height', 'video_fps', 'video_codec', 'video_duration'],
  extra_metadata: [
    'style',
    'manual_duration',
    'medium_primary',
    'medium_secondary',
    'medium_details',
    'artists_proof',
    'created',
  ],
  channel: ['curated_by', 'curation_type_other', 'subtitle', 'description', 'total_artworks', 'price'],
  member: ['country', 'about', 'organization_type_other'],
};

export const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
/** Whether the value can identify an entry. */
const isName = (value: unknown) => typeof value === 'number' || (typeof value === 'string' && value !== '');
export const isText = (value: unknown): value is string => typeof value === 'string';

/** For lists of anything but records with an id: keeps the valid entries. */
export const listOf = <Entry>(
  list: Sent<Entry[]>,
  isEntry: (entry: Entry) => boolean,
): Entry[] | undefined =>
  Array.isArray(list) ? readEntries(list, (entry) => (isEntry(entry) ? entry : undefined)) : undefined;

/** Any other value counts as a list that lost its entries (see `isWholeList`). */
function readDetails(details: unknown, field: string): unknown[] | undefined {
  if (details == null) return undefined;
  const isDetail = (detail: unknown) => isObject(detail) && isName((detail as Fields)[field]);
  return listOf(details as unknown[], isDetail) ?? listOf([details], () => false);
}

const isAlike = (value: unknown, sample: unknown) =>
  value !== null && typeof value === typeof sample && Array.isArray(value) === Array.isArray(sample);

function dropUnreadable(record: Fields, kind: keyof typeof SHOWN_AS_SENT) {
  for (const field of SHOWN_AS_SENT[kind] ?? []) {
    if (isObject(record[field])) record[field] = undefined;
  }
}

/** Replaces fields that are missing or have another type than in `samples`, also in nested objects. */
function complete(record: Fields, samples: Fields): Fields {
  const read = { ...record };
  for (const [field, sample] of Object.entries(samples)) {
    const value = read[field];
    if (!isAlike(value, sample)) read[field] = sample;
    else if (isObject(sample) && !Array.isArray(sample)) {
      read[field] = complete(value as Fields, sample as Fields);
    }
  }
  return read;
}

const hasId = (record: unknown): record is Fields => isName((record as Sent<{ id?: unknown }>)?.id);

/**
 * The service only leaves out the total when it sends all works. Sets it, so that copies with fewer works are
 * recognised.
 */
function countWorks(channel: Fields) {
  if (!Array.isArray(channel.artworks) || channel.total_artworks != null) return;
  channel.total_artworks = getUnsortedChannelAWIds(channel as unknown as Channel).length;
}

/** Without the fields that equal their default: those may be missing in the service's record. */
export const withoutStandIns = <K extends Kind>(kind: K, record: Kinds[K]) =>
  Object.fromEntries(
    Object.entries(record).filter(([field, value]) => !isEqual(value, COUNTED_ON[kind][field])),
  ) as Partial<Kinds[K]>;

/** The checked record; undefined without an id. */
export function readRecord<K extends Kind>(kind: K, record: Sent<Kinds[K]>): Kinds[K] | undefined {
  if (!hasId(record)) return undefined;
  const read = complete(record, COUNTED_ON[kind]);
  for (const [field, innerKind] of INNER_LISTS[kind] ?? []) {
    if (field in read) read[field] = readRecords(innerKind, read[field] as Kinds[Kind][]);
  }
  dropUnreadable(read, kind);
  if (kind === 'artwork') {
    dropUnreadable(read.file_metadata as Fields, 'file_metadata');
    dropUnreadable(read.extra_metadata as Fields, 'extra_metadata');
  }
  for (const [list, field] of DETAILS[kind] ?? []) {
    if (list in read) read[list] = readDetails(read[list], field);
  }
  if (kind === 'channel') countWorks(read);
  return read as unknown as Kinds[K];
}

/** The checked records; undefined, not empty, when the service sent no list. */
export const readRecords = <K extends Kind>(kind: K, list: Sent<Sent<Kinds[K]>[]>): Kinds[K][] | undefined =>
  Array.isArray(list) ? readEntries(list, (record) => readRecord(kind, record)) : undefined;
