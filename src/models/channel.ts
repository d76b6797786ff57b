import type { Artwork, ArtworkSet, DisplayGuidelines, Tag } from './artwork';

/** An artcast or a catalogue. */
export type ChannelType = 'AC' | 'CT';

export interface ChannelCreator {
  user_id: number;
  display_name: string;
  profile_path?: string;
  url?: string;
}

export interface ChannelCover {
  path: string;
  /** A short film of the cover. */
  preview?: string;
  /** A film or a picture for stories and large cards. */
  preview_art_tour?: string;
}

/** A channel as the service sends it. The lighter form, load level 2, may come without its artworks. */
export interface Channel {
  id: number;
  type: ChannelType;
  name: string;
  /** "<id>-<name in the address>" */
  url_name: string;
  subtitle?: string;
  description?: string;
  creator: ChannelCreator;
  /** The owner. */
  user_id?: number;
  curated_by?: string;
  curation_type?: string;
  curation_type_other?: string;
  visible: boolean;
  /** YYYY-MM-DD hh:mm:ss */
  created?: string;
  featured?: boolean;
  /** "auto" when the service subscribed the person by itself. */
  subscription_type?: string;
  is_subscribed?: boolean;
  /** Its place among the channels on sale. */
  market_order?: number;
  total_artworks?: number;
  cover?: ChannelCover | null;
  cover_extra?: ChannelCover[] | null;
  genre?: string;
  secondary_genre?: string;
  theme?: string | null;
  categories?: { code: string }[];
  tags?: Tag[];
  commercial_rule?: 'sell' | 'loan' | 'sell_loan' | 'inquire';
  price?: number | string | null;
  currency?: string;
  password?: string | null;
  hide_prices?: boolean;
  download_to_display?: boolean;
  display_with_watermark?: boolean;
  display_guidelines?: DisplayGuidelines;
  view_properties_json?: ChannelViewProperties;
  artworks?: Artwork[];
  collections?: ArtworkSet[];
}

export interface ChannelViewProperties {
  display_set_titles: boolean;
  display_artworks_numbers: boolean;
  artwork_sorting_type: 'artwork_order' | 'artist';
}

/** A work together with the channel, and the set in it, that it was listed under. */
export type ChannelArtwork = Artwork & { channelID: number; collectionID?: number };
