/*
 * Covers what screens show of a work: the file to play, the placeholder, prices, editions,
 * duration, tags, rotation and age rating. Several answers depend on whether someone is signed in,
 * which the helpers read from the shared store at the time of the call. The tests therefore start
 * as a visitor, and some sign in halfway by dispatching `setUserData` and then ask again.
 */
import type { Artwork } from '@/models/artwork';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { formatArtwork, getArtworkDuration, getEditionsText, getRelatedTags } from './artwork';
import { getArtworkImage, getPreviewFile, isVideoInArtTour, isVideoPreview } from './artwork-media';
import { getAngle, isAwRotated } from './artwork-rotation';
import { isSensitive } from './is-sensitive';
import { createArtwork } from './testing/records';

// Without the reset, a user signed in by one test would still be there in the next and turn its
// visitor cases into member cases. `void` drops the result of the dispatch, so the hook returns
// nothing.
beforeEach(() => void store.dispatch(reset()));

const FILES = {
  preview: 'https://x/wm.mp4',
  preview_hls: 'https://x/wm.m3u8',
  preview_original: 'https://x/clean.mp4',
  preview_original_hls: 'https://x/clean.m3u8',
};

// The last two columns are the file expected for a visitor and for a member. In the third row a
// stream is preferred but only the watermarked one exists: the member gets the clean mp4, as being
// clean counts for more than being a stream.
it.each<[string, Partial<Artwork>, boolean, string, string]>([
  ['all files', FILES, false, 'wm.mp4', 'clean.mp4'],
  ['all files, streams first', FILES, true, 'wm.m3u8', 'clean.m3u8'],
  ['no clean stream', { ...FILES, preview_original_hls: undefined }, true, 'wm.m3u8', 'clean.mp4'],
  ['nothing clean', { preview: FILES.preview }, true, 'wm.mp4', 'wm.mp4'],
])('shows visitors the watermark and members the clean file: %s', (_, files, preferHls, visitor, member) => {
  const artwork = createArtwork(files);
  expect(getPreviewFile(artwork, preferHls)).toBe(`https://x/${visitor}`);
  // The same record gives another file from here on, because the sign-in state is not part of the
  // artwork.
  store.dispatch(setUserData({ id: 5 }));
  expect(getPreviewFile(artwork, preferHls)).toBe(`https://x/${member}`);
});

it('tells films by their name to visitors and by their codec to members', () => {
  const film = createArtwork({ preview: 'a.mp4', preview_original: 'a.mp4' });
  expect(
    ['a.jpg', 'a.zip', '', 'a.mp4', 'a.PNG'].map((preview) => isVideoPreview({ ...film, preview })),
  ).toEqual([false, false, false, true, true]);
  const inTour = (fields: Partial<Artwork>) => isVideoInArtTour({ ...film, ...fields });
  // The fixture's own tour preview is an image, so the first is no film. An empty one falls back
  // to `isVideoPreview`, which goes by the name a.mp4.
  expect([inTour({}), inTour({ preview_art_tour: '' })]).toEqual([false, true]);
  store.dispatch(setUserData({ id: 5 }));
  // For a member with an original file the name no longer counts: this film has no `video_codec`,
  // so the answer turns to false.
  expect(isVideoPreview(film)).toBe(false);
});

it.each([
  ['//h/1.jpg', false, 'READY', 'http://h/1.jpg'],
  ['https://h/1.jpg', false, undefined, 'https://h/1.jpg'],
  ['//h/1.jpg', false, 'PENDING', 'processing'],
  ['//h/1.jpg', false, 'UPLOAD_ABORTED', 'canceled'],
  ['', true, 'READY', 'zip'],
  ['', false, 'READY', 'placeholder'],
] as const)('%j (zip: %s) in the state %s shows %s', (path, isZip, status, expected) => {
  // The state is looked at before the path: a PENDING work shows the processing picture although
  // it has a thumbnail. With no state at all the thumbnail is used.
  expect(JSON.stringify(getArtworkImage(path, isZip, status))).toContain(expected);
});

it('writes prices, editions and times as people read them', () => {
  const priceOf = (price: number, currency?: string) =>
    formatArtwork(createArtwork({ price, currency })).price;
  // A missing currency falls back to the pound sign, and a price of 0 gives null instead of "$0".
  expect([priceOf(1500, 'USD'), priceOf(9, 'EUR'), priceOf(9), priceOf(0, 'USD')]).toEqual([
    '$1500',
    '€9',
    '£9',
    null,
  ]);

  const editions = [2, 5].map((edition_number) => ({ id: edition_number, edition_number }));
  expect(getEditionsText({ total_copies: 10, editions })).toBe('Edition of 10');
  expect(getEditionsText({ total_copies: 10, editions }, true)).toBe('Edition 2, 5 of 10');
  expect(getEditionsText({ total_copies: 0, editions })).toBeNull();

  const lasting = (video_duration: string) =>
    getArtworkDuration(createArtwork({ file_metadata: { media_type: 'VIDEO', video_duration } }));
  expect(['00:03:20', '01:03:20', ''].map(lasting)).toEqual(['03:20', '01:03:20', undefined]);
});

it('names the genre and the categories among the tags', () => {
  const artwork = createArtwork({ tags: [{ text: 'sea' }], extra_metadata: { style: 'AB' }, category: 'KA' });
  expect(getRelatedTags(artwork).map(({ text }) => text)).toEqual(['sea', 'Abstract', 'Kinetic Art']);
});

it('turns only works that are meant for portrait', () => {
  const angles = [1, 2, 3, 4].map((portrait_submode) => ({ portrait_mode: true, portrait_submode }));
  // The order is not that of the angles: submode 2 turns by 270 degrees and submode 3 by 90. These
  // two also swap width and height, as the next line checks.
  expect(angles.map(getAngle)).toEqual([0, 270, 90, 180]);
  expect(angles.map(isAwRotated)).toEqual([false, true, true, false]);
  expect(getAngle({ portrait_submode: 2 })).toBe(0);
});

it('covers what is rated beyond a person’s level', () => {
  const covered = (level: 'ALL' | 'E' | 'T' | 'M' | 'A') =>
    (['E', 'T', 'M', 'A'] as const).filter((rating) => isSensitive(level, rating)).join('');
  // Each string lists the ratings covered at that level. A rating equal to the level stays open,
  // so T covers only M and A; ALL covers the same as E.
  expect((['ALL', 'E', 'T', 'M', 'A'] as const).map(covered)).toEqual(['TMA', 'TMA', 'MA', 'A', '']);
});
