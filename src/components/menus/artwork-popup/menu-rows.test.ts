/*
 * Checks which rows the menu offers to different people in different places. Each case overrides
 * parts of a default menu and viewer, then compares the row names joined by spaces, so their order
 * matters as much as their presence.
 */
import { createArtwork, createChannel } from '@/view-models/testing/records';

import type { AWPopupProps } from './props';
import { getArtworkMenuRows, type Viewer } from './menu-rows';

/**
 * Has to equal the uploader's ID in the records that `createArtwork` makes. The default viewer has
 * ID 2 and so is not the uploader.
 */
const OWNER = 1;
const portfolio = { context: 'MY_AREA_PORTFOLIO' };
/**
 * Only the presence of these handlers matters, since the rows are listed but not pressed.
 */
const queue = { removeArtworkFromQueue: jest.fn(), clearAllPlayerQueue: jest.fn() };
const selection = { toggleSectionArtworks: jest.fn(), toggleListArtworks: jest.fn() };

const rowsFor = (menu: Partial<AWPopupProps>, viewer: Partial<Viewer> = {}) =>
  getArtworkMenuRows(
    { isOpen: true, onClose: jest.fn(), awInfo: createArtwork(), ...menu },
    { userId: 2, isSaved: false, hasAppleTV: false, ...viewer },
  ).join(' ');

// The consignee's case combines the most conditions: processing removes the playing, queue and
// playlist rows, a status other than READY removes `transfer`, hidden content removes both share
// rows, and `delete` is left to the uploader.
it.each<[string, Partial<AWPopupProps>, Partial<Viewer>, string]>([
  ['a member', {}, {}, 'artworkPage artistPage playOnScreen favorite addToQueue addToPlaylist share shareQR'],
  [
    'a visitor, in a channel',
    { isUserAuthorized: false, chInfo: createChannel() },
    { userId: undefined },
    'artworkPage channelPage playOnScreen favorite addToQueue addToPlaylist share shareQR',
  ],
  [
    'the uploader, in the portfolio',
    portfolio,
    { userId: OWNER },
    'edit transfer delete artworkPage playOnScreen addToQueue addToPlaylist share shareQR',
  ],
  [
    'a consignee, of a hidden work that is still in process',
    { ...portfolio, awInfo: createArtwork({ is_consignee: true, status: 'PENDING', visible: false }) },
    {},
    'edit artworkPage favorite',
  ],
  [
    'the uploader who saved the work, on its page',
    { isFromInfo: true },
    { userId: OWNER, isSaved: true },
    'artistPage playOnScreen favorite addToQueue addToPlaylist share shareQR',
  ],
  [
    'the in-app player',
    { player: true, ...portfolio, ...queue, ...selection },
    {},
    'artworkPage playOnScreen favorite selectSection selectQueue removeFromQueue clearQueue addToPlaylist share shareQR',
  ],
  [
    'the remote of an Apple TV',
    { player: true, aaTVPlayer: true, isSimpleQueueMode: true, ...queue, ...selection },
    { hasAppleTV: true },
    'artworkPage artistPage playOnScreen favorite removeFromQueue addToPlaylist share shareQR download',
  ],
])('offers what fits: %s', (_, menu, viewer, rows) => {
  expect(rowsFor(menu, viewer)).toBe(rows);
});
