import type { DisplayGuidelines, Tag } from '@/models/artwork';
import type { ChannelType, ChannelViewProperties } from '@/models/channel';
import type { Category } from '@/models/theme';

import { type ContentItem, toPlaces } from './channel-content';

/** What the service wants to hear beside what people can choose. */
const UNCHOSEN = {
  password: null,
  curation_type_other: '',
  price: null,
  currency: null,
  download_to_display: true,
  coverFileUpload: false,
  coverOriginalFilename: null,
  coverFilename: null,
  coverSize: null,
  coverFileType: null,
};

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
  curated_by: '',
  curation_type: 'CB',
  hide_prices: false,
  display_guidelines: { landscape_mode: true, portrait_mode: false } as DisplayGuidelines,
  view_properties_json: {
    display_set_titles: false,
    display_artworks_numbers: false,
    artwork_sorting_type: 'artwork_order',
  } as ChannelViewProperties,
  content: [] as ContentItem[],
});

export type NewChannel = ReturnType<typeof createForm>;

export const toRecord = ({ content, ...fields }: NewChannel) => ({
  ...fields,
  ...UNCHOSEN,
  ...toPlaces(content),
});
