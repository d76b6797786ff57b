/*
 * Checks which rows the channel menu shows, and in which order, for different channels, viewers
 * and places of opening. Each case of the table overrides parts of a fully loaded default content
 * and is compared as one string of row names. Two further tests cover the helpers that hold back
 * the playing work and compare a queue's section with its channel.
 */
import { createArtwork, createChannel } from '@/view-models/testing/records';

import type { ChPopupProps } from './props';
import { getChannelMenuRows } from './menu-rows';
import { holdSameWorks, withoutPlaying } from './works-off-the-queue';

const artworks = [createArtwork({ id: 1 }), createArtwork({ id: 2 })];
const artcast = createChannel({ type: 'AC', artworks });
const catalog = createChannel({ type: 'CT', artworks });
/**
 * Default content of each case: everything loaded and no channel, so a case that needs a channel
 * has to pass one.
 */
const whole = { artworks, isLoaded: true, isWhole: true };
const queue = {
  player: true,
  removeArtworkFromQueue: () => {},
  toggleSectionArtworks: () => {},
  toggleListArtworks: () => {},
  clearAllPlayerQueue: () => {},
};

/**
 * Has to equal the creator's user_id in the records of createChannel, or the managing rows would
 * be missing from the owner's cases.
 */
const OWNER = 1;
const OTHER = 5;
const MANAGING = 'edit transfer delete';
const FOR_ALL = 'addToQueue addToPlaylist share shareQR';

it.each<[string, Partial<ChPopupProps>, Partial<Parameters<typeof getChannelMenuRows>[1]>, number, string]>([
  ['an artcast in a list', {}, { channel: artcast }, OTHER, `channelPage save playOnScreen ${FOR_ALL}`],
  [
    'an artcast that has not come yet',
    {},
    { channel: artcast, isLoaded: false, isWhole: false },
    OTHER,
    'channelPage save share shareQR',
  ],
  [
    'an artcast of which only the first works are known',
    {},
    { channel: artcast, isWhole: false },
    OTHER,
    'channelPage save share shareQR',
  ],
  ['an artcast on its page', { isFromInfo: true }, { channel: artcast }, OTHER, `save ${FOR_ALL}`],
  ['a catalogue', {}, { channel: catalog }, OTHER, `channelPage ${FOR_ALL}`],
  [
    'a hidden catalogue',
    {},
    { channel: { ...catalog, visible: false } },
    OTHER,
    'channelPage addToQueue addToPlaylist',
  ],
  ['one’s own catalogue elsewhere', {}, { channel: catalog }, OWNER, `channelPage ${FOR_ALL}`],
  [
    'one’s own catalogue',
    { context: 'MY_AREA_CATALOGS' },
    { channel: catalog },
    OWNER,
    `${MANAGING} channelPage ${FOR_ALL}`,
  ],
  [
    'one’s own among the saved artcasts',
    { context: 'MY_AREA_ARTCASTS', isFromInfo: true },
    { channel: artcast },
    OWNER,
    `edit transfer save ${FOR_ALL}`,
  ],
  [
    'loose works of the queue',
    { ...queue, isCustomQueue: true },
    {},
    OTHER,
    'removeFromQueue selectSection selectQueue clearQueue playOnScreen addToPlaylist',
  ],
  [
    'a section of a TV’s queue without selection',
    { ...queue, isAATV: true, isSimpleQueueMode: true },
    { channel: catalog },
    OTHER,
    'channelPage removeFromQueue addToPlaylist share shareQR',
  ],
])('the menu of %s', (_, menu, content, userId, rows) => {
  // The catalogue in data doesn't affect the result: the rows are read from content.channel, even
  // in the cases of artcasts.
  const props = { isOpen: true, onClose: () => {}, data: catalog, ...menu };
  expect(getChannelMenuRows(props, { ...whole, ...content }, { userId, isSubscribed: false }).join(' ')).toBe(
    rows,
  );
});

it('keeps the playing work in the queue, also when ids come as texts', () => {
  // Gives the ids that may be removed from a section with works 1 and 2. Work 2 is held back only
  // if the section's channel matches as well: 9 matches '9', and undefined matches null, but 9
  // doesn't match null.
  const left = (channelId?: number, playing = {}) =>
    withoutPlaying(artworks, channelId, playing).map(({ id }) => id);
  expect(left(9, { artworkId: '2', channelId: '9' })).toEqual([1]);
  expect(left(9, { artworkId: 2, channelId: null })).toEqual([1, 2]);
  expect(left(undefined, { artworkId: 2, channelId: null })).toEqual([1]);
});

// The channel has work 1 on its own and work 2 in a set. A flat section with 1 and 2 has the same
// two ids; without the set only 1 is left, so the sizes differ.
it('knows a channel again whose sets the queue took apart, but not one that lost works', () => {
  const [work, studyOfSet] = artworks;
  const stored = {
    ...artcast,
    artworks: [work],
    collections: [{ id: 1, name: 'Studies', artworks: [studyOfSet] }],
  };
  expect(holdSameWorks({ ...stored, artworks, collections: [] }, stored)).toBe(true);
  expect(holdSameWorks({ ...stored, collections: [] }, stored)).toBe(false);
});
