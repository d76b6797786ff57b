/*
 * Checks how a reported status is matched to works, sets and channels, all against one fixed
 * status. The table covers single works by place, the second test whole channels and the search
 * for the playing work.
 */
import type { PlaylistArtwork, PlaylistChannel } from '@/models/display';

import { findPlayingWork, isChannelPlaying, isWorkPlaying } from './playing';

/**
 * The item is negative on purpose: works are compared by absolute value, so -12 has to match work
 * 12.
 */
const status = { CurItem: -12, CurChannel: 4, CurCollection: 55 };

// In the fifth case, set -1 isn't the playing set 55, but a negative set counts as none, so the
// channel decides: 4 equals 4.
test.each([
  ['a work of the channel, of either sign', 12, null, 4, true],
  ['the same work in another channel', 12, null, 5, false],
  ['a work of the playing set, whatever its channel', 12, 55, 5, true],
  ['a work of another set', 12, 56, 4, false],
  ['one whose set has a number below 0', 12, -1, 4, true],
  ['another work', 13, null, 4, false],
])('%s', (_, original_id, setID, parentID, isPlaying) => {
  expect(isWorkPlaying(status, false, { original_id }, { parentID, setID })).toBe(isPlaying);
  // While the player previews a channel, nothing of its own list plays.
  expect(isWorkPlaying(status, true, { original_id }, { parentID, setID })).toBe(false);
});

test('the channel that plays holds the work, or the set that plays with it', () => {
  const work = (id: number) => ({ is_artwork: true, original_id: id }) as PlaylistArtwork;
  const channel = (original_id: number, ...artworks: PlaylistChannel['artworks']) =>
    ({ original_id, artworks }) as PlaylistChannel;
  const set = { is_artwork: false as const, original_id: 55, artworks: [work(12)] };
  expect(isChannelPlaying(status, false, channel(4, work(12)))).toBe(true);
  expect(isChannelPlaying(status, false, channel(4, set))).toBe(true);
  expect(isChannelPlaying(status, false, channel(4, { ...set, original_id: 56 }))).toBe(false);
  expect(isChannelPlaying(status, false, channel(5, work(12)))).toBe(false);
  // Both channels hold work 12, and the later one, 5, is returned.
  expect(findPlayingWork([channel(4, work(12)), channel(5, set)], -12)?.parentID).toBe(5);
  expect(findPlayingWork([channel(4, work(1))], 12)).toBeUndefined();
});
