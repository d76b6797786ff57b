import type { Channel } from '@/models/channel';
import { createArtwork } from '@/view-models/testing/records';

import { groupRecentlyPlayed } from './recent-rows';

const channel = (id: number, type: Channel['type'], user_id: number) =>
  ({ id, type, creator: { user_id } }) as Channel;

it('heads works and each kind of channel, of which an own artcast is a playlist and an own catalogue is not', () => {
  const channels = [channel(1, 'AC', 7), channel(2, 'CT', 7), channel(3, 'AC', 8), channel(4, 'AC', 7)];
  const rows = groupRecentlyPlayed([createArtwork({ id: 9 })], channels, 7);
  expect(rows.map((row) => row.heading ?? row.key)).toEqual([
    'Recently Played Artworks (1)',
    'artwork-9',
    'Recently Played Artcasts (1)',
    'channel-3',
    'Recently Played Catalogs (1)',
    'channel-2',
    'Recently Played Playlists (2)',
    'channel-1',
    'channel-4',
  ]);
  expect(groupRecentlyPlayed([], [], 7)).toEqual([]);
});
