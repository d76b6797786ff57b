/** The values of the form for a work, and the record that it sends. */
import isEqual from 'fast-deep-equal';

import type { AgeRating, Artwork, DisplayGuidelines, Tag } from '@/models/artwork';
import { translate } from '@/strings/translate';

/** Sent back unchanged, as the service expects them. */
type PassedOn =
  | 'original_work_filename'
  | 'allow_videowall'
  | 'preview_qtype'
  | 'blockchain_id'
  | 'private_comments'
  | 'allowed_loans'
  | 'credit_line_1'
  | 'credit_line_2'
  | 'default_loan_price_level'
  | 'default_loan_period'
  | 'cloud_source'
  | 'engine_tasks_priority'
  | 'uploader_cognito_id';
type PassedOnMetadata =
  'artist_bio' | 'artist_country' | 'artist_gallery_name' | 'audio_description' | 'show_manual_duration';

/**
 * The added fields are optional and unknown because toArtworkRecord only copies them, without
 * looking inside. A field that has to be interpreted needs a real type first.
 */
export type EditedArtwork = Artwork & { [Field in PassedOn]?: unknown } & {
  extra_metadata: { [Field in PassedOnMetadata]?: unknown };
  /**
   * Only the filename is used: it goes out as `coverFilename`, or as undefined if there is no
   * cover file.
   */
  cover_file?: { filename?: string } | null;
};

/**
 * What the inputs edit, with numbers as the text that was typed, so an empty field stays distinct
 * from 0. toArtworkForm builds this shape from a work, and toArtworkRecord and toEditedArtwork
 * turn it back into a work's fields.
 */
export interface ArtworkForm {
  visible: boolean;
  firstName: string;
  lastName: string;
  title: string;
  /**
   * Undefined if the stored date has no part after a slash: splitting an empty date gives a single
   * empty part.
   */
  year?: string;
  category?: string;
  genre?: string;
  tags: Tag[];
  link: string;
  description: string;
  guidelines: DisplayGuidelines;
  restricted?: AgeRating;
  terms: Artwork['sale_type'];
  price: string;
  currency: string;
  hidePrice: boolean;
  totalCopies: string;
  /**
   * Has no minimum or maximum in findSaleFaults, so it may stay empty in a sale.
   */
  artistProofs: string;
}

/**
 * Edits to these count as changes only while the terms are for sale. A new field that is sent only
 * for sales belongs here, too, or judgeForm would offer a save that doesn't send it.
 */
const SALE_FIELDS: (keyof ArtworkForm)[] = ['price', 'currency', 'hidePrice', 'totalCopies', 'artistProofs'];
/**
 * Both limits are inclusive: a new price of 100000 passes and 100001 is refused.
 */
const MAX_PRICE = 100_000;
const MAX_COPIES = 10_000;

/** "MM/YYYY" */
const getMonthAndYear = ({ creation_date }: Artwork) => creation_date.split('/');

/**
 * One name is enough; null and empty names count as missing.
 */
export const isArtistKnown = ({ artist }: Artwork) => Boolean(artist.first_name || artist.last_name);

/**
 * Fills gaps with values that inputs can show: empty text, an empty list or object, and USD for a
 * missing currency. toArtworkRecord runs this again on the received record to find out what
 * differs, so the same work must give equal values each time. A value that depends on the time or
 * on chance would make untouched fields look edited.
 */
export const toArtworkForm = (artwork: Artwork): ArtworkForm => ({
  visible: artwork.visible,
  firstName: artwork.artist.first_name ?? '',
  lastName: artwork.artist.last_name ?? '',
  title: artwork.title,
  year: getMonthAndYear(artwork)[1],
  category: artwork.category,
  genre: artwork.extra_metadata.style,
  tags: artwork.tags ?? [],
  link: artwork.link ?? '',
  description: artwork.description ?? '',
  guidelines: artwork.display_guidelines ?? {},
  restricted: artwork.restricted,
  terms: artwork.sale_type,
  price: String(artwork.price ?? ''),
  currency: artwork.currency || 'USD',
  hidePrice: Boolean(artwork.hide_price),
  totalCopies: String(artwork.total_copies ?? ''),
  artistProofs: String(artwork.extra_metadata.artists_proof ?? ''),
});

/**
 * Joins only the names that aren't empty, so a missing first name leaves no space in front of the
 * last name.
 */
const nameOf = ({ first_name, last_name }: Partial<Artwork['artist']>) =>
  [first_name, last_name].filter(Boolean).join(' ');

/** The form's values in the work's own fields: what copies show until the saved work is loaded again. */
export function toEditedArtwork(artwork: Artwork, form: ArtworkForm): Partial<Artwork> {
  const { visible, title, category, tags, link, description, restricted } = form;
  const { price, currency, totalCopies: total_copies, hidePrice: hide_price, artistProofs } = form;
  const { artist, extra_metadata, creation_date } = artwork;
  const names = { first_name: form.firstName, last_name: form.lastName };
  // Compares the joined names, for which null and empty text are the same. An untouched artist
  // thus keeps its object with the received display name, which can differ from the joined names.
  const isRenamed = nameOf(names) !== nameOf(artist);
  // The sale values are spread in only for works for sale. With other terms their keys are absent,
  // so laying the result over a work leaves its price, currency, copies and hidden price as they
  // were. Price and copies are the form's strings here, not numbers.
  return {
    ...{ visible, title, category, tags, link, description, restricted },
    artist: isRenamed ? { ...artist, ...names, display_name: nameOf(names) } : artist,
    creation_date: form.year ? `${getMonthAndYear(artwork)[0]}/${form.year}` : creation_date,
    extra_metadata: { ...extra_metadata, style: form.genre, artists_proof: artistProofs },
    display_guidelines: form.guidelines,
    sale_type: form.terms,
    ...(isForSale(form) && { price, currency, total_copies, hide_price }),
  };
}

/** For portrait, the record also needs which side is up. */
export const toggleArtworkPortrait = (guidelines: DisplayGuidelines): DisplayGuidelines =>
  guidelines.portrait_mode
    ? { portrait_mode: false, landscape_mode: true }
    : { ...guidelines, portrait_mode: true, portrait_submode: guidelines.portrait_submode || 1 };

/** Only these terms have a price and editions. */
export const isForSale = ({ terms }: ArtworkForm) => terms === 'SRB';

/** The errors in price and editions. A stored price above today's limit stays valid until it is changed. */
export function findSaleFaults(form: ArtworkForm, changed: (keyof ArtworkForm)[]) {
  // With other terms nothing is checked, so an empty price doesn't block the save. Callers can
  // still read `price` and `totalCopies` from the empty object and get undefined.
  if (!isForSale(form)) return {};
  const { maxPrice, maxCopies, minAllowed } = translate('editArtwork');
  // The minimum applies to both fields whether or not they were edited; only the maximum depends
  // on `changed`.
  const judge = (field: 'price' | 'totalCopies', max: number, tooMuch: string) => {
    // The comparison is negated so that text which isn't a number is refused as well: it becomes
    // NaN, for which a test of `< 1` would be false. An empty field becomes 0 and is refused, too.
    if (!(Number(form[field]) >= 1)) return minAllowed;
    return changed.includes(field) && Number(form[field]) > max ? tooMuch : undefined;
  };
  return {
    price: judge('price', MAX_PRICE, maxPrice),
    totalCopies: judge('totalCopies', MAX_COPIES, maxCopies),
  };
}

interface FormState {
  values: ArtworkForm;
  /**
   * Decides both which edits count and whether a maximum applies.
   */
  changed: (keyof ArtworkForm)[];
  /**
   * Fields that broke a rule of their own input. The sale faults aren't expected here, since
   * judgeForm adds them itself.
   */
  invalid: (keyof ArtworkForm)[];
}

/** Whether there are unsaved changes, and whether they can all be saved. */
export function judgeForm({ values, changed, invalid }: FormState) {
  const faults = findSaleFaults(values, changed);
  // One faulty field blocks the whole save, even if it wasn't edited, as when a work without a
  // price is put on sale. `hasChanges` asks for less: one counted edit that isn't faulty, whatever
  // else is wrong.
  const faulty = [...invalid, ...(['price', 'totalCopies'] as const).filter((field) => faults[field])];
  // Under other terms, edits to sale fields are left out because the record wouldn't carry them: a
  // price of 80 typed for a free work leaves this list empty, so there is nothing to save. The
  // terms themselves aren't a sale field, so changing them counts.
  const counting = changed.filter((field) => isForSale(values) || !SALE_FIELDS.includes(field));
  return {
    hasChanges: counting.some((field) => !faulty.includes(field)),
    canSave: counting.length > 0 && faulty.length === 0 && values.title !== '',
  };
}

/** Omits fields without a value, which may only be missing in the response: the service keeps what isn't sent. */
const withoutGaps = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null && value !== '')) as Fields;

/** `changed` are the fields that the user changed: what they emptied may also be missing in the received record. */
export function toArtworkRecord(
  received: EditedArtwork,
  form: ArtworkForm,
  changed: (keyof ArtworkForm)[] = [],
) {
  // Gaps are removed from the record, its metadata and its artist separately, because withoutGaps
  // looks only at direct fields. It drops null and empty text but keeps 0 and false. The type
  // still promises every field, so the compiler won't warn that a removed one now reads as
  // undefined.
  const artwork = withoutGaps(received);
  const metadata = withoutGaps(received.extra_metadata);
  const artist = withoutGaps(received.artist);
  const isSold = isForSale(form);
  // Reads the received record, not the trimmed copy: an empty date is removed there, and splitting
  // undefined would throw. For an empty date the month is empty and falls back to 01 below, so the
  // year 2021 is sent as 01/2021.
  const [month] = getMonthAndYear(received);
  // The baseline for `sent`, built by the same conversion as the form: a price of 12.5 is '12.5'
  // on both sides, so the number 12.5 goes out. Tags and guidelines are compared by content, so a
  // rebuilt but equal list counts as untouched unless `changed` names it.
  const stored = toArtworkForm(received);
  /** The form has numbers and missing values as strings, so unchanged fields are sent as they were received. */
  const sent = (field: keyof ArtworkForm, original: unknown, edited: unknown = form[field]) =>
    isEqual(form[field], stored[field]) && !changed.includes(field) ? original : edited;
  // The currency can't go through `sent`: a missing one is USD both in the form and in the
  // baseline, so it would look untouched and be omitted. Any change to the terms or the price
  // therefore sends the currency along.
  const isRepriced = (['terms', 'price', 'currency'] as const).some((field) => form[field] !== stored[field]);
  // A value of undefined disappears when the record becomes JSON, which is how gaps are left out.
  // Price and copies are keys only for works for sale; with other terms the proofs, the currency
  // and the hidden price go back as they were received.
  return {
    artworkId: artwork.id,
    CollId: '0',
    original_work_filename: artwork.original_work_filename,
    filename: artwork.filename,
    extra_metadata: {
      style: sent('genre', metadata.style),
      artists_proof: isSold ? sent('artistProofs', metadata.artists_proof) : metadata.artists_proof,
      medium_primary: metadata.medium_primary,
      medium_secondary: metadata.medium_secondary,
      medium_details: metadata.medium_details,
      artist_bio: metadata.artist_bio,
      artist_country: metadata.artist_country,
      artist_gallery_name: metadata.artist_gallery_name,
      audio_description: metadata.audio_description,
      show_manual_duration: metadata.show_manual_duration,
      manual_duration: metadata.manual_duration,
    },
    display_guidelines: sent('guidelines', artwork.display_guidelines),
    coCreators: [],
    allow_videowall: artwork.allow_videowall,
    visible: sent('visible', artwork.visible),
    preview_wm: artwork.preview_wm === undefined ? undefined : Number(Boolean(artwork.preview_wm)),
    preview_qtype: artwork.preview_qtype,
    artworkType: artwork.uploader_type,
    artistFirstName: sent('firstName', artist.first_name),
    artistLastName: sent('lastName', artist.last_name),
    blockchain_id: artwork.blockchain_id,
    other_categorization_id: artwork.other_categorization_id,
    private_comments: artwork.private_comments,
    title: sent('title', artwork.title),
    description: sent('description', artwork.description),
    creation_date: sent('year', artwork.creation_date, `${month || '01'}/${form.year}`),
    category: sent('category', artwork.category),
    tags: sent('tags', artwork.tags),
    restricted: sent('restricted', artwork.restricted),
    sale_type: sent('terms', artwork.sale_type),
    currency: isSold && isRepriced ? form.currency : artwork.currency,
    hide_price: isSold ? sent('hidePrice', artwork.hide_price) : artwork.hide_price,
    allowed_loans: artwork.allowed_loans,
    credit_line_1: artwork.credit_line_1,
    credit_line_2: artwork.credit_line_2,
    default_loan_price_level: artwork.default_loan_price_level,
    default_loan_period: artwork.default_loan_period,
    link: sent('link', artwork.link),
    additionalFiles: [],
    cloud_source: artwork.cloud_source,
    engine_tasks_priority: artwork.engine_tasks_priority,
    cognitoId: artwork.uploader_cognito_id,
    isFileChanged: false,
    previewFileUpload: false,
    coverFileUpload: false,
    previewOriginalFilename: null,
    previewSize: null,
    previewFileType: null,
    previewPropertiesChanged: false,
    coverOriginalFilename: null,
    coverFilename: artwork.cover_file?.filename,
    coverSize: null,
    coverFileType: null,
    coverPropertiesChanged: false,
    view: 'mobile',
    ...(isSold && {
      price: sent('price', artwork.price),
      total_copies: sent('totalCopies', artwork.total_copies),
    }),
  };
}
