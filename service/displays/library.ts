import { ownArtworks, publicArtworks } from '../world/find';
import type { Account } from '../world/members';
import type { World } from '../world/world';
import type { TvLibrary } from './tv-app';

const MEGABYTE = 1024 ** 2;

/** The data that a TV app of this member can request. */
export const tvLibrary = (world: World, member: Account): TvLibrary => ({
  channelArtworks: (id) => {
    const { artworks = [], sets = [] } = world.channels.get(id) ?? {};
    const entries = [
      ...artworks.map((entry) => ({ order: entry.order, works: [entry.id] })),
      ...sets.map((set) => ({ order: set.order, works: world.sets.get(set.id)?.artworks ?? [] })),
    ];
    return [...new Set(entries.sort((a, b) => a.order - b.order).flatMap(({ works }) => works))];
  },
  fileSize: (id) => (20 + (id % 60)) * MEGABYTE,
  isFilm: (id) => Boolean(world.artworks.get(id)?.record.file_metadata?.video_codec),
  list: (name) => {
    const { favourites, collected, purchased, transferred, user } = member;
    if (name === 'favourites') return favourites;
    if (name === 'vault') return [...new Set([...collected, ...purchased, ...transferred])];
    const works =
      name === 'portfolio'
        ? ownArtworks(world, user.id)
        : publicArtworks(world)
            .filter(({ record }) => record.featured)
            .slice(0, 20);
    return works.filter(({ record }) => record.status === 'READY').map(({ record }) => record.id);
  },
});
