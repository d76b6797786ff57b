/*
 * Checks how news of one record reaches the copies of it inside a larger structure. News names a
 * kind and an id: with changes it updates the copies, without them it takes the record out of the
 * lists. The tests share the sample `held`, so the function under test must return new objects and
 * leave its input as it was.
 */
import type { Artwork } from './artwork';
import type { Channel } from './channel';
import { withNews } from './record-news';

const work = (id: number, title: string, fields?: Partial<Artwork>) =>
  ({ id, title, artist: { display_name: 'Ada' }, ...fields }) as Artwork;
const [dawn, dusk] = [work(1, 'Dawn'), work(2, 'Dusk', { order: 4 })];
/**
 * The work `dusk`, the set, both channels and the member all have the id 2, so a match by id alone
 * would change the wrong records.
 */
const light = { id: 2, type: 'AC', name: 'Hours', total_artworks: 2 } as Channel;
const playlist: Channel = { ...light, artworks: [dawn, dusk] };
const member = { id: 2, url: 'ada', display_name: 'Ada' };
const held = {
  works: [dawn, dusk, { ...dusk, id: -2 }],
  sets: [{ id: 2, name: 'Studies', artworks: [dusk] }],
  channels: [light, playlist],
  member,
  count: 2,
};

it('changes every copy of the record, keeps its place in each list, and leaves all else the same object', () => {
  // The news brings an order of 9, but the copies keep their own 4. The copy with the id -2
  // follows news of 2 as well.
  const now = withNews(held, { kind: 'artwork', id: 2, changes: { title: 'Night', order: 9 } });
  expect(now.works.map(({ id, title, order }) => [id, title, order])).toEqual([
    [1, 'Dawn', undefined],
    [2, 'Night', 4],
    [-2, 'Night', 4],
  ]);
  expect(now.sets[0].artworks[0].title).toBe('Night');
  expect(now.channels[1].artworks?.[1].title).toBe('Night');
  // `toBe` compares identity: parts that the news doesn't concern must not even be copied.
  expect(now.works[0]).toBe(dawn);
  expect(now.channels[0]).toBe(light);
  expect(now.member).toBe(member);
});

it('keeps what a copy has from the channel that it was read in', () => {
  const offered = { ...dawn, channel_owner_is_consignee: true };
  const changes = { title: 'Noon', channel_owner_is_consignee: false };
  const news = { kind: 'artwork', id: 1, changes } as const;
  // The copy's flag stays true although the news says false; just the title is taken over.
  expect(withNews(offered, news)).toEqual({ ...offered, title: 'Noon' });
});

it('takes what is gone out of every list, and out of the totals', () => {
  const now = withNews(held, { kind: 'artwork', id: 2 });
  // The copy with the id -2 goes too, so one of three works is left.
  expect(now.works).toEqual([dawn]);
  expect(now.sets[0].artworks).toEqual([]);
  expect(now.channels[1]).toMatchObject({ total_artworks: 1, artworks: [dawn] });
  // Both channels go, while the work, the set and the member with the same id stay.
  expect(withNews(held, { kind: 'channel', id: 2 })).toEqual({ ...held, channels: [] });
});

it('gives a channel’s works to copies that have some', () => {
  const changes = { name: 'Blue', total_artworks: 1, artworks: [dawn] };
  const now = withNews(held.channels, { kind: 'channel', id: 2, changes });
  // `light` came without works and gets the new name and total but no list; `playlist` had a list
  // and gets the new one.
  expect(now).toEqual([
    { ...light, name: 'Blue', total_artworks: 1 },
    { ...playlist, ...changes },
  ]);
});

// In the second case the artist is equal but a new object, so changes have to be compared by
// content.
it.each([
  ['a record that nobody holds', { kind: 'artwork', id: 7, changes: { title: 'Night' } }],
  ['nothing new', { kind: 'artwork', id: 2, changes: { ...dusk, artist: { ...dusk.artist } } }],
  ['the end of a record that nobody holds', { kind: 'member', id: 1 }],
] as const)('stays the same object after news of %s', (_, news) => {
  expect(withNews(held, news)).toBe(held);
});
