import type { Artwork } from '@/models/artwork';
import { uniqueById } from '@/models/by-id';
import type { Channel } from '@/models/channel';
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

export const recentlyPlayedContentReducer = createReducer(initialState, (on) => {
  on(addContentToRecentlyPlayed, (state, content) => {
    const played = content.filter((item) => item != null);
    const channels = played.filter(isChannel);
    const artworks = played.filter((item): item is Artwork => !isChannel(item));
    return {
      channels: uniqueById([...channels, ...state.channels]).slice(0, CHANNELS_LIMIT),
      artworks: uniqueById([...artworks, ...state.artworks]).slice(0, ARTWORKS_LIMIT),
    };
  });
  on(recordNews, withNews);
  on(reset, () => initialState);
});
