import type { DisplayGuidelines, Tag } from '@/models/artwork';
import type { ChannelType, ChannelViewProperties } from '@/models/channel';
import type { Category } from '@/models/theme';

import { type ContentItem, toPlaces } from './channel-content';

/** All fields that the service expects of a channel, in its order; some can't be chosen in the app yet. */
export const createForm = (type: ChannelType) => ({
  name: '',
  subtitle: '',
  type,
  genre: '',
  secondary_genre: '',
  visible: false,
  description: '',
  tags: [] as Tag[],
  categories: [] as Category[],
  password: null,
  curated_by: '',
  curation_type: 'CB',
  curation_type_other: '',
  price: null,
  currency: null,
  hide_prices: false,
  download_to_display: true,
  display_guidelines: { landscape_mode: true, portrait_mode: false } as DisplayGuidelines,
  view_properties_json: {
    display_set_titles: false,
    display_artworks_numbers: false,
    artwork_sorting_type: 'artwork_order',
  } as ChannelViewProperties,
  coverFileUpload: false,
  coverOriginalFilename: null,
  coverFilename: null,
  coverSize: null,
  coverFileType: null,
  content: [] as ContentItem[],
});

export type NewChannel = ReturnType<typeof createForm>;

export const toRecord = ({ content, ...fields }: NewChannel) => ({ ...fields, ...toPlaces(content) });
