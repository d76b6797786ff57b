import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';

interface HeadingRow {
  heading: string;
}
interface ChannelRow {
  heading?: undefined;
  channel: Channel;
}
interface ArtworkRow {
  heading?: undefined;
  channel?: undefined;
  artwork: Artwork;
  /** Index among the works. */
  index: number;
}

export type RecentRow = { key: string } & (HeadingRow | ChannelRow | ArtworkRow);

const withHeading = (heading: string, rows: RecentRow[]): RecentRow[] =>
  rows.length ? [{ key: heading, heading: `${heading} (${rows.length})` }, ...rows] : [];

/** The works, then the channels by kind: an artcast of the user's own is a playlist. */
export function groupRecentlyPlayed(artworks: Artwork[], channels: Channel[], userId?: number): RecentRow[] {
  const texts = translate('recentlyPlayed');
  const kindOf = ({ type, creator }: Channel) => {
    if (type !== 'AC') return 'catalog';
    return creator.user_id === userId ? 'playlist' : 'artcast';
  };
  const channelRows = (kind: ReturnType<typeof kindOf>) =>
    channels
      .filter((channel) => kindOf(channel) === kind)
      .map((channel): RecentRow => ({ key: `channel-${channel.id}`, channel }));
  return [
    ...withHeading(
      texts.recentlyArtworks,
      artworks.map((artwork, index) => ({ key: `artwork-${artwork.id}`, artwork, index })),
    ),
    ...withHeading(texts.recentlyArtcasts, channelRows('artcast')),
    ...withHeading(texts.recentlyCatalogs, channelRows('catalog')),
    ...withHeading(texts.recentlyPlaylists, channelRows('playlist')),
  ];
}
