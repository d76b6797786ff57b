/*
 * Answers what a member holds, shows and follows: works, sets, channels and people, with their
 * counts. Several endpoints come from factories: the endpoint gives a function that picks ids from
 * an account, and the factory filters, pages and presents them. Works that stand only in a set are
 * taken out while reading, so the stored lists stay complete. The calls for following and for the
 * test flag write to the account.
 */
import { info, type Call, type Endpoints, type Service } from '../http/call';
import type { StoredArtwork } from '../world/artworks';
import { ownArtworks, ownChannels } from '../world/find';
import type { Account } from '../world/members';
import { presentArtworks, presentChannel, presentMember, presentSet } from '../world/present';

/**
 * Narrower than the rule below: a work that is still PENDING fails here but passes there.
 */
const isReady = ({ record }: StoredArtwork) => record.status === 'READY' || record.status === 'PREVIEW_READY';
/** As in the market: also what is still being prepared. */
const isShownToOthers = ({ record: { visible, status } }: StoredArtwork) =>
  visible && ['READY', 'PREVIEW_READY', 'PENDING'].includes(status ?? '');

/** The lists of the signed-in member, which a "userId" turns into those of another, and their counts. */
export function ownLists({ world }: Service): Endpoints {
  const { accounts, sets } = world;

  // Worked out anew for each call from the sets that the member owns and that are marked
  // isOnlyPlace, so a change to a set shows in the lists at once.
  const inSetsOnly = ({ user }: Account) =>
    new Set(
      [...sets.values()].flatMap((set) => (set.owner === user.id && set.isOnlyPlace ? set.artworks : [])),
    );

  /** The works of the list without those that are in sets only. */
  const loose = (ids: readonly number[], member: Account) => {
    // Built once before the filter, since it walks through all sets.
    const filed = inSetsOnly(member);
    return ids.filter((id) => !filed.has(id));
  };

  // Takes a way to pick ids and returns the endpoint for it. The picking, with its filters, has to
  // come before call.page: filtering a finished page would leave it short and shift the ones after
  // it.
  const artworks = (listOf: (member: Account) => readonly number[]) => (call: Call) => ({
    data: { artworks: presentArtworks(world, call.page(listOf(call.member)), call.member) },
  });
  const looseArtworks = (listOf: (member: Account) => readonly number[]) =>
    artworks((member) => loose(listOf(member), member));

  /** The member's sets of works that all stand in one list; others stand in channels only. */
  const setsWithin = (listOf: (member: Account) => readonly number[]) => (call: Call) => {
    // A Set keeps the test for each work quick. One work outside the list is enough to leave a set
    // out, while a set without works passes for any list, because every() is true for an empty
    // array.
    const list = new Set(listOf(call.member));
    const found = [...sets.values()].filter(
      ({ owner, artworks: ids }) => owner === call.member.user.id && ids.every((id) => list.has(id)),
    );
    return { data: { collections: call.page(found).map((set) => presentSet(world, set, call.member)) } };
  };

  // A work may have come in more than one way, for example both as a loan and as a rental. The Set
  // keeps it from being listed or counted twice.
  const received = ({ transferred, loaned, rented }: Account) => [
    ...new Set([...transferred, ...loaned, ...rented]),
  ];

  // Returns ids in one of two views. Without a "userId" the member sees all their own works except
  // those that are in sets only. With one, even their own, the view is that of others: hidden
  // works drop out, but works in sets stay. The member is read only in the first case, and the
  // endpoint presents the result to call.visitor.
  const portfolio = (call: Call) => {
    const userId = call.field('userId');
    const own = ownArtworks(world, userId ? Number(userId) : call.member.user.id);
    const { readyOnlyArtworks } = call.json<{ readyOnlyArtworks: boolean }>();
    // The two filters add up: for another member's list a PENDING work passes here, and
    // readyOnlyArtworks then removes it on the next line.
    const shown = userId ? own.filter(isShownToOthers) : own;
    const ids = (readyOnlyArtworks ? shown.filter(isReady) : shown).map(({ record }) => record.id);
    return userId ? ids : loose(ids, call.member);
  };

  // Follows the same split as the portfolio: the member's own channels come whole, those of a
  // "userId" only if they are visible.
  const channelsOf = (call: Call) => {
    const userId = call.field('userId');
    const type = call.field('type');
    if (!userId) return ownChannels(world, call.member.user.id, type);
    return ownChannels(world, Number(userId), type).filter(({ record }) => record.visible);
  };

  // Keeps the order of the subscriptions and skips ids whose channel no longer exists. Without a
  // type, channels of all types come back. The count below uses it too, so list and number agree.
  const subscribed = (member: Account, type?: string) =>
    member.subscriptions.flatMap((id) => {
      const channel = world.channels.get(id);
      return channel && (!type || channel.record.type === type) ? [channel] : [];
    });

  // With "load=2" channels are presented with a limit of 0; otherwise no limit is passed and
  // presentChannel decides.
  const limitAt = (call: Call) => (call.query('load') === '2' ? 0 : undefined);

  return {
    'POST /portfolioArtworks/getPortfolioByUser/:limit/:offset': (call) => ({
      data: { artworks: presentArtworks(world, call.page(portfolio(call)), call.visitor) },
    }),
    'POST /artworks/getConsignedByUser/:limit/:offset': looseArtworks(({ consigned }) => consigned),
    'POST /collectorArtworks/getCollectedArtworksByUser/:limit/:offset': looseArtworks(
      ({ collected }) => collected,
    ),
    'POST /signedArtworks/getPurchasedArtworksByUser/:limit/:offset': looseArtworks(
      ({ purchased }) => purchased,
    ),
    'POST /artworks/getTransferredArtworks/:limit/:offset': looseArtworks(received),
    'POST /artworkWishlists/getWishlistArtworksByUser/:limit/:offset': artworks(
      ({ favourites }) => favourites,
    ),

    'POST /collections/getCollectionsByUser/:limit/:offset': setsWithin(({ user }) =>
      ownArtworks(world, user.id).map(({ record }) => record.id),
    ),
    'POST /collections/getVaultCollectionsByUser/:limit/:offset': setsWithin((member) => [
      ...member.collected,
      ...member.purchased,
      ...received(member),
    ]),

    'POST /channels/getChannelsByUser/:limit/:offset': (call) => ({
      data: {
        channels: call
          .page(channelsOf(call))
          .map((channel) => presentChannel(world, channel, call.visitor, limitAt(call))),
      },
    }),
    'POST /channels/getSubscribedChannelsByUser/:limit/:offset': (call) => ({
      data: {
        channels: call
          .page(subscribed(call.member, call.field('type')))
          .map((channel) => presentChannel(world, channel, call.member, limitAt(call))),
      },
    }),

    'POST /artworks/getWishlistArtworksCount': ({ member }) => ({
      data: { wishlist: member.favourites.length },
    }),
    'POST /artworks/getVaultCount': ({ member }) => ({
      data: {
        collected: member.collected.length,
        purchased: member.purchased.length,
        transferred: received(member).length,
      },
    }),
    'POST /artworks/getPortfolioCount': ({ member }) => ({
      data: { portfolio: ownArtworks(world, member.user.id).length, consigned: member.consigned.length },
    }),
    'POST /channels/getSubscribedChannelsCount/:userId/:type': (call) => {
      // The member comes from the path here, not from the session. An unknown one counts as 0.
      const member = accounts.get(Number(call.param('userId')));
      return member ? subscribed(member, call.param('type')).length : 0;
    },
    'POST /channels/getCuratedChannelsCount/:userId/:type': (call) =>
      ownChannels(world, Number(call.param('userId')), call.param('type')).length,
    'POST /users/getUserFollowingsCount/:userId': (call) => ({
      data: { followings: accounts.get(Number(call.param('userId')))?.following.length ?? 0 },
    }),

    'GET /users/getUserFollowings/:limit/:offset': (call) => ({
      data: call.page(call.member.following).flatMap((id) => {
        // An id without an account is left out instead of failing the whole page.
        const followed = accounts.get(id);
        return followed ? [presentMember(followed)] : [];
      }),
    }),
    'POST /users/followUser': (call) => {
      // The ids come in a family of form fields whose names start with "followingUserId", so one
      // call can follow several people. Ids without an account are dropped and the call still
      // succeeds.
      const ids = call
        .fieldsLike(/^followingUserId/)
        .map(Number)
        .filter((id) => accounts.has(id));
      // Those just followed come first, and following somebody again moves them to the front
      // without a second entry.
      call.member.following = [...new Set([...ids, ...call.member.following])];
      return info('Successfully followed');
    },
    'POST /users/unfollowUser': (call) => {
      const ids = call.fieldsLike(/^followingUserId/).map(Number);
      // Ids that are not followed change nothing, so no check against the accounts is needed.
      call.member.following = call.member.following.filter((id) => !ids.includes(id));
      return info('Successfully unfollowed');
    },
    'POST /users/updateTestAccount': (call) => {
      // Only the text "1" switches the flag on; any other value, or none, switches it off.
      call.member.user.test_account = call.field('test_account') === '1';
      return info('The account was updated successfully');
    },
  };
}
