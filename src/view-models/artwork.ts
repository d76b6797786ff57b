/*
 * Turns the service's record of a work into values that screens can show directly. `formatArtwork`
 * gathers most of them in one object and leaves the choice of picture, file and rotation to the
 * media and rotation helpers. Tags, editions and duration have functions of their own, which need
 * only parts of the record. Since the preview depends on who is signed in, a formatted work should
 * be built again after signing in or out.
 */
import { getIsProd } from '@/environment/environment';
import type { Artwork, Edition, Tag } from '@/models/artwork';
import { currencyTypes, genreTypes, mediaCategories } from '@/models/artwork-codes';
import { translate } from '@/strings/translate';

import { getArtworkImage, getPreviewFile, isProcessing, isVideoPreview } from './artwork-media';
import { isAwRotated, isPortrait } from './artwork-rotation';

/** What every screen shows of a work, built from the service's record. */
export function formatArtwork(artwork: Artwork) {
  const { file_metadata, extra_metadata, display_guidelines, price, currency } = artwork;
  const isZip = artwork.filename.endsWith('.zip');
  // An unknown or missing currency is shown in pounds, while `currency` itself is passed on as it
  // came.
  const moneySign = currencyTypes.find(({ id }) => id === currency)?.currencySymbol ?? '£';
  const mediaTypes: Partial<Record<string, string>> = translate('artworkPage.mediaCategories');

  // Outside production the title carries the id. A price of 0 makes `price` null, but
  // `numericalPrice` stays 0, so use the latter for sums. `createdAt` is the part after the first
  // slash: "05/2020" gives "2020", and a date without a slash gives undefined.
  return {
    image: getArtworkImage(artwork.thumbnail_path, isZip, artwork.status),
    previewFile: getPreviewFile(artwork),
    title: getIsProd() ? artwork.title : `${artwork.title} - ${artwork.id}`,
    artist: artwork.artist,
    price: price ? `${moneySign}${price}` : null,
    currency,
    numericalPrice: price,
    moneySign,
    file_metadata,
    isVideo:
      ['VIDEO', 'ANIM_GIF'].includes(file_metadata.media_type) || artwork.preview_file.file_type === 'mp4',
    isVideoPreview: isVideoPreview(artwork),
    isPortrait: isPortrait(display_guidelines),
    isRotated: isAwRotated(display_guidelines),
    displayGuidelines: display_guidelines,
    mediaType: mediaTypes[artwork.category ?? ''],
    manual_duration: extra_metadata.manual_duration,
    medium_primary: extra_metadata.medium_primary,
    createdAt: artwork.creation_date.split('/')[1],
    restricted: artwork.restricted,
    description: artwork.description,
    saleType: artwork.sale_type,
    isProcessing: isProcessing(artwork.status),
    educationalData: artwork.educational_file,
    hasCover: typeof artwork.cover_file === 'object' && artwork.cover_file !== null,
  };
}

/** The work's own keywords, then its genre and its media categories. */
export function getRelatedTags({ tags, extra_metadata, category, other_categorization_id }: Artwork): Tag[] {
  const named = [
    genreTypes.find(({ id }) => id === extra_metadata?.style),
    mediaCategories.find(({ id }) => id === category),
    mediaCategories.find(({ id }) => id === other_categorization_id),
  ];
  // Codes found in neither list are left out instead of giving an empty tag.
  return [...(tags ?? []), ...named.flatMap((found) => (found ? [{ text: found.text }] : []))];
}

/** "Edition of 10", or with `listNumbers` "Edition 2, 5 of 10"; `isCounted` uses the plural for several editions. */
export function getEditionsText(
  { total_copies, editions = [] }: { total_copies?: number | string; editions?: Edition[] },
  listNumbers = false,
  isCounted = false,
): string | null {
  // Written as a negated comparison so that a missing total, which becomes NaN, also gives null.
  // Totals may come as text: "10" passes.
  if (!(Number(total_copies) > 0)) return null;
  const { edition, editions: several, of } = translate('artworkPage');
  const numbers =
    listNumbers && editions.length ? `${editions.map((e) => e.edition_number).join(', ')} ` : '';
  // The translated word brings its own trailing space, and so does `numbers`: "Edition " + "2, 5 "
  // + "of" + " 10". A translation without that space would run the words together.
  return `${isCounted && editions.length > 1 ? several : edition}${numbers}${of} ${total_copies}`;
}

/** "03:20", or "01:03:20" from an hour on. */
export function getArtworkDuration({ file_metadata }: Artwork): string | undefined {
  // Only a leading "00:" is cut, so "00:00:45" becomes "00:45". The `||` turns an empty duration
  // into undefined.
  return file_metadata.video_duration?.replace(/^00:/, '') || undefined;
}
