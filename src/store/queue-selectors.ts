import { createSelector } from 'reselect';

import { getUnsortedChannelAWIds } from '@/models/channel-artworks';
import type { Queue, QueuedArtwork, QueueEntry } from '@/models/queue';

import type { RootState } from './store';

/** A work counts once for each time that it is in the queue. */
export const countQueue = ({ artworks, channels }: Queue) =>
  channels.reduce((count, channel) => count + getUnsortedChannelAWIds(channel).length, artworks.length);

/** Whether there is another work to skip to. */
export const selectSwitchingEnabled = createSelector(
  ({ videoPlayer }: RootState) => videoPlayer.playlist,
  (playlist) => countQueue(playlist) > 1,
);

/** Whether playback goes to another device over AirPlay or Google Cast. */
export const selectIsCasting = ({ videoPlayer }: RootState) =>
  videoPlayer.airplayConnected || videoPlayer.googleCastConnected;

/**
 * The queue entry that the steered TV plays. The TV reports the work and the channel that it first came from.
 * Works can be moved, so the channel only decides between several entries of the work.
 */
export const selectTvPlaying = createSelector(
  ({ aaTVPlayer }: RootState) => aaTVPlayer.playlist,
  ({ remote }: RootState) => remote.status.current_status?.currentArtwork,
  ({ remote: { status } }: RootState) =>
    status.current_status?.originalArtworkChannelID || status.current_status?.currentChannel || 'custom',
  ({ artworks, channels }, artworkId, origin): QueueEntry | null => {
    const parts = [
      { channelID: null, artworks },
      ...channels.map(({ id, ...rest }) => ({ ...rest, channelID: id })),
    ];
    const places = parts.flatMap(({ channelID, artworks: works = [] }) =>
      works
        .filter(({ id }) => id === Number(artworkId))
        .map(({ id, originalChannelID }: QueuedArtwork) => ({
          id,
          channelID,
          home: originalChannelID ?? channelID ?? 'custom',
        })),
    );
    const found = places.find(({ home }) => String(home) === String(origin)) ?? places[0];
    return found ? { id: found.id, channelID: found.channelID } : null;
  },
);
