/*
 * Checks the helpers around a player's list of channels, whose entries are either works or sets of
 * works: finding a work, telling what is shown, and converting a sent channel to the same form.
 */
import type { Channel } from './channel';
import type { PlaylistChannel } from './display';
import {
  convertChannelToPlaylistObject,
  getAWPathInPlaylist,
  isChannelChecked,
  isChannelPartlyChecked,
  isTizenRemoteAwFromSpecialSet,
} from './player-playlist';

const work = (id: number, checked = false) => ({ is_artwork: true, original_id: id, checked });
const set = (id: number, ...artworks: object[]) => ({ is_artwork: false, original_id: id, artworks });
const entries = (...list: object[]) => list as PlaylistChannel['artworks'];

test('a work is found in its channel, or in the set that is named', () => {
  // Work 7 is there twice, directly in the channel and as the second work of set 55, so the set's
  // number decides which path comes back.
  const playlist = [
    { original_id: 1, artworks: entries(work(7), set(55, work(8), work(7))) },
  ] as PlaylistChannel[];
  expect(getAWPathInPlaylist(playlist, 7, 1)).toEqual({ channelIndex: 0, setIndex: false, awIndex: 0 });
  expect(getAWPathInPlaylist(playlist, 7, 1, 55)).toEqual({ channelIndex: 0, setIndex: 1, awIndex: 1 });
  // Without a set number only the channel's direct entries are searched, so work 8, which is only
  // in the set, isn't found.
  expect(getAWPathInPlaylist(playlist, 8, 1)).toBeUndefined();
});

// Sets are flattened before counting: in the second case works 1 and 3 are off and 2 is on, which
// makes the channel both checked and partly checked.
test.each([
  ['all shown', entries(work(1, true), set(5, work(2, true))), true, false],
  ['one of a set shown', entries(work(1), set(5, work(2, true), work(3))), true, true],
  ['none shown', entries(work(1), set(5, work(2))), false, false],
  ['nothing in it', [], false, false],
])('a channel with %s', (_, list, isChecked, isPartlyChecked) => {
  expect(isChannelChecked(list)).toBe(isChecked);
  expect(isChannelPartlyChecked(list)).toBe(isPartlyChecked);
});

test('a sent channel looks like one of the player’s own', () => {
  const artwork = (id: number, order: number) => ({
    id,
    order,
    title: `Work ${id}`,
    artist: { display_name: 'Ada' },
  });
  // Works 2 and 1 are listed against their `order`; the result must follow `order`, with the set's
  // work last.
  const channel = {
    id: 20,
    name: 'Hours',
    type: 'AC',
    artworks: [artwork(2, 2), artwork(1, 1)],
    collections: [{ id: 55, order: 3, artworks: [{ ...artwork(3, 0), order_in_collection: 1 }] }],
  } as unknown as Channel;
  const { artworks, ...rest } = convertChannelToPlaylistObject(channel);
  expect(rest).toMatchObject({ original_id: 20, name: 'Hours', fromDiscover: true, fullData: channel });
  expect(artworks).toMatchObject([
    { original_id: 1, setID: 0, name: 'Work 1', artist: 'Ada', checked: true, is_artwork: true },
    { original_id: 2, setID: 0 },
    { original_id: 3, setID: 55 },
  ]);
});

test('the owner’s own lists have numbers of either sign', () => {
  // The sign is ignored, so -3 counts as 3; 0 and 4 are outside the range 1 to 3.
  expect([-3, 1, 2, 4, 0].map(isTizenRemoteAwFromSpecialSet)).toEqual([true, true, true, false, false]);
});
