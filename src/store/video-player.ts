import type { Artwork } from '@/models/artwork';
import { holdsId, uniqueById } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWIds, getUnsortedChannelAWs } from '@/models/channel-artworks';
import { keepUnchanged } from '@/models/keep-unchanged';
import {
  BASED_ON,
  findPlaying,
  type Queue,
  type QueueChannel,
  type QueueEntry,
  removeEntries,
} from '@/models/queue';
import { type NewsOf, type RecordNews, withNews } from '@/models/record-news';

import { createAction, createReducer } from './build-slice';
import { recordNews } from './record-news';
import { reset } from './reset';

export type RepeatMode = 'none' | 'aw' | 'auto';

/** The result of adding to the queue, which a toast shows. */
export type QueueNews = 'added' | 'channelCompleted' | 'artworkHeld' | 'channelHeld';

export interface VideoPlayerState {
  /** An artwork can be in the queue several times: only together with `currentChannel` this tells which one plays. */
  currentArtwork: Artwork['id'] | null;
  /** Null while a loose artwork plays. */
  currentChannel: Channel['id'] | null;
  playlist: Queue;
  repeatMode: RepeatMode;
  paused: boolean;
  fullscreen: boolean;
  collapsed: boolean;
  /** The collapsed player takes the whole width, and covers what else stands at the bottom. */
  isRowWide: boolean;
  /** Off while a screen with gestures of its own shows. */
  gesturesEnabled: boolean;
  /** The mini player is the preview on an artwork's page. */
  miniPlayerPaused: boolean;
  miniPlayerFullscreen: boolean;
  airplayConnected: boolean;
  googleCastConnected: boolean;
  isAppInBackground: boolean;
  /** The player that the controls on the lock screen belong to. */
  soundTread: 'main' | 'mini' | null;
  animationInCollapsedPosition: boolean;
  /** A new object for each addition, so that the same result can come twice. */
  latestNews: { news: QueueNews } | null;
}

const initialState: VideoPlayerState = {
  currentArtwork: null,
  currentChannel: null,
  playlist: { channels: [], artworks: [] },
  repeatMode: 'none',
  paused: true,
  fullscreen: false,
  collapsed: true,
  isRowWide: false,
  gesturesEnabled: true,
  miniPlayerPaused: false,
  miniPlayerFullscreen: false,
  airplayConnected: false,
  googleCastConnected: false,
  isAppInBackground: false,
  soundTread: null,
  animationInCollapsedPosition: false,
  latestNews: null,
};

interface QueuePosition {
  awID: Artwork['id'] | null;
  /** Absent for a loose artwork. */
  chID?: Channel['id'] | null;
}

export const setCurrentVideo = createAction<QueuePosition>('SET_CURRENT_VIDEO');
export const addChannelToPlaylist = createAction<QueueChannel>('ADD_CHANNEL_TO_PLAYLIST');
export const addArtworkToPlaylist = createAction<Artwork>('ADD_ARTWORK_TO_PLAYLIST');
export const addMultipleArtworksToPlaylist = createAction<Artwork[]>('ADD_MULTIPLE_ARTWORKS_TO_PLAYLIST');
export const removeArtwork = createAction<QueueEntry>('REMOVE_ARTWORK');
/** For hundreds at once: removing them one by one would block the app. */
export const removeArtworks = createAction<QueueEntry[]>('REMOVE_ARTWORKS');
export const setPlaylist = createAction<Queue>('SET_PLAYLIST');
export const playNext = createAction('PLAY_NEXT');
export const playPrevious = createAction('PLAY_PREVIOUS');
export const setRepeatMode = createAction<RepeatMode>('SET_REPEAT_MODE');
export const setPaused = createAction<boolean>('SET_PAUSED');
export const setFullscreen = createAction<boolean>('SET_FULLSCREEN');
export const setCollapsed = createAction<boolean>('SET_COLLAPSED');
export const setIsRowWide = createAction<boolean>('SET_IS_ROW_WIDE');
export const setGesturesEnabled = createAction<boolean>('SET_GESTURES_ENABLED');
export const setMiniPaused = createAction<boolean>('SET_MINI_PAUSED');
export const setMiniFullscreen = createAction<boolean>('SET_MINI_FULLSCREEN');
export const setAirplayConnected = createAction<boolean>('SET_AIRPLAY_CONNECTED');
export const setGoogleCastConnected = createAction<boolean>('SET_GOOGLE_CAST_CONNECTED');
// The type ends with a space.
export const setIsAppInBackground = createAction<boolean>('SET_IS_APP_IN_BACKGROUND ');
export const setSoundTread = createAction<'main' | 'mini'>('SET_SOUND_TREAD');
export const setAnimationInColapsedPosition = createAction<boolean>('SET_ANIMATION_IN_COLLAPSED_POSITION');
export const clearVideoPlayer = createAction('CLEAR_VIDEO_PLAYER');

/**
 * The queue is a ring of lanes: lane 0 holds the loose artworks, each further one a channel's. Past the end of
 * a lane the next one begins; without loose artworks lane 0 is left out.
 */
function move(state: VideoPlayerState, by: 1 | -1): VideoPlayerState {
  const { artworks, channels } = state.playlist;
  const idsIn = (lane: number) =>
    lane ? getUnsortedChannelAWIds(channels[lane - 1]) : artworks.map(({ id }) => id);
  const laneAfter = (lane: number) => (lane + by + channels.length + 1) % (channels.length + 1);
  const moveTo = (lane: number, id: Artwork['id'] | undefined): VideoPlayerState =>
    id === undefined
      ? state
      : { ...state, currentArtwork: id, currentChannel: lane ? channels[lane - 1].id : null };

  const channelIndex = channels.findIndex(({ id }) => id === state.currentChannel);
  const isChannelGone = state.currentChannel != null && channelIndex < 0;
  // A channel that has left the queue counts as an empty one between the loose artworks and the first channel.
  const lane = isChannelGone ? (by > 0 ? 0 : 1) : channelIndex + 1;
  const ids = isChannelGone ? [] : idsIn(lane);
  const neighbour = ids[ids.indexOf(state.currentArtwork ?? NaN) + by];
  if (neighbour !== undefined) return moveTo(lane, neighbour);

  const next = laneAfter(lane);
  const target = next === 0 && !artworks.length ? laneAfter(next) : next;
  return moveTo(target, idsIn(target).at(by > 0 ? 0 : -1));
}

const tell = (state: VideoPlayerState, news: QueueNews, playlist = state.playlist): VideoPlayerState => ({
  ...state,
  playlist,
  latestNews: { news },
});

function addChannel(state: VideoPlayerState, channel: QueueChannel): VideoPlayerState {
  const { playlist } = state;
  const held = playlist.channels.find(({ id }) => id === channel.id);
  if (!held) return tell(state, 'added', { ...playlist, channels: [...playlist.channels, channel] });

  const heldIds = new Set(held.artworks?.map(({ id }) => id));
  const bothHaveSets = held.collections?.length && channel.collections?.length;
  const missing = bothHaveSets ? [] : getUnsortedChannelAWs(channel).filter(({ id }) => !heldIds.has(id));
  if (!missing.length) return channel.forCast ? state : tell(state, 'channelHeld');

  const completed = { ...held, artworks: [...(held.artworks ?? []), ...missing] };
  const channels = playlist.channels.map((other) => (other === held ? completed : other));
  const filled = { ...playlist, channels };
  return channel.forCast ? { ...state, playlist: filled } : tell(state, 'channelCompleted', filled);
}

const clear = ({ soundTread, airplayConnected }: VideoPlayerState): VideoPlayerState => ({
  ...initialState,
  soundTread,
  airplayConnected,
});

/**
 * Sets the queue and corrects what plays: a player whose work isn't in the queue would show nothing, and
 * couldn't be brought back.
 */
function withQueue(state: VideoPlayerState, playlist: Queue): VideoPlayerState {
  const playing = findPlaying(state, playlist);
  const isOver = state.currentArtwork !== null && playing.currentArtwork === null;
  return isOver ? clear(state) : { ...state, ...playing, playlist };
}

/**
 * Updates a channel in the queue, but keeps its works there, which the person chose. If the channel was
 * deleted, they stay as loose artworks.
 */
function hearOfChannel(state: VideoPlayerState, { id, changes }: NewsOf<'channel'>): VideoPlayerState {
  const { artworks, channels } = state.playlist;
  const held = channels.find((channel) => channel.id === id);
  if (!held) return state;
  if (!changes) {
    const left = getUnsortedChannelAWs(held).map(({ channelID: _, ...artwork }) => artwork);
    return withQueue(state, {
      artworks: uniqueById([...artworks, ...left]),
      channels: channels.filter((channel) => channel !== held),
    });
  }
  const { artworks: _, collections: __, ...rest } = changes;
  const name = rest.name && held.basedOn ? BASED_ON + rest.name : (rest.name ?? held.name);
  const changed = keepUnchanged(held, { ...held, ...rest, name });
  if (changed === held) return state;
  const playlist = { artworks, channels: channels.map((channel) => (channel === held ? changed : channel)) };
  return { ...state, playlist };
}

function hearOfArtwork(state: VideoPlayerState, news: RecordNews): VideoPlayerState {
  const playlist = withNews(state.playlist, news);
  if (playlist === state.playlist) return state;
  const channels = playlist.channels.filter((channel) => getUnsortedChannelAWIds(channel).length);
  return withQueue(state, { ...playlist, channels });
}

/** Earlier versions could store a playing work that isn't in the queue. */
export const mendStoredPlayer = ({
  currentArtwork = null,
  currentChannel = null,
  playlist,
  ...rest
}: Partial<VideoPlayerState>) => ({
  ...rest,
  ...(playlist && { playlist, ...findPlaying({ currentArtwork, currentChannel }, playlist) }),
});

export const videoPlayerReducer = createReducer(initialState, (on) => {
  on(setCurrentVideo, (state, { awID, chID = null }) => ({
    ...state,
    currentArtwork: awID,
    currentChannel: chID,
  }));
  on(playNext, (state) => move(state, 1));
  on(playPrevious, (state) => move(state, -1));

  on(addChannelToPlaylist, addChannel);
  on(addArtworkToPlaylist, (state, artwork) => {
    const { playlist } = state;
    if (holdsId(playlist.artworks, artwork.id)) return tell(state, 'artworkHeld');
    return tell(state, 'added', { ...playlist, artworks: [...playlist.artworks, artwork] });
  });
  on(addMultipleArtworksToPlaylist, (state, artworks) => {
    const { playlist } = state;
    return tell(state, 'added', { ...playlist, artworks: uniqueById([...playlist.artworks, ...artworks]) });
  });
  on(removeArtwork, (state, entry) => withQueue(state, removeEntries(state.playlist, [entry])));
  on(removeArtworks, (state, entries) => withQueue(state, removeEntries(state.playlist, entries)));
  on(setPlaylist, withQueue);
  on(recordNews, (state, news) =>
    news.kind === 'channel' ? hearOfChannel(state, news) : hearOfArtwork(state, news),
  );

  on(setRepeatMode, (state, repeatMode) => ({ ...state, repeatMode }));
  on(setPaused, (state, paused) => ({ ...state, paused }));
  on(setFullscreen, (state, fullscreen) => ({ ...state, fullscreen }));
  on(setCollapsed, (state, collapsed) => ({ ...state, collapsed }));
  on(setIsRowWide, (state, isRowWide) => ({ ...state, isRowWide }));
  on(setGesturesEnabled, (state, gesturesEnabled) => ({ ...state, gesturesEnabled }));
  on(setMiniPaused, (state, miniPlayerPaused) => ({ ...state, miniPlayerPaused }));
  on(setMiniFullscreen, (state, miniPlayerFullscreen) => ({ ...state, miniPlayerFullscreen }));
  on(setAirplayConnected, (state, airplayConnected) => ({ ...state, airplayConnected }));
  on(setGoogleCastConnected, (state, googleCastConnected) => ({ ...state, googleCastConnected }));
  on(setIsAppInBackground, (state, isAppInBackground) =>
    state.isAppInBackground === isAppInBackground ? state : { ...state, isAppInBackground },
  );
  on(setSoundTread, (state, soundTread) => ({ ...state, soundTread }));
  on(setAnimationInColapsedPosition, (state, animationInCollapsedPosition) => ({
    ...state,
    animationInCollapsedPosition,
  }));
  on(clearVideoPlayer, clear);
  on(reset, () => initialState);
});
