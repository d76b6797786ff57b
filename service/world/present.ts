/*
 * Turns stored records into what the app receives. presentArtwork handles one work,
 * presentArtworks looks up ids and calls it, and presentSet and presentChannel build on that. A
 * viewer is optional; with one, flags are worked out from the id lists of that account. Without
 * one, presentArtwork returns the stored record itself, so callers must copy it before changing
 * anything.
 */
import type { Artwork, ArtworkSet, Edition } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';

import type { StoredArtwork } from './artworks';
import type { StoredChannel, StoredSet } from './channels';
import type { Account } from './members';
import type { World } from './world';

/** Buyers hold one edition of most works and two of some. */
function editionsOf(
  { record: { id, total_copies }, handedOver = [] }: StoredArtwork,
  buyer: Account,
): Edition[] {
  // Missing or zero copies give no editions, which also keeps the remainders below from dividing
  // by zero.
  const copies = Number(total_copies);
  if (!copies) return [];
  // Stored editions count from 1, the numbers here from 0.
  const given = handedOver.filter(({ to }) => to === buyer.user.id).map(({ edition }) => edition - 1);
  // With 10 copies, work 1003 gives 3, so edition 4; work 1005 is divisible by 3 and gives 5 and
  // 7, so editions 6 and 8.
  const bought = id % 3 ? [id % copies] : [id % copies, (id + 2) % copies];
  // Editions handed over to the buyer replace the computed ones. With one or two copies both
  // computed numbers are equal, and the Set leaves one.
  const numbers = given.length ? given : [...new Set(bought)];
  // Number 5 of work 1005 becomes id 1005006, edition 6 and serial number ORV-1005-006.
  return numbers.map((number) => ({
    id: id * 1000 + number + 1,
    edition_number: number + 1,
    serial_number: `ORV-${id}-${String(number + 1).padStart(3, '0')}`,
    purchased_user_id: buyer.user.id,
    modified: '2025-09-05 10:30:00',
  }));
}

/** A work as one person sees it. */
export function presentArtwork(artwork: StoredArtwork, viewer?: Account): Artwork {
  const { record } = artwork;
  if (!viewer) return record;
  const { id, nft_data } = record;
  const isPurchased = viewer.purchased.includes(id);
  return {
    ...record,
    preview_wm: isPurchased ? 0 : record.preview_wm,
    editions: isPurchased ? editionsOf(artwork, viewer) : record.editions,
    nft_data: nft_data && { ...nft_data, is_owner: isPurchased },
    in_wishlist: viewer.favourites.includes(id),
    is_accepted: viewer.transferred.includes(id),
    is_added: viewer.collected.includes(id),
    is_appreciated: viewer.favourites.includes(id),
    is_consignee: viewer.consigned.includes(id),
    is_loaned: viewer.loaned.includes(id),
    is_purchased: isPurchased,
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
  // Numbers are given after missing works drop out, so the order has no gaps.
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
  // Sets that no longer exist are skipped, as missing works are.
  const sets = channel.sets.flatMap(({ id, order }) => {
    const set = world.sets.get(id);
    return set ? [{ set, order }] : [];
  });
  const works = [...channel.artworks.map(({ id }) => id), ...sets.flatMap(({ set }) => set.artworks)];
  // A work that is both in the channel and in one of its sets counts once.
  const total = new Set(works).size;
  const firstPicture = world.artworks.get(works[0])?.record.thumbnail_path;
  const presented = {
    ...record,
    cover: record.cover ?? (firstPicture ? { path: firstPicture } : null),
    is_subscribed: viewer?.subscriptions.includes(record.id) ?? false,
    ...(limit < Infinity && { total_artworks: total }),
  };
  // With limit 0 the works and collections are absent, not empty.
  if (!limit) return presented;
  // The limit cuts only the channel's own works. With 4 of these and 5 in sets, limit 6 gives the
  // 4 and no collections, since 6 is below 9; limit 9 gives everything.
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
  // Removes fields by name and copies the rest, so a new private field of User has to be added
  // here.
  const { email: _, credits_balance: __, test_account: ___, restricted: ____, ...member } = user;
  return member;
}
