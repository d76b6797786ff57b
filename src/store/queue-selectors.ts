import { createSelector } from 'reselect';

import { getUnsortedChannelAWIds } from '@/models/channel-artworks';

import type { RootState } from './store';
import type { Queue, QueuedArtwork, QueueEntry } from './video-player';

/** A work counts once for each place that it has in the queue. */
export const countQueue = ({ artworks, channels }: Queue) =>
  channels.reduce((count, channel) => count + getUnsortedChannelAWIds(channel).length, artworks.length);

/** Whether there is anything to go on to. */
export const selectSwitchingEnabled = createSelector(
  ({ videoPlayer }: RootState) => videoPlayer.playlist,
  (playlist) => countQueue(playlist) > 1,
);

/** What plays on the phone shows, or sounds, somewhere else. */
export const selectIsCasting = ({ videoPlayer }: RootState) =>
  videoPlayer.airplayConnected || videoPlayer.googleCastConnected;

/**
 * What the steered TV plays, as a place in its queue. The TV names the work and where it first came from, which only
 * decides between several places: the person may have moved it.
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
