import { createSelector } from 'reselect';

import { getUnsortedChannelAWIds } from '@/models/channel-artworks';

import type { RootState } from './store';
import type { Queue } from './video-player';

/** A work counts once for each place that it has in the queue. */
export const countQueue = ({ artworks, channels }: Queue) =>
  channels.reduce((count, channel) => count + getUnsortedChannelAWIds(channel).length, artworks.length);

/** Whether there is anything to go on to. */
export const selectSwitchingEnabled = createSelector(
  ({ videoPlayer }: RootState) => videoPlayer.playlist,
  (playlist) => countQueue(playlist) > 1,
);
