/*
 * Checks which buttons the row offers, and in what order, for different people and pages. Each
 * case gives the facts, the user's id and the expected actions joined by spaces, so the right
 * actions in another order also fail.
 */
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { getRowActions, type RowFacts } from './row-actions';

const OWNER = 1;
const OTHER = 2;
const artwork = createArtwork();
const withGuide = createArtwork({
  educational_file: { visible: true, file_type: 'mp3', path: '//localhost/guide.mp3' },
});
/**
 * Only the presence of these callbacks counts here; nothing checks that they are called.
 */
const page = { onEdit: jest.fn(), onTransfer: jest.fn(), onDelete: jest.fn() };

// The undefined id stands for somebody who isn't signed in. Every case runs with `false` as the
// saved state.
it.each<[string, RowFacts, number | undefined, string]>([
  ['a visitor', { artwork }, undefined, 'favorite addTo share shareQR'],
  ['five buttons', { artwork: withGuide }, OTHER, 'favorite addTo audioGuide share shareQR'],
  ['a private link', { artwork: withGuide, isTransfer: true, ...page }, OWNER, 'share shareQR audioGuide'],
  [
    'the uploader, in the portfolio',
    { artwork: withGuide, context: 'MY_AREA_PORTFOLIO', ...page },
    OWNER,
    'addTo audioGuide edit transfer more',
  ],
  // Works can be deleted only from the lists of the person's own works.
  [
    'the uploader, in a playlist',
    { artwork, context: 'MY_AREA_PLAYLISTS', onDelete: page.onDelete },
    OWNER,
    'addTo share shareQR',
  ],
  [
    'the creator of a playlist',
    { channel: createChannel(), onDelete: page.onDelete },
    OWNER,
    'addTo share shareQR delete',
  ],
])('shows the buttons that do something: %s', (_, facts, userId, actions) => {
  expect(getRowActions(facts, false, userId).join(' ')).toBe(actions);
});
