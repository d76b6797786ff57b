/*
 * Reduces a work or a channel to the same three fields, whichever the page shows. The work wins
 * when both are given, and with neither the result is undefined.
 */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { formatArtwork } from '@/view-models/artwork';
import { formatChannel } from '@/view-models/channel';

/** Picture, title and author of the page's work or channel. */
export function describeSubject(
  artwork: Artwork | undefined,
  channel: Channel | undefined,
  presetKey: string | null,
) {
  if (artwork) {
    const { image, artist, title } = formatArtwork(artwork);
    return { image, author: artist.display_name, artName: title };
  }
  if (!channel) return undefined;
  const { image, curator, name } = formatChannel(channel, presetKey);
  return { image, author: curator, artName: name };
}
