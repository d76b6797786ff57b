/*
 * Times single dispatches to the app's root reducer, without a page or a browser. Each case in
 * `benchStore` names the actions that fill a store and a function that makes the action for each
 * round. `measure` creates a new store for every case, so cases can't affect each other, and
 * returns one typical time. The results are lines of text, and a slow case is marked in its line
 * rather than thrown as an error.
 */
import { legacy_createStore } from 'redux';

import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { AppAction } from '@/store/build-slice';
import { addArtworkToWishlist, removeArtworkFromWishlist, setWishlist } from '@/store/my-area';
import { recordNews } from '@/store/record-news';
import { rootReducer } from '@/store/root-reducer';
import { addArtworkToPlaylist, playNext, setPaused, setPlaylist } from '@/store/video-player';

const ARTWORKS = 5000;
/**
 * Even, as `measure` uses half of it as an index.
 */
const ROUNDS = 200;
const BUDGET = 2;

/**
 * The remainder spreads the works over 90 artists: ids 1, 91 and 181 all belong to artist 1.
 */
const createArtwork = (id: number): Artwork => ({
  id,
  title: `Artwork ${id}`,
  artist: { user_id: id % 90, display_name: `Artist ${id % 90}` },
  uploader: { user_id: id % 90, display_name: `Artist ${id % 90}` },
  creation_date: '04/2021',
  filename: `${id}.mp4`,
  file_metadata: { media_type: 'VIDEO', width: 1920, height: 1080, video_codec: 'h264' },
  thumbnail_path: `//localhost/thumbnails/${id}.jpg`,
  preview: `//localhost/previews/${id}.mp4`,
  preview_art_tour: `//localhost/previews/${id}.mp4`,
  preview_file: { file_type: 'mp4' },
  extra_metadata: { style: 'AB' },
  visible: true,
  editions: [],
});

const artworks = Array.from({ length: ARTWORKS }, (_, index) => createArtwork(index + 1));

const channel: Channel = {
  id: 1,
  type: 'AC',
  name: 'A long artcast',
  url_name: '1-a-long-artcast',
  creator: { user_id: 1, display_name: 'Artist 1' },
  visible: true,
  artworks,
};

/** The median time of a dispatch, in milliseconds. */
function measure(start: AppAction[], createActionOf: (round: number) => AppAction) {
  const store = legacy_createStore(rootReducer);
  start.forEach(store.dispatch);
  // The rounds share one store, so changes add up: a case that adds a work each time starts with
  // 5000 and ends near 5200.
  const times = Array.from({ length: ROUNDS }, (_, round) => {
    // Made before the clock starts, so that building a work isn't counted as part of the dispatch.
    const action = createActionOf(round);
    const begin = performance.now();
    store.dispatch(action);
    return performance.now() - begin;
  });
  // Index 100 of the 200 sorted times, the upper of the two middle ones. A few slow rounds, such
  // as those with a garbage collection, hardly move it.
  return times.sort((a, b) => a - b)[ROUNDS / 2];
}

/** Measures dispatches in a full store; returns lines to print. */
export function benchStore(): string[] {
  // The same works in two forms, loose or inside one channel, so that the cases for both can be
  // compared.
  const looseQueue = setPlaylist({ artworks, channels: [] });
  const channelQueue = setPlaylist({ artworks: [], channels: [channel] });
  // The round gives each dispatch something new to do. `ARTWORKS + 1 + round` runs from 5001 to
  // 5200, ids that the lists don't have yet; `ARTWORKS - round` runs from 5000 down to 4801, ids
  // that they do have, each used once.
  const cases: [name: string, milliseconds: number][] = [
    ['queue: pause', measure([looseQueue], (round) => setPaused(round % 2 === 0))],
    ['queue: next artwork', measure([looseQueue], playNext)],
    ['queue: next artwork of a channel', measure([channelQueue], playNext)],
    [
      'queue: add an artwork',
      measure([looseQueue], (round) => addArtworkToPlaylist(createArtwork(ARTWORKS + 1 + round))),
    ],
    [
      'personal lists: save an artwork',
      measure([setWishlist(artworks)], (round) => addArtworkToWishlist(createArtwork(ARTWORKS + 1 + round))),
    ],
    [
      'personal lists: give up a saved artwork',
      measure([setWishlist(artworks)], (round) => removeArtworkFromWishlist(ARTWORKS - round)),
    ],
    [
      'news of a work that is saved and queued',
      measure([setWishlist(artworks), looseQueue], (round) =>
        recordNews({ kind: 'artwork', id: ARTWORKS - round, changes: { title: `News ${round}` } }),
      ),
    ],
    [
      'news of a work in a queued channel',
      measure([channelQueue], (round) =>
        recordNews({ kind: 'artwork', id: ARTWORKS - round, changes: { title: `News ${round}` } }),
      ),
    ],
    [
      'news of a queued channel',
      measure([channelQueue], (round) =>
        recordNews({ kind: 'channel', id: 1, changes: { ...channel, name: `News ${round}` } }),
      ),
    ],
  ];
  return [
    `A dispatch with ${ARTWORKS} artworks (budget ${BUDGET} ms)`,
    ...cases.map(
      ([name, milliseconds]) =>
        `  ${name.padEnd(42)}${milliseconds.toFixed(3)} ms${milliseconds > BUDGET ? '  over the budget' : ''}`,
    ),
  ];
}

// Prints only when run directly; `bench.ts` imports the function and prints the lines itself.
if (require.main === module) console.log(benchStore().join('\n'));
