import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { QueueChannel } from '@/models/queue';
import { showShortToast } from '@/platform/short-toast';

import { reset, store } from './store';
import { tellChanged, tellGone } from './tell-news';
import {
  addArtworkToPlaylist,
  addChannelToPlaylist,
  addMultipleArtworksToPlaylist,
  clearVideoPlayer,
  mendStoredPlayer,
  playNext,
  playPrevious,
  removeArtwork,
  removeArtworks,
  setAirplayConnected,
  setCurrentVideo,
  setIsAppInBackground,
  setPlaylist,
  setSoundTread,
} from './video-player';

jest.mock('@/platform/short-toast', () => ({ showShortToast: jest.fn() }));

const works = (...ids: number[]) => ids.map((id) => ({ id }) as Artwork);
const channel = (id: number, artworks: Artwork[], collections: ArtworkSet[] = []) =>
  ({ id, type: 'AC', artworks, collections }) as QueueChannel;
const set = (id: number, artworks: Artwork[]) => ({ id, name: `Set ${id}`, artworks });

const player = () => store.getState().videoPlayer;
const queueIds = () => ({
  loose: player().playlist.artworks.map(({ id }) => id),
  channels: player().playlist.channels.map(({ artworks = [] }) => artworks.map(({ id }) => id)),
});
const toasts = () => jest.mocked(showShortToast).mock.calls.map(([text]) => text);

const ADDED = 'Added to Playback Queue';
const CHANNEL_HELD = 'The Channel is already part of the playback queue';
const FILLED = 'Channel in player was filled up.';

beforeEach(() => {
  store.dispatch(reset());
  jest.mocked(showShortToast).mockClear();
});

describe('walking through the queue', () => {
  const loose = works(1, 2);
  // Within a channel: its own works, then those of its sets, each once.
  const channels = [channel(10, works(3), [set(50, works(4, 3))]), channel(20, works(5))];
  const ring: [channel: number | null, artwork: number][] = [
    [null, 1],
    [null, 2],
    [10, 3],
    [10, 4],
    [20, 5],
  ];
  const walk = (from: { awID: number | null; chID?: number | null }, step: typeof playNext, steps = 1) => {
    store.dispatch(setCurrentVideo(from));
    return Array.from({ length: steps }, () => {
      store.dispatch(step());
      return [player().currentChannel, player().currentArtwork];
    });
  };

  test('goes round the loose artworks and every channel, both ways', () => {
    store.dispatch(setPlaylist({ artworks: loose, channels }));
    expect(walk({ awID: 1 }, playNext, 5)).toEqual([...ring.slice(1), ring[0]]);
    expect(walk({ awID: 1 }, playPrevious, 5)).toEqual([...ring].reverse());
  });

  test.each([
    ['channels alone', [], channels, { awID: 5, chID: 20 }, [10, 3], [10, 4]],
    ['channels alone, at the start', [], channels, { awID: 3, chID: 10 }, [10, 4], [20, 5]],
    ['one loose artwork', works(1), [], { awID: 1 }, [null, 1], [null, 1]],
    ['an artwork that has left', loose, channels, { awID: 99 }, [null, 1], [20, 5]],
    ['an artwork that has left, no channels', loose, [], { awID: 99 }, [null, 1], [null, 2]],
    ['a channel that has left', loose, channels, { awID: 3, chID: 99 }, [10, 3], [null, 2]],
    ['the last channel has left', loose, [], { awID: 3, chID: 99 }, [null, 1], [null, 2]],
    ['an empty queue', [], [], { awID: 3, chID: 10 }, [10, 3], [10, 3]],
    ['an empty channel next', works(1), [channel(10, [])], { awID: 1 }, [null, 1], [null, 1]],
  ])('%s', (_, artworks, queued, from, next, previous) => {
    store.dispatch(setPlaylist({ artworks, channels: queued }));
    expect(walk(from, playNext)).toEqual([next]);
    expect(walk(from, playPrevious)).toEqual([previous]);
  });
});

test('artworks are queued once, and the person hears what became of each addition', () => {
  store.dispatch(addArtworkToPlaylist(works(1)[0]));
  store.dispatch(addArtworkToPlaylist(works(1)[0]));
  store.dispatch(addMultipleArtworksToPlaylist(works(2, 1, 2)));
  store.dispatch(addMultipleArtworksToPlaylist(works(2)));
  expect(queueIds().loose).toEqual([1, 2]);
  expect(toasts()).toEqual([ADDED, 'The artwork is already part of the playback queue', ADDED, ADDED]);
});

describe('adding a channel', () => {
  const withSets = channel(10, works(1), [set(50, works(2))]);

  test.each([
    ['that is new', channel(20, works(1)), [[1], [1]], ADDED],
    ['with further artworks', channel(10, works(1, 2, 3)), [[1, 2, 3]], FILLED],
    ['with nothing new', channel(10, works(1)), [[1]], CHANNEL_HELD],
    ['with sets, as the queued one', channel(10, works(9), [set(51, works(8))]), [[1]], CHANNEL_HELD],
  ])('%s', (_, added, channels, text) => {
    store.dispatch(setPlaylist({ artworks: [], channels: [withSets] }));
    store.dispatch(addChannelToPlaylist(added));
    expect(queueIds().channels).toEqual(channels);
    expect(toasts()).toEqual([text]);
  });

  test('on the way to a TV only a new one is worth a word', () => {
    [works(1), works(1), works(1, 2)].forEach((artworks) =>
      store.dispatch(addChannelToPlaylist({ ...channel(10, artworks), forCast: true })),
    );
    expect(queueIds().channels).toEqual([[1, 2]]);
    expect(toasts()).toEqual([ADDED]);
  });
});

test('removing an artwork from a channel turns all sets into plain artworks and drops empty channels', () => {
  const channels = [channel(10, works(1), [set(50, works(2))]), channel(20, works(1)), channel(30, works(1))];
  store.dispatch(setPlaylist({ artworks: works(1), channels }));
  store.dispatch(removeArtwork({ id: 1, channelID: 20 }));
  expect(queueIds()).toEqual({ loose: [1], channels: [[1, 2], [1]] });
  expect(player().playlist.channels[0]).toMatchObject({
    artworks: [{ channelID: 10 }, { channelID: 10, collectionID: 50 }],
    collections: [],
  });
  store.dispatch(removeArtwork({ id: 1 }));
  expect(queueIds()).toEqual({ loose: [], channels: [[1, 2], [1]] });
});

test('many artworks leave at once, each only from where it was picked', () => {
  const channels = [channel(10, works(1, 2)), channel(20, works(1, 2, 3)), channel(30, works(1))];
  store.dispatch(setPlaylist({ artworks: works(1, 2), channels }));
  const entries = [{ id: 1 }, { id: 2, channelID: 10 }, { id: 1, channelID: 20 }, { id: 3, channelID: 20 }];
  store.dispatch(removeArtworks([...entries, { id: 1, channelID: 30 }]));
  expect(queueIds()).toEqual({ loose: [2], channels: [[1], [2]] });
});

describe('a work that leaves the queue while it plays', () => {
  const queue = { artworks: works(1, 2), channels: [channel(10, works(3, 4))] };
  const play = (awID: number, chID: number | null = null) => {
    store.dispatch(setPlaylist(queue));
    store.dispatch(setCurrentVideo({ awID, chID }));
  };

  test.each([
    ['gives way to the first one', () => removeArtwork({ id: 4, channelID: 10 }), [1, null]],
    [
      'is followed to where somebody has moved it',
      () => setPlaylist({ artworks: works(1, 2, 4), channels: [channel(10, works(3))] }),
      [4, null],
    ],
    ['stays where only a copy of it leaves', () => removeArtwork({ id: 4 }), [4, 10]],
    ['closes the player with the last one', () => setPlaylist({ artworks: [], channels: [] }), [null, null]],
  ])('%s', (_, edit, expected) => {
    play(4, 10);
    store.dispatch(edit());
    expect([player().currentArtwork, player().currentChannel]).toEqual(expected);
  });

  test('is no longer waited for by what an earlier version has stored', () => {
    const stored = { currentArtwork: 9, currentChannel: null, repeatMode: 'aw' as const };
    expect(mendStoredPlayer({ ...stored, playlist: queue })).toEqual({
      ...stored,
      playlist: queue,
      currentArtwork: 1,
    });
    expect(mendStoredPlayer({ ...stored, playlist: { artworks: [], channels: [] } })).toMatchObject({
      currentArtwork: null,
    });
  });
});

test('the queue hears of its channels: their works stay, and nothing changes without news', () => {
  store.dispatch(addChannelToPlaylist({ ...channel(5, works(1, 2)), name: 'Blue' }));
  tellChanged('channel', 5, { name: 'Red', artworks: works(3) });
  expect(player().playlist.channels[0]).toMatchObject({ name: 'Red', artworks: works(1, 2) });
  const before = player();
  tellChanged('channel', 5, { name: 'Red', artworks: works(3) });
  expect(player()).toBe(before);
  tellGone('channel', 5);
  expect(queueIds()).toEqual({ loose: [1, 2], channels: [] });
});

test('closing the player keeps what belongs to the device', () => {
  const initial = player();
  [setSoundTread('main'), setAirplayConnected(true), setCurrentVideo({ awID: 1 })].forEach(store.dispatch);
  store.dispatch(clearVideoPlayer());
  expect(player()).toEqual({ ...initial, soundTread: 'main', airplayConnected: true });
});

test('the app state is told apart by value', () => {
  const before = player();
  store.dispatch(setIsAppInBackground(false));
  expect(player()).toBe(before);
  store.dispatch({ type: 'SET_IS_APP_IN_BACKGROUND ', payload: true });
  expect(player().isAppInBackground).toBe(true);
});
