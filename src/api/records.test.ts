/*
 * Feeds malformed records to `readRecord` and `readRecords` and checks what is left of them:
 * broken entries cost only themselves, mistyped fields get defaults or are removed, and a
 * shortened list can be told by `isWhole`. The last group takes a well-filled work and channel,
 * breaks them in the ways that `breakEach` yields, and passes what was read to the view models, so
 * that a fault that would crash a screen is reported by name.
 */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getChannelsForFeaturedCarousel } from '@/models/channel-artworks';
import { breakEach } from '@/models/testing/break-each';
import { isWhole } from '@/platform/sent-json';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';
import { formatArtwork, getArtworkDuration, getEditionsText } from '@/view-models/artwork';
import { getArtworkActions } from '@/view-models/artwork-actions';
import { getPreviewFile, isVideoInArtTour } from '@/view-models/artwork-media';
import { formatChannel, getRelatedTags } from '@/view-models/channel';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { readRecord, readRecords } from './records';

const sent = (record: unknown) => record as never;
/**
 * None has a usable id: it must be a number or a text that isn't empty, so an id of 0 would pass.
 */
const broken = [null, 7, 'text', {}, { id: null }, { id: '' }].map(sent);

test('what is no record costs its own place, in the lists of channels and sets too', () => {
  const set = { id: 3, name: 'Set', artworks: [null, createArtwork({ id: 4 })] };
  const channel = { ...createChannel(), artworks: [...broken, createArtwork()], collections: [null, set] };
  // A total that wasn't sent is counted after the inner lists have been checked: the channel's own
  // work and work 4 in the set make 2.
  expect(readRecords('channel', [...broken, sent(channel)])).toEqual([
    createChannel({
      total_artworks: 2,
      artworks: [createArtwork()],
      collections: [{ ...set, artworks: [createArtwork({ id: 4 })] }],
    }),
  ]);
  expect(readRecord('theme', sent({ name: 'No id' }))).toBeUndefined();
});

test('a list that lost entries here is known as one, so that nobody writes it back', () => {
  const tags = (list: unknown) => readRecord('channel', sent({ id: 1, tags: list }))?.tags;
  const sky = { text: 'sky' };
  // 'sea' is dropped because it is no object, and `{ name: 'sea' }` because it has no text. A bare
  // text in place of the list gives an empty list that isn't whole, rather than undefined, which
  // would mean that no tags were sent.
  expect(
    [[sky], ['sea', sky], [{ name: 'sea' }, sky], 'sea'].map(tags).map((list) => [list, isWhole(list)]),
  ).toEqual([
    [[sky], true],
    [[sky], false],
    [[sky], false],
    [[], false],
  ]);
  expect(isWhole(readRecords('artwork', [...broken, createArtwork()]))).toBe(false);
});

test('what screens count on is there', () => {
  // Defaults are filled in field by field, also inside objects: the artist keeps the url and only
  // gets a new name. Fields without a default, such as `visible`, pass through.
  expect(
    readRecord(
      'artwork',
      sent({ id: 1, title: 7, artist: { url: 'ada', display_name: null }, visible: true }),
    ),
  ).toMatchObject({
    title: '',
    artist: { url: 'ada', display_name: '' },
    uploader: { display_name: '' },
    file_metadata: {},
    visible: true,
  });
  // These fields have no default, so an object in them becomes undefined, while the plain values
  // beside them stay.
  const details = { file_metadata: { width: {}, height: 9 }, extra_metadata: { created: {}, style: 'AN' } };
  expect(readRecord('artwork', sent({ id: 1, ...details }))).toMatchObject({
    file_metadata: { width: undefined, height: 9 },
    extra_metadata: { created: undefined, style: 'AN' },
  });
  expect(readRecord('set', sent({ id: 1, artworks: null }))).toEqual({ id: 1, name: '', artworks: [] });
  expect(
    readRecord('channel', sent({ id: 1, curated_by: {}, subtitle: 'Art', tags: [{ text: {} }] })),
  ).toMatchObject({
    curated_by: undefined,
    subtitle: 'Art',
    tags: [],
  });
  // Unlike a set, a channel has no default for its works. The field stays absent, so that "not
  // sent" can be told from "has none".
  expect(readRecord('channel', sent({ id: 1 }))).not.toHaveProperty('artworks');
});

test('only a list can be empty', () => {
  expect(readRecords('artwork', [])).toEqual([]);
  expect([undefined, null, {}, 'text'].map((list) => readRecords('artwork', sent(list)))).toEqual(
    Array(4).fill(undefined),
  );
});

describe('whatever a field holds, the record can be shown', () => {
  // Optional fields are filled in so that they can be broken too. A field that the view models
  // start to read should get a value here.
  const artwork = createArtwork({
    tags: [{ text: 'sea' }],
    editions: [{ id: 1, edition_number: 1 }],
    nft_data: {},
    entity_type: 'nft',
    default_preset_actions: [{ id: '3', name: 'rent', parameters: '{}' }],
    display_guidelines: { portrait_mode: true, portrait_submode: 2 },
    educational_file: { visible: true, file_type: 'mp3', path: '//localhost/guide.mp3' },
    currency: 'USD',
    category: 'KA',
    preview_original: '//localhost/original.jpg',
  });
  // Contains the work both directly and in a set, so that the nested records are covered as well.
  const channel = createChannel({
    creator: { user_id: 1, display_name: 'Ada', profile_path: '//localhost/ada.jpg' },
    tags: [{ text: 'sea' }],
    cover: { path: '//localhost/cover.jpg' },
    cover_extra: [{ path: '//localhost/more.jpg' }],
    categories: [{ code: 'KA' }],
    artworks: [artwork],
    collections: [{ id: 2, name: 'Set', artworks: [artwork] }],
    display_guidelines: {},
    commercial_rule: 'sell',
  });

  /** The faults that make `show` throw. */
  function findFaults<K extends 'artwork' | 'channel'>(
    kind: K,
    record: K extends 'artwork' ? Artwork : Channel,
    show: (read: K extends 'artwork' ? Artwork : Channel) => void,
  ): string[] {
    // Collects the faults instead of stopping at the first: a variant that can be shown adds
    // nothing, one that throws adds its name and the error.
    return [...breakEach(record)].flatMap(([fault, broken]) => {
      try {
        show(readRecord(kind, sent(broken)) as never);
        return [];
      } catch (error) {
        return `${fault}: ${String(error)}`;
      }
    });
  }

  test('a work', () => {
    // Signed-in people see the original file.
    store.dispatch(setUserData({ id: 5 }));
    const faults = findFaults('artwork', artwork, (read) => {
      formatArtwork(read);
      getEditionsText(read, true);
      getArtworkDuration(read);
      // Calling a text method on the result makes the test fail when the preview file is no text,
      // which the bare call could let pass.
      getPreviewFile(read).endsWith('.zip');
      isVideoInArtTour(read);
      // Only the work is broken here; the channel goes in intact, and 5 is the person signed in
      // above.
      getArtworkActions(read, channel, 5);
    });
    expect(faults).toEqual([]);
  });

  test('a channel', () => {
    const faults = findFaults('channel', channel, (read) => {
      formatChannel(read, null);
      getRelatedTags(read);
      getChannelsForFeaturedCarousel([read]);
    });
    expect(faults).toEqual([]);
  });
});
