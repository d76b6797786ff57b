/** Tours that lead from channel to channel. */
import { getArtcasts } from '@/api/browsing';
import { getChannelData } from '@/api/content';
import type { Channel } from '@/models/channel';
import { holdsAllWorks } from '@/models/channel-artworks';
import { generateRandomNumbersArray } from '@/models/random-order';
import { transformChannels } from '@/models/story-pages';

import type { ArtTourPage } from '@/models/art-tour-params';
import type { Supply } from './supply';

/** After so many failed requests a channel is skipped: it may have been deleted. */
const TRIES = 2;

type ChannelSupply = () => Promise<Channel | 'end' | undefined>;

/** All works of each channel: first those in its list record, then the rest, which is loaded. */
function worksOf(nextChannel: ChannelSupply): Supply {
  let incomplete: { channel: Channel; triesLeft: number } | undefined;

  const complete = async ({ channel, triesLeft }: NonNullable<typeof incomplete>) => {
    const full = await getChannelData(channel.id, 1);
    if (!full && triesLeft > 1) {
      incomplete = { channel, triesLeft: triesLeft - 1 };
      return undefined;
    }
    incomplete = undefined;
    const shown = new Set(transformChannels([channel]).arts.map(({ id }) => id));
    return full ? transformChannels([full]).arts.filter(({ id }) => !shown.has(id)) : [];
  };

  const next: Supply = async () => {
    if (incomplete) {
      const rest = await complete(incomplete);
      return rest?.length === 0 ? next() : rest;
    }
    const channel = await nextChannel();
    if (!channel || channel === 'end') return channel;
    if (!holdsAllWorks(channel)) incomplete = { channel, triesLeft: TRIES };
    const { arts } = transformChannels([channel]);
    return arts.length ? arts : next();
  };
  return next;
}

/** One featured artcast at a time, at these offsets of the service's list, without those already shown. */
function featuredAt(nextOffset: () => number, shown: Channel['id'][]): ChannelSupply {
  const known = new Set(shown);
  let repeated = 0;
  let offset: number | undefined;
  const next: ChannelSupply = async () => {
    offset ??= nextOffset();
    const artcasts = await getArtcasts(1, offset, 1);
    if (!artcasts) return undefined;
    offset = undefined;
    const [artcast] = artcasts;
    if (!artcast) return 'end';
    // A list that only repeats known items has ended, too.
    if (known.has(artcast.id)) return (repeated += 1) > known.size ? 'end' : next();
    known.add(artcast.id);
    return artcast;
  };
  return next;
}

/** Home's featured artcasts from the chosen one on, then the rest of the service's list. */
export function featuredArtcasts(artcasts: Channel[], selectedId?: Channel['id']): Supply {
  const start = selectedId === undefined ? 0 : artcasts.findIndex(({ id }) => id === selectedId);
  // An artcast that Home hasn't loaded is fetched by its id.
  const chosen = start < 0 ? [{ id: selectedId } as Channel, ...artcasts] : artcasts.slice(start);
  let position = 0;
  let offset = artcasts.length;
  const more = featuredAt(
    () => offset++,
    chosen.map(({ id }) => id),
  );
  return worksOf(async () => chosen[position++] ?? more());
}

/** Featured artcasts in random order, starting with the pressed one. */
export function randomArtcasts(offsets: number[], shown: ArtTourPage[]): Supply {
  const order = [...offsets];
  const ids = shown.flatMap((page) => ('channel' in page && page.channel ? [page.channel.id] : []));
  return worksOf(
    featuredAt(() => {
      if (!order.length) return 0;
      const [offset] = order.splice(0, 1);
      if (!order.length)
        order.push(...(generateRandomNumbersArray(50, Math.max(...offsets, offset) + 1) ?? []));
      return offset;
    }, ids),
  );
}

/** The moods that follow the one shown, each once. */
export function followingMoods(getMoodIds: () => Promise<Channel['id'][]>, shown?: Channel['id']): Supply {
  let ids: Channel['id'][] | undefined;
  return worksOf(async () => {
    if (!ids) {
      const all = await getMoodIds();
      ids = all.slice(all.indexOf(shown ?? NaN) + 1);
    }
    const id = ids.shift();
    return id === undefined ? 'end' : ({ id } as Channel);
  });
}
