import type { ArtworkStatus, ArtworkType } from './artwork-codes';

export type AgeRating = 'E' | 'T' | 'M' | 'A';

export interface Tag {
  text: string;
}

/**
 * How a display rotates the work. `portrait_submode` is the side of the file that is up: 1 top, 2 right, 3
 * left, 4 bottom.
 */
export interface DisplayGuidelines {
  portrait_mode?: boolean;
  portrait_submode?: number;
  landscape_mode?: boolean;
}

export interface ArtworkArtist {
  user_id?: number;
  display_name: string;
  first_name?: string;
  last_name?: string;
  profile_path?: string;
  url?: string;
  /** As in `Member`: only the first one counts. */
  titles?: string[];
}

export interface ArtworkUploader {
  user_id: number;
  display_name: string;
  url?: string;
  visible?: boolean;
  profile_path?: string;
}

export interface FileMetadata {
  media_type: 'VIDEO' | 'STILL_IMAGE' | 'STILL_IMAGE_JPEG2000' | 'ANIM_GIF' | 'INTERACTIVE_ZIP';
  width?: number;
  height?: number;
  video_fps?: number;
  video_codec?: string;
  /** HH:MM:SS */
  video_duration?: string;
}

export interface Edition {
  id: number;
  edition_number: number;
  serial_number?: string;
  purchased_user_id?: number | null;
  purchased_date?: string;
  unavailable?: boolean;
  /** YYYY-MM-DD hh:mm:ss */
  modified?: string;
}

export interface NftData {
  is_owner?: boolean;
  is_creator?: boolean;
  is_following?: boolean;
  creator_address?: string;
  owner_address?: string;
  metadata_link?: string;
  openSea_link?: string;
  etherscan_link?: string;
}

/** A recorded guide to the work. */
export interface EducationalFile {
  visible?: boolean;
  file_type?: string;
  path?: string;
  title?: string;
}

/** An action that a share link or a channel offers with the work; `parameters` is JSON text. */
export interface PresetAction {
  id: string;
  name: string;
  parameters: string;
}

/** A work as the service sends it. Links are protocol-relative ("//host/path") or start with "https://". */
export interface Artwork {
  id: number;
  title: string;
  artist: ArtworkArtist;
  /** Credited when there is no artist. */
  creator?: { display_name: string };
  uploader: ArtworkUploader;
  uploader_type?: string;
  /** The owner. */
  user_id?: number;
  description?: string;
  link?: string;
  status?: ArtworkStatus;
  /** YYYY-MM-DD hh:mm:ss */
  created?: string;
  /** MM/YYYY */
  creation_date: string;

  filename: string;
  file_metadata: FileMetadata;
  /** Empty when there is none. */
  thumbnail_path: string;
  preview: string;
  preview_hls?: string;
  preview_original?: string;
  preview_original_hls?: string;
  preview_art_tour: string;
  preview_file: { file_type: string };
  preview_wm?: boolean | 0 | 1;
  cover_file?: object | null;
  educational_file?: EducationalFile | null;
  display_guidelines?: DisplayGuidelines;

  extra_metadata: {
    /** The code of the genre. */
    style?: string;
    manual_duration?: number | string;
    medium_primary?: string;
    medium_secondary?: string;
    medium_details?: string;
    artists_proof?: number | string;
    /** When the work was made. */
    created?: string;
  };
  /** The codes of the media categories. */
  category?: string;
  other_categorization_id?: string | null;
  tags?: Tag[];
  restricted?: AgeRating;
  visible: boolean;
  featured?: boolean;

  sale_type?: 'SRB' | 'FRE' | 'FCC' | 'WIP' | 'PRE' | '';
  price?: number | string | null;
  currency?: string;
  hide_price?: boolean;
  total_copies?: number | string;
  purchased_copies?: number | string;
  editions: Edition[];
  loan_price?: number;
  loan_period?: number;
  loan_period_type?: 'D' | 'W' | 'M';
  default_preset_actions?: PresetAction[];
  BusinessRestrictions?: { maxLoans?: number };
  channel_owner_is_consignee?: boolean;

  entity_type?: string;
  nft_data?: NftData | null;

  in_wishlist?: boolean;
  is_accepted?: boolean;
  is_added?: boolean;
  is_appreciated?: boolean;
  is_consignee?: boolean;
  is_loaned?: boolean;
  is_purchased?: boolean;
  purchased_date?: string;
  is_rented?: boolean;

  /** Position in the channel; works and sets are numbered together. */
  order?: number;
  order_in_collection?: number;
  /** Set by the app: the My Area list that the record was loaded with. */
  relatesTo?: ArtworkType;
  /** Set by the app: somebody has taken what the private link offered. */
  isLinkUsedUp?: boolean;
}

/** A named group of works inside a portfolio, a vault or a channel. */
export interface ArtworkSet {
  id: number;
  name: string;
  artworks: Artwork[];
  order?: number;
  creator?: { display_name: string };
  cover?: { path: string } | null;
}
