import { Platform } from 'react-native';

import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getChannelAwsThumbnails, getChannelVideoAWs } from '@/models/channel-artworks';
import { normilizeLink } from '@/view-models/media-links';

/** Most browsers can't play streams of this kind. */
const getFilm = ({ preview, preview_hls }: Artwork) => (Platform.OS !== 'web' && preview_hls) || preview;

const getThumbnail = (channel: Channel) => getChannelAwsThumbnails(channel)[0]?.thumbnail_path;

/** The film or the picture that fills the channel's card. */
export function getChannelPreview(channel: Channel): string | undefined {
  const [film] = getChannelVideoAWs(channel);
  return normilizeLink(channel.cover?.preview_art_tour || (film && getFilm(film)) || getThumbnail(channel));
}

/** Shown while the film isn't playing. */
export const getChannelPoster = (channel: Channel): string | undefined =>
  normilizeLink(channel.cover?.path || getThumbnail(channel));
