import type { Artwork } from './artwork';
import { getUnsortedChannelAWIds } from './channel-artworks';
import type { Channel } from './channel';
import { keepUnchanged } from './keep-unchanged';
import type { Member } from './member';

interface Records {
  artwork: Artwork;
  channel: Channel;
  member: Member;
}

export type RecordKind = keyof Records;

export interface NewsOf<Kind extends RecordKind> {
  kind: Kind;
  id: number;
  /** The changed fields, or the whole new record; absent when the record no longer exists. */
  changes?: Partial<Records[Kind]>;
}

/** A change or deletion of a work, a channel or a member. */
export type RecordNews = { [Kind in RecordKind]: NewsOf<Kind> }[RecordKind];

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Ids are unique within a kind only. */
function kindOf(record: Fields): RecordKind | undefined {
  if (record.type === 'AC' || record.type === 'CT' || 'url_name' in record) return 'channel';
  if ('artist' in record && 'title' in record) return 'artwork';
  return 'display_name' in record && 'id' in record ? 'member' : undefined;
}

/** Some lists repeat a work under its negative id. */
const isAbout = (record: unknown, { kind, id }: RecordNews) =>
  isRecord(record) && Math.abs(Number(record.id)) === id && kindOf(record) === kind;

const countWorks = (channel: Fields) => getUnsortedChannelAWIds(channel as unknown as Channel).length;

/** Fields that depend on the list or the channel that the copy came with: never overwritten. */
const PLACE = [
  'id',
  'order',
  'order_in_collection',
  'relatesTo',
  'channelID',
  'collectionID',
  'channel_owner_is_consignee',
];
const WORKS = ['artworks', 'collections'];

/**
 * Whether to update the works of a channel's copy: only if it has any, and the changes have all of them.
 * Channels in lists carry none, or the first few.
 */
const takesWorks = (copy: Fields, changes: Fields) =>
  countWorks(copy) > 0 && countWorks(changes) >= Number(changes.total_artworks ?? 0);

function learn(copy: Fields, changes: Fields): Fields {
  const kept = kindOf(copy) === 'channel' && !takesWorks(copy, changes) ? [...PLACE, ...WORKS] : PLACE;
  const news = Object.entries(changes).filter(([field]) => !kept.includes(field));
  return keepUnchanged(copy, { ...copy, ...Object.fromEntries(news) });
}

function inList(list: unknown[], news: RecordNews): unknown[] {
  const rest = news.changes ? list : list.filter((item) => !isAbout(item, news));
  const now = rest.map((item) => withNews(item, news));
  return now.length === list.length && now.every((item, index) => item === list[index]) ? list : now;
}

function inFields(holder: Fields, fields: string[], news: RecordNews): Fields {
  const changed = fields.flatMap((field) => {
    const now = withNews(holder[field], news);
    return now === holder[field] ? [] : [[field, now]];
  });
  return changed.length ? { ...holder, ...Object.fromEntries(changed) } : holder;
}

function inChannel(channel: Fields, news: RecordNews): Fields {
  const now = inFields(channel, WORKS, news);
  const total = channel.total_artworks;
  if (now === channel || typeof total !== 'number') return now;
  return { ...now, total_artworks: total - countWorks(channel) + countWorks(now) };
}

/**
 * Applies the news to a record, a list or a state that contains several: updates every copy, and removes
 * deleted records from lists. Unaffected parts stay the same objects.
 */
export function withNews<Held>(held: Held, news: RecordNews): Held;
export function withNews(held: unknown, news: RecordNews): unknown {
  if (Array.isArray(held)) return inList(held, news);
  if (!isRecord(held)) return held;
  if (isAbout(held, news)) return news.changes ? learn(held, news.changes as Fields) : held;
  const kind = kindOf(held);
  if (!kind) return inFields(held, Object.keys(held), news);
  return kind === 'channel' && news.kind === 'artwork' ? inChannel(held, news) : held;
}
