import type { Channel, ChannelArtwork } from './channel';
import { getChannelAWs } from './channel-artworks';

/** One page of the art tour: a work with the channel that it came from, which carries no works itself. */
export type StoryPage = ChannelArtwork & { channel: Channel };

/** The pages of an art tour through these channels. A work in two of them has two pages. */
export function transformChannels(channels: Channel[]): { arts: StoryPage[] } {
  const arts = channels.flatMap((channel) => {
    const withoutWorks = { ...channel, artworks: [], collections: [] };
    return getChannelAWs(channel).map((artwork) => ({ ...artwork, channel: withoutWorks }));
  });
  return { arts };
}

/** What all sections of one type hold, as one list. */
export function getDataByType<Item>(sections: { type: string; data: Item | Item[] }[], type: string): Item[] {
  return sections.filter((section) => section.type === type).flatMap(({ data }) => data);
}
