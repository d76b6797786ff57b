import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { formatArtwork } from '@/view-models/artwork';
import { formatChannel } from '@/view-models/channel';

/** Picture and names of what a page shows. */
export function describeSubject(artwork?: Artwork, channel?: Channel) {
  if (artwork) {
    const { image, artist, title } = formatArtwork(artwork);
    return { image, author: artist.display_name, artName: title };
  }
  if (!channel) return undefined;
  const { image, curator, name } = formatChannel(channel);
  return { image, author: curator, artName: name };
}
