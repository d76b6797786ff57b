import { translate } from '@/strings/translate';

/** A row of a choice list: the code that the service stores and the label that people read. */
export type CodeOption<Id = string> = { readonly id: Id; readonly text: string };

/** `status` of an artwork: how far its upload has come. */
export const ARTWORK_STATUSES = {
  READY: 'READY',
  PREVIEW_READY: 'PREVIEW_READY',
  UPLOADING: 'UPLOADING',
  UPLOAD_ABORTED: 'UPLOAD_ABORTED',
  UPLOAD_FAILED: 'UPLOAD_FAILED',
  DAMAGED: 'DAMAGED',
  PENDING: 'PENDING',
  FAILED: 'FAILED',
} as const;

export type ArtworkStatus = keyof typeof ARTWORK_STATUSES;

/** The artwork lists of My Area and the filters over them. */
export const ARTWORK_KEYS_TO_CONTENT = {
  ALL: 'all',
  COLLECTED_ARTWORKS: 'collected',
  PURCHASED_ARTWORKS: 'purchased',
  TRANSFERRED_ARTWORKS: 'transferred',
  PORTFOLIO: 'portfolio',
  CONSIGNED: 'consigned',
  VAULT: 'vault',
  FAVORITES: 'favorites',
  ARTWORKS: 'artworks',
  ARTISTS: 'artists',
} as const;

/** `relatesTo` of an artwork in the store: the personal list that it came with. */
export const ARTWORK_TYPES = {
  COLLECTED: 'collected',
  PURCHASED: 'purchased',
  TRANSFERRED: 'transferred',
  CONSIGNED: 'consigned',
  COLLECTION: 'collection',
  PORTFOLIO: 'portfolio',
  VAULT: 'vault',
} as const;

export type ArtworkType = (typeof ARTWORK_TYPES)[keyof typeof ARTWORK_TYPES];

/** `media_type` of an artwork's file. */
export const fileTypes: readonly CodeOption[] = [
  { id: 'VIDEO', text: 'Video' },
  { id: 'STILL_IMAGE', text: 'Still Image' },
  { id: 'STILL_IMAGE_JPEG2000', text: 'Still Image (JPEG)' },
  { id: 'ANIM_GIF', text: 'Animated Gif' },
  { id: 'INTERACTIVE_ZIP', text: 'Zip' },
];

/** `category` of an artwork, and the `code` of a channel's `categories`. */
export const mediaCategories: readonly CodeOption[] = [
  { id: 'MI', text: 'Moving Image' },
  { id: 'VA', text: 'Video Art / Film' },
  { id: 'FG', text: 'Photography' },
  { id: 'CA', text: 'Code Based Art' },
  { id: 'AN', text: 'Animation' },
  { id: 'SD', text: 'Sound Art' },
  { id: 'MM', text: 'Mixed Media' },
  { id: 'SC', text: 'Sculpture' },
  { id: 'KA', text: 'Kinetic Art' },
  { id: 'PT', text: 'Painting' },
  { id: 'DW', text: 'Drawing' },
  { id: 'DG', text: 'Design' },
  { id: 'PR', text: 'Prints & Multiples' },
  { id: 'OT', text: 'Other' },
  { id: 'FL', text: 'Film' },
];

/** `style` in an artwork's extra metadata; `genre` and `secondary_genre` of a channel. */
export const genreTypes: readonly CodeOption[] = [
  { id: '3D', text: '3D' },
  { id: 'AB', text: 'Abstract' },
  { id: 'AN', text: 'Animation' },
  { id: 'AR', text: 'Architecture' },
  { id: 'AD', text: 'Audio' },
  { id: 'CI', text: 'Cinematic' },
  { id: 'CO', text: 'Conceptual' },
  { id: 'CC', text: 'Culture Commentary' },
  { id: 'DC', text: 'Decorative Art' },
  { id: 'DG', text: 'Design' },
  { id: 'DA', text: 'Digital Art' },
  { id: 'DO', text: 'Documentary' },
  { id: 'DD', text: 'Domestic & Domesticity' },
  { id: 'EX', text: 'Experimental' },
  { id: 'XP', text: 'Expressionism' },
  { id: 'FE', text: 'Feminism' },
  { id: 'FI', text: 'Figurative' },
  { id: 'GS', text: 'Gender & Sexuality' },
  { id: 'GN', text: 'Generated' },
  { id: 'GE', text: 'Generative' },
  { id: 'IS', text: 'Installation' },
  { id: 'ID', text: 'Installation Document' },
  { id: 'IN', text: 'Interactive' },
  { id: 'IT', text: 'Interior' },
  { id: 'LN', text: 'Landscape' },
  { id: 'LI', text: 'Light' },
  { id: 'MP', text: 'Mapping' },
  { id: 'MD', text: 'Media' },
  { id: 'MI', text: 'Minimalism' },
  { id: 'NA', text: 'Narrative' },
  { id: 'NU', text: 'Nature' },
  { id: 'NR', text: 'Net Art' },
  { id: 'NM', text: 'New Media' },
  { id: 'OU', text: 'Outsider (Art)' },
  { id: 'PF', text: 'Performance' },
  { id: 'PE', text: 'Periodical' },
  { id: 'PH', text: 'Photorealism' },
  { id: 'PL', text: 'Political' },
  { id: 'PO', text: 'Pop' },
  { id: 'PR', text: 'Portraiture' },
  { id: 'PI', text: 'Post Internet' },
  { id: 'RE', text: 'Realism' },
  { id: 'SC', text: 'Social' },
  { id: 'SL', text: 'Still Life' },
  { id: 'SU', text: 'Surrealism' },
  { id: 'TC', text: 'Technology' },
  { id: 'UR', text: 'Urbanism' },
];

/** `sale_type` of an artwork. Only the first opens the fields of price and edition. */
export const termTypes: readonly CodeOption[] = [
  { id: 'SRB', text: 'Sale, Rent or Broadcasting' },
  { id: 'FRE', text: 'Free' },
  { id: 'WIP', text: 'Work in progress' },
  { id: 'PRE', text: 'Preview only' },
];

export type AgeRestriction = CodeOption & {
  /** Ranks the ratings: an artwork is sensitive for a person whose own filter ranks lower. */
  readonly order: number;
  /** The age that is shown. */
  readonly rate: string;
};

/** `restricted` of an artwork. */
export const ageRestrictedTypes: readonly AgeRestriction[] = [
  { id: 'E', text: '"E" Rated - For everyone, including children', order: 0, rate: '0+' },
  { id: 'T', text: '"T" Rated - Age 13+ only', order: 1, rate: '13+' },
  { id: 'M', text: '"M" Rated - Age 17+ only', order: 2, rate: '17+' },
  { id: 'A', text: '"AO" Rated - Restricted, Age 18+ Adults only', order: 3, rate: '18+' },
];

/** A person's own filter of sensitive content. */
export const userAgeRestrictedTypes: readonly AgeRestriction[] = [
  { id: 'ALL', text: 'Block all artworks marked as sensitive content', order: 0, rate: '0+' },
  ...ageRestrictedTypes,
];

/** `currency` of every price. Disabled ones are listed, but choosing one says that it isn't supported yet. */
export const currencyTypes: readonly (CodeOption & {
  readonly currencySymbol: string;
  readonly disabled: boolean;
})[] = [
  { id: 'USD', text: 'USD', currencySymbol: '$', disabled: false },
  { id: 'EUR', text: 'EUR', currencySymbol: '€', disabled: true },
  { id: 'GBP', text: 'GBP', currencySymbol: '£', disabled: true },
];

/** `periodType` of rentals and loans: "3 month", "$5 / mo". */
export const periods: readonly (CodeOption & {
  readonly additionalText: string;
  readonly shortText: string;
})[] = [
  { id: 'D', text: 'Days', additionalText: 'day', shortText: 'd' },
  { id: 'W', text: 'Weeks', additionalText: 'week', shortText: 'w' },
  { id: 'M', text: 'Months', additionalText: 'month', shortText: 'mo' },
];

const submodeTexts = translate('artworkPortraitSubmodes');

/** `portrait_submode` of an artwork's display guidelines: which side of a portrait artwork's file is up. */
export const ARTWORK_PORTRAIT_SUBMODES: readonly { readonly id: number; readonly label: string }[] = [
  { id: 1, label: submodeTexts.portrait },
  { id: 2, label: submodeTexts.landscapeRightAsTop },
  { id: 3, label: submodeTexts.landscapeLeftAsTop },
  { id: 4, label: submodeTexts.reversePortrait },
];

const currentYear = new Date().getFullYear();

/** The years in which an artwork can have been made, newest first. A list, whatever its name says. */
export const getYearsList: readonly CodeOption[] = Array.from({ length: currentYear }, (_, age) => {
  const year = String(currentYear - age);
  return { id: year, text: year };
});
