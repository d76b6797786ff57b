import { translate } from '@/strings/translate';
import { genreTypes, type CodeOption } from './artwork-codes';

/** `genre` and `secondary_genre` of a channel. */
export const genres = genreTypes;

const curationTexts = translate('curationTypes');

/** `curation_type` of a channel: how its curator is credited. New channels start with the first. */
export const curationTypes: readonly CodeOption[] = [
  { id: 'CB', text: curationTexts.createdBy },
  { id: 'CURB', text: curationTexts.curatedBy },
  { id: 'COCBY', text: curationTexts.coCurateddBy },
  { id: 'SB', text: curationTexts.selectedBy },
  { id: 'PB', text: curationTexts.presentedBy },
  { id: 'COF', text: curationTexts.courtesyOf },
  { id: 'OT', text: curationTexts.other },
];

/** The catalog lists of My Area. */
export const CATALOG_KEYS_TO_CONTENT = {
  ALL: 'all',
  CATALOGS: 'catalogs',
  SUBSCRIBED_CATALOGS: 'subscribedCatalogs',
} as const;

/** The artcast lists of My Area. */
export const ARTCASTS_KEYS_TO_CONTENT = {
  ALL: 'all',
  CREATED_ARTCASTS: 'createdArtcasts',
  SUBSCRIBED_ARTCASTS: 'subscribedArtcasts',
} as const;

const typeTexts = translate('channelTypes');

/** `type` of a channel: an artcast plays, a catalog sells. */
export const CHANNEL_TYPES: readonly CodeOption<'AC' | 'CT'>[] = [
  { id: 'AC', text: typeTexts.artcast },
  { id: 'CT', text: typeTexts.catalog },
];

const sortingTexts = translate('channelArtworksSortering');

/** `artwork_sorting_type` of a channel. */
export const CHANNEL_ARTWORKS_SORTING_TYPES: readonly CodeOption<'artwork_order' | 'artist'>[] = [
  { id: 'artwork_order', text: sortingTexts.byOrder },
  { id: 'artist', text: sortingTexts.byArtist },
];
