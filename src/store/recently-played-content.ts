import type { Artwork } from '@/models/artwork';
import { uniqueById } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import { getChannelAWs, withoutWorks } from '@/models/channel-artworks';
import { withNews } from '@/models/record-news';

import { createAction, createReducer } from './build-slice';
import { recordNews } from './record-news';
import { reset } from './reset';

const CHANNELS_LIMIT = 16;
const ARTWORKS_LIMIT = 51;

/** What was last played in the app or sent to a display, newest first. */
export interface RecentlyPlayedContentState {
  channels: Channel[];
  artworks: Artwork[];
}

type Content = Artwork | Channel | null | undefined;

const initialState: RecentlyPlayedContentState = { channels: [], artworks: [] };

export const addContentToRecentlyPlayed = createAction(
  'ADD_CONTENT_TO_RECENTLY_PLAYED',
  (content: Content | Content[]) => (Array.isArray(content) ? content : [content]),
);

const isChannel = (content: Artwork | Channel): content is Channel =>
  'type' in content && Boolean(content.type);

/**
 * Drops the channel's works: a card needs only a cover and a count, and all of this is stored with every work played
 * and read before the app shows.
 */
function lighten(channel: Channel): Channel {
  const artworks = getChannelAWs(channel);
  if (!artworks.length) return channel;
  return {
    ...withoutWorks(channel),
    cover: channel.cover?.path ? channel.cover : { path: artworks[0].thumbnail_path },
    // The queue may have lost some of its works.
    total_artworks: channel.total_artworks ?? artworks.length,
  };
}

/** Earlier versions stored the works of channels, too. */
export const mendStoredRecents = ({ channels, ...rest }: Partial<RecentlyPlayedContentState>) => ({
  ...rest,
  ...(channels && { channels: channels.map(lighten) }),
});

export const recentlyPlayedContentReducer = createReducer(initialState, (on) => {
  on(addContentToRecentlyPlayed, (state, content) => {
    const played = content.filter((item) => item != null);
    const channels = played.filter(isChannel).map(lighten);
    const artworks = played.filter((item): item is Artwork => !isChannel(item));
    return {
      channels: uniqueById([...channels, ...state.channels]).slice(0, CHANNELS_LIMIT),
      artworks: uniqueById([...artworks, ...state.artworks]).slice(0, ARTWORKS_LIMIT),
    };
  });
  on(recordNews, withNews);
  on(reset, () => initialState);
});
