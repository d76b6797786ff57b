/*
 * Follows a channel from its record to the editor's form and back to the record that is sent, and
 * checks how an edit is merged with a channel that has changed meanwhile. The records mix orders
 * given as numbers and strings, a work and a set with equal ids, and null or absent fields, as the
 * conversions must tell these apart.
 */
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { type ContentItem, keyOf, toggled, without } from './channel-content';
import { mergeForms, toChannelForm, toChannelRecord } from './channel-form';

/**
 * The cast lets a test pass an order as a string, which the Artwork type doesn't allow.
 */
const work = (id: number, order: number | string): Artwork => ({
  ...createArtwork({ id }),
  order: order as number,
});
const set = (id: number, order: number): ArtworkSet => ({ id, order, name: 'Studies', artworks: [] });

test('what the form does not show goes back as it came, and the content in its new order', () => {
  // The service sends some numbers as strings, and a set may have the id of a work.
  const channel = createChannel({
    price: '0',
    curated_by: 'Noa',
    artworks: [work(7, '10'), work(8, '2')],
    collections: [set(7, 3)],
    ...({ coverFilename: 'sea.jpg', created: '2025-01-01' } as Partial<Channel>),
  });
  const form = toChannelForm(channel);
  // Sorted as numbers: 2, 3, 10. Compared as strings, '10' would come before '2'.
  expect(form.content.map(keyOf)).toEqual(['artwork-8', 'set-7', 'artwork-7']);

  // Reversed, the content is work 7, set 7, work 8. They are numbered 1, 2, 3 before being split,
  // so the works get 1 and 3.
  const record = toChannelRecord(channel, { ...form, name: 'Dusk', content: form.content.toReversed() });
  expect(record).toMatchObject({
    channelId: channel.id,
    name: 'Dusk',
    price: null,
    curated_by: 'Noa',
    coverFilename: 'sea.jpg',
    aws: [
      { id: 7, order: 1 },
      { id: 8, order: 3 },
    ],
    cols: [{ id: 7, order: 2 }],
  });
  for (const field of ['id', 'artworks', 'collections', 'content', 'created'])
    expect(record).not.toHaveProperty(field);
});

test('what did not come is not sent, and null goes back as null, unless it was changed', () => {
  const gaps = { description: null, genre: null, display_guidelines: null, theme: undefined };
  const channel = createChannel({
    artworks: [work(7, 1)],
    collections: undefined,
    ...gaps,
  } as unknown as Partial<Channel>);
  const form = { ...toChannelForm(channel), name: 'Dusk' };
  // The form's fields can't show null.
  expect(form).toMatchObject({ description: undefined, display_guidelines: undefined });
  // The JSON round trip drops keys whose value is undefined, so the checks see what would really
  // be sent.
  const send = (edited: typeof form) =>
    JSON.parse(JSON.stringify(toChannelRecord(channel, edited))) as object;
  const { theme: _, ...nulls } = gaps;
  expect(send(form)).toMatchObject({ name: 'Dusk', aws: [{ id: 7, order: 1 }], ...nulls });
  for (const field of ['theme', 'cols']) expect(send(form)).not.toHaveProperty(field);
  // An emptied text counts as a change, so it goes out as '' and not as the original null.
  expect(send({ ...form, description: '' })).toMatchObject({ description: '' });
});

test('a work and a set of one id are two things', () => {
  const items: ContentItem[] = [work(7, 1), set(7, 2)];
  expect(without(items, items[0])).toEqual([items[1]]);
  expect(toggled([items[0]], items[1])).toEqual(items);
  expect(toggled(items, items[0])).toEqual([items[1]]);
});

test('a renamed playlist keeps the works that were added elsewhere meanwhile', () => {
  const forms = [
    { name: 'Dusk', artworks: [work(7, 2)], collections: [set(7, 1)] },
    { name: 'Sea', artworks: [work(7, 1), work(8, 3)], collections: [set(7, 2)] },
    { name: 'Sea', artworks: [work(7, 1), work(8, 3), work(9, 4)], collections: [set(7, 2)], genre: 'A' },
  ].map((fields) => toChannelForm(createChannel(fields)));
  const [edited, opened, now] = forms;
  const merged = mergeForms(edited, opened, now);
  expect(merged).toMatchObject({ name: 'Dusk', genre: 'A' });
  // Work 8 was there when the form was opened and is missing from the edit, so it stays removed.
  // Work 9 is only in the current channel, so it is added at the end. The edit's order, set before
  // work, is kept.
  expect(merged.content.map(keyOf)).toEqual(['set-7', 'artwork-7', 'artwork-9']);
});
