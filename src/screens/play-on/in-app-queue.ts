/*
 * Puts the content of the play-on screen into the phone's own player queue and reports queueing
 * and casting to analytics. Adding runs in a fixed order: log, read the player's state, dispatch
 * the content by its kind, pick a current video if there was none, then expand and resume the
 * player. Logging a cast is separate and changes no state; its caller passes in the earlier queue.
 */
import { logAddToQueue, logStartCasting } from '@/messaging/analytics/playback-events';
import { ENTITIES } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import { holdsId } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import { getChannelAWs } from '@/models/channel-artworks';
import { getPlayOnContent, isChannel } from '@/models/play-on-content';
import type { QueuedArtwork } from '@/models/queue';
import type { RouteParams } from '@/routes/route-params';
import { type RootState, store } from '@/store/store';
import {
  addArtworkToPlaylist,
  addChannelToPlaylist,
  addMultipleArtworksToPlaylist,
  setCollapsed,
  setCurrentVideo,
  setPaused,
} from '@/store/video-player';

type PlayOnParams = RouteParams['PlayOn'];

/**
 * An empty object counts as missing, just like `undefined`: `{}` has 0 keys, which gives false.
 */
const isGiven = (data: object | undefined) => Boolean(data && Object.keys(data).length);

function logAdding({ data = {}, origin }: PlayOnParams) {
  if (isChannel(data)) {
    const entity = data.type === 'AC' ? ENTITIES.ARTCAST : ENTITIES.CATALOG;
    return logAddToQueue(origin ?? '', entity, data);
  }
  // Missing data has become `{}` by now, so it is logged as null rather than as an artwork without
  // fields.
  logAddToQueue(origin ?? '', ENTITIES.ARTWORK, null, isGiven(data) ? (data as Artwork) : null);
}

/** What a TV has downloaded isn't on the phone. */
const toPhone = ({ downloaded, ...artwork }: QueuedArtwork): Artwork => artwork;

/** Adds the content that the screen was opened for to the phone's own queue, and starts the player. */
export function addToInAppQueue(params: PlayOnParams) {
  // With `isFromPlayer` alone nothing is logged or dispatched; with `isFromAATV` as well, the
  // content is added after all.
  if (params.isFromPlayer && !params.isFromAATV) return;
  logAdding(params);
  const content = getPlayOnContent(params);
  // Read once, before the dispatches below, so the idle, duplicate, collapsed and paused checks
  // all describe the player as it was before the content arrived.
  const { playlist, currentArtwork, collapsed, paused } = store.getState().videoPlayer;
  const isIdle = currentArtwork == null;
  if (content.kind === 'channel') {
    const { channel } = content;
    const artworks = channel.artworks?.map(toPhone);
    store.dispatch(addChannelToPlaylist({ ...channel, artworks, forCast: true }));
    const [first] = getChannelAWs(channel);
    // A channel without artworks has no `first`, so no video is chosen. If something was already
    // current, it stays current and the channel is only queued.
    if (isIdle && first) store.dispatch(setCurrentVideo({ awID: first.id, chID: channel.id }));
  } else if (content.kind === 'artwork') {
    const { artwork } = content;
    // A single artwork whose id is already in the playlist isn't added again, but it still becomes
    // current if the player was idle.
    if (!holdsId(playlist.artworks, artwork.id)) store.dispatch(addArtworkToPlaylist(toPhone(artwork)));
    if (isIdle) store.dispatch(setCurrentVideo({ awID: artwork.id }));
  } else if (content.kind === 'works') {
    const { artworks } = content;
    store.dispatch(addMultipleArtworksToPlaylist(artworks.map(toPhone)));
    if (isIdle && artworks[0]) store.dispatch(setCurrentVideo({ awID: artworks[0].id }));
  } else return;
  // Reached only after one of the three kinds was handled; other content returns above and leaves
  // the player as it is.
  if (collapsed) store.dispatch(setCollapsed(false));
  if (paused) store.dispatch(setPaused(false));
}

/** `queue` is the phone's own queue as it was before the content was added. */
export function logCasting(
  { context, data = {}, channel, playerData, origin }: PlayOnParams,
  queue: RootState['videoPlayer']['playlist'],
) {
  const isFromPlayer = context === 'COLLAPSED_PLAYER' || context === 'EXPANDED_PLAYER';
  // The pair is artwork and channel. From the player it is what plays now, for a channel `[null,
  // data]`, and for an artwork with an empty `channel` `[data, null]`.
  const [artwork, from] = isFromPlayer
    ? [playerData?.currentArtwork, playerData?.currentChannel]
    : isChannel(data)
      ? [null, data]
      : [isGiven(data) ? (data as Artwork) : null, isGiven(channel) ? (channel as Channel) : null];
  logStartCasting(artwork, from, queue, origin ?? '');
}
