import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWIds } from '@/models/channel-artworks';
import { mergeEdits, mergeLists } from '@/models/merge-edits';

import { type ContentItem, contentOf, isSet, keyOf, toPlaces, worksAmong } from './channel-content';

/** The longest description, in characters: whatever can be created can be edited. */
export const MAX_DESCRIPTION = 3000;

/** The editable fields of a channel. Missing texts may also come as null, which the form's fields can't show. */
export const toChannelForm = (channel: Channel) => ({
  name: channel.name,
  visible: channel.visible,
  genre: channel.genre,
  secondary_genre: channel.secondary_genre,
  tags: channel.tags,
  description: channel.description ?? undefined,
  display_guidelines: channel.display_guidelines ?? undefined,
  content: contentOf(channel),
});

export type ChannelForm = ReturnType<typeof toChannelForm>;

/** Applies the changes made in the form to the channel's current state. */
export const mergeForms = (
  { content, ...fields }: ChannelForm,
  { content: contentBefore, ...before }: ChannelForm,
  { content: contentNow, ...now }: ChannelForm,
): ChannelForm => ({
  ...mergeEdits(fields, before, now),
  content: mergeLists(content, contentBefore, contentNow, (items) => items.map(keyOf)),
});

/** Sent with every save, unless the service sent none of it. */
const SAVED = [
  'name',
  'subtitle',
  'type',
  'password',
  'curated_by',
  'curation_type',
  'curation_type_other',
  'genre',
  'secondary_genre',
  'theme',
  'price',
  'currency',
  'visible',
  'hide_prices',
  'download_to_display',
  'display_with_watermark',
  'display_guidelines',
  'description',
  'tags',
  'coverFileUpload',
  'coverOriginalFilename',
  'coverFilename',
  'coverSize',
  'coverFileType',
  'view_properties_json',
  'categories',
] as const;

/** What the service didn't send isn't sent back either; null goes back as null, though the form can't show it. */
export function toChannelRecord(channel: Channel, { content, ...fields }: ChannelForm) {
  const came: Record<string, unknown> = { ...channel };
  const record: Record<string, unknown> = { ...came, ...fields };
  const { aws, cols } = toPlaces(content);
  return {
    channelId: channel.id,
    ...Object.fromEntries(SAVED.map((field) => [field, record[field] ?? came[field]])),
    ...(record.price === '0' && { price: null }),
    aws,
    cols: channel.collections && cols,
  };
}

/** The channel with the form's values, for when it can't be loaded again after saving. */
export const toEditedChannel = (channel: Channel, { content, ...fields }: ChannelForm): Channel => {
  const placed: ContentItem[] = content.map((item, index) => ({ ...item, order: index + 1 }));
  const edited = { ...channel, ...fields, artworks: worksAmong(placed), collections: placed.filter(isSet) };
  return { ...edited, total_artworks: getUnsortedChannelAWIds(edited).length };
};
