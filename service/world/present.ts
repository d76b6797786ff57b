import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';

import type { StoredArtwork } from './artworks';
import type { StoredChannel, StoredSet } from './channels';
import type { Account } from './members';
import type { World } from './world';

/** A work as one person sees it. */
export function presentArtwork({ record }: StoredArtwork, viewer?: Account): Artwork {
  if (!viewer) return record;
  const { id } = record;
  return {
    ...record,
    in_wishlist: viewer.favourites.includes(id),
    is_accepted: viewer.transferred.includes(id),
    is_added: viewer.collected.includes(id),
    is_appreciated: viewer.favourites.includes(id),
    is_consignee: viewer.consigned.includes(id),
    is_loaned: viewer.loaned.includes(id),
    is_purchased: viewer.purchased.includes(id),
    is_rented: viewer.rented.includes(id),
  };
}

/** The works of a list of ids, in its order; those that are gone are left out. */
export function presentArtworks({ artworks }: World, ids: readonly number[], viewer?: Account) {
  return ids.flatMap((id) => {
    const artwork = artworks.get(id);
    return artwork ? [presentArtwork(artwork, viewer)] : [];
  });
}

export function presentSet(world: World, set: StoredSet, viewer?: Account): ArtworkSet {
  const artworks = presentArtworks(world, set.artworks, viewer).map((artwork, index) => ({
    ...artwork,
    order_in_collection: index + 1,
  }));
  const cover = artworks[0]?.thumbnail_path;
  return {
    id: set.id,
    name: set.name,
    creator: { display_name: world.accounts.get(set.owner)?.user.display_name ?? '' },
    cover: cover ? { path: cover } : null,
    artworks,
  };
}

/** A channel with all its works, or a lighter one with the first few or none, which tells how many there are. */
export function presentChannel(
  world: World,
  channel: StoredChannel,
  viewer?: Account,
  limit = Infinity,
): Channel {
  const { record } = channel;
  const sets = channel.sets.flatMap(({ id, order }) => {
    const set = world.sets.get(id);
    return set ? [{ set, order }] : [];
  });
  const works = [...channel.artworks.map(({ id }) => id), ...sets.flatMap(({ set }) => set.artworks)];
  const total = new Set(works).size;
  const presented = {
    ...record,
    is_subscribed: viewer?.subscriptions.includes(record.id) ?? false,
    ...(limit < Infinity && { total_artworks: total }),
  };
  if (!limit) return presented;
  const chosen = channel.artworks.slice(0, limit);
  return {
    ...presented,
    artworks: chosen.flatMap(({ id, order }) =>
      presentArtworks(world, [id], viewer).map((artwork) => ({ ...artwork, order })),
    ),
    collections:
      limit < works.length
        ? []
        : sets.map(({ set, order }) => ({ ...presentSet(world, set, viewer), order })),
  };
}

/** What others may know of a member. */
export function presentMember({ user }: Account): Member {
  const { email: _, credits_balance: __, test_account: ___, restricted: ____, ...member } = user;
  return member;
}
