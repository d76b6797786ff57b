/*
 * Answers the list, search and recommendation requests for artworks, channels and users. The
 * handlers start from the public entries that `../world/find` returns, filter them, and pass the
 * result to `artworks`, `channels` or `users`, which take the requested page and present its
 * entries. Filtering and ordering come before paging; the other way round, pages would come out
 * short or in the wrong order.
 */
import type { Channel } from '@/models/channel';

import { type Call, type Endpoints, type Service } from '../http/call';
import type { StoredArtwork } from '../world/artworks';
import type { StoredChannel } from '../world/channels';
import {
  artworkTexts,
  channelTexts,
  isUpright,
  marketArtworks,
  matches,
  memberTexts,
  publicArtworks,
  publicChannels,
  publicMembers,
} from '../world/find';
import { presentArtwork, presentChannel, presentMember } from '../world/present';
import type { Account } from '../world/members';

interface Search {
  type: Channel['type'];
  searchKeyword: string;
  /**
   * The filters are `unknown` because a single value and a list are both accepted; `toWanted`
   * turns either into a list of strings.
   */
  searchCategories: unknown;
  searchThemes: unknown;
  searchGenres: unknown;
  searchUserIds: unknown;
  searchFeatured: boolean;
  /**
   * `false` asks for works that are not upright, while `null` or a missing value leaves the
   * orientation open.
   */
  searchPortrait: boolean | null;
}

/** The values of a filter as strings; an empty list means no filter. */
const toWanted = (filter: unknown) =>
  (Array.isArray(filter) ? filter : [filter]).filter((value) => value != null && value !== '').map(String);

/**
 * One shared value is enough, and both sides are compared as strings, so the filter `'3'` matches
 * the number 3. Without a filter everything passes.
 */
const isWanted = (filter: unknown, values: readonly unknown[]) => {
  const wanted = toWanted(filter);
  return !wanted.length || values.some((value) => wanted.includes(String(value)));
};

/** The public catalogue: lists, recommendations and searches. */
export function browsing({ world }: Service): Endpoints {
  // Gives ids and names together, so a filter may use either. Ids count from 1: theme 1 is
  // `world.themes[0]`.
  const themeIds = (themes: readonly number[]) => [
    ...themes,
    ...themes.map((id) => world.themes[id - 1]?.name),
  ];

  const artworks = (call: Call, list: StoredArtwork[]) => ({
    data: { artworks: call.page(list).map((artwork) => presentArtwork(artwork, call.visitor)) },
  });

  const channels = (call: Call, list: StoredChannel[]) => {
    // A missing, zero or non-numeric limit falls through to the second part: `load=2` then gives
    // 0, and anything else leaves `undefined` for `presentChannel` to deal with.
    const limit = Number(call.field('limitForArtworks')) || (call.query('load') === '2' ? 0 : undefined);
    return {
      data: {
        channels: call.page(list).map((channel) => presentChannel(world, channel, call.visitor, limit)),
      },
    };
  };

  const users = (call: Call, list: Account[]) => ({ data: { users: call.page(list).map(presentMember) } });

  /** A list of works, filtered by theme and orientation. */
  const artworkList =
    (isListed: (artwork: StoredArtwork) => boolean = () => true, listOf = publicArtworks) =>
    (call: Call) => {
      // Arrives as text: `'true'` keeps upright works, any other non-empty text keeps the rest,
      // and a missing value keeps both.
      const portrait = call.field('portrait');
      return artworks(
        call,
        listOf(world).filter(
          (artwork) =>
            isListed(artwork) &&
            isWanted(call.field('theme'), themeIds(artwork.themes)) &&
            (!portrait || isUpright(artwork) === (portrait === 'true')),
        ),
      );
    };

  // `order` runs after the filters and may drop entries as well as sort them, as the featured
  // route does. The recent route sorts a copy by rising `age`: 5, 1, 3 becomes 1, 3, 5.
  const channelList = (order: (list: StoredChannel[]) => StoredChannel[]) => (call: Call) => {
    const portrait = call.field('portrait');
    // A channel's orientation comes from its display guidelines, not from its works; without
    // guidelines it counts as not portrait.
    const list = publicChannels(world, call.field('type')).filter(
      ({ record, themes }) =>
        isWanted(call.field('theme'), themeIds(themes)) &&
        (!portrait || Boolean(record.display_guidelines?.portrait_mode) === (portrait === 'true')),
    );
    return channels(call, order(list));
  };

  const searchArtworks = (call: Call) => {
    // The body is spread last, so its `searchKeyword` wins over the one from `call.field`.
    const search: Partial<Search> = { searchKeyword: call.field('searchKeyword'), ...call.json<Search>() };
    // A work must meet every criterion that is set, while unset ones let it pass. For user ids,
    // being either the artist or the uploader is enough.
    const found = publicArtworks(world).filter((artwork) => {
      const { record } = artwork;
      return (
        (!search.searchKeyword || matches(search.searchKeyword, artworkTexts(artwork))) &&
        isWanted(search.searchCategories, [record.category]) &&
        isWanted(search.searchGenres, [record.extra_metadata.style]) &&
        isWanted(search.searchThemes, themeIds(artwork.themes)) &&
        isWanted(search.searchUserIds, [record.artist.user_id, record.uploader.user_id]) &&
        (!search.searchFeatured || record.featured) &&
        (search.searchPortrait == null || isUpright(artwork) === search.searchPortrait)
      );
    });
    if (call.field('prioritizeTags') !== 'true') return artworks(call, found);
    // The whole tag must equal the keyword, apart from case: `Sea` matches `sea` but not
    // `seaside`.
    const hasTag = ({ record }: StoredArtwork) =>
      record.tags?.some(({ text }) => text.toLowerCase() === search.searchKeyword?.toLowerCase());
    // Two filters split the list without losing a work, and each group keeps its order.
    return artworks(call, [...found.filter(hasTag), ...found.filter((artwork) => !hasTag(artwork))]);
  };

  const searchChannels = (call: Call) => {
    const search: Partial<Search> = {
      searchKeyword: call.field('searchKeyword'),
      type: call.field('type') as Channel['type'] | undefined,
      ...call.json<Search>(),
    };
    return channels(
      call,
      publicChannels(world, search.type).filter(
        (channel) =>
          (!search.searchKeyword || matches(search.searchKeyword, channelTexts(channel))) &&
          isWanted(search.searchGenres, [channel.record.genre, channel.record.secondary_genre]) &&
          isWanted(search.searchThemes, themeIds(channel.themes)) &&
          (!search.searchFeatured || channel.record.featured),
      ),
    );
  };

  const recommend = (call: Call) => {
    const {
      type,
      byType,
      followedIds = [],
    } = call.json<{ type: string; byType: string; followedIds: unknown[] }>();
    if (type === 'artcasts') {
      // `followedIds` is compared with both genres of a channel. If none fits, the full list is
      // returned instead of an empty one, which the artworks below do not do.
      const fit = publicChannels(world, 'AC').filter(({ record }) =>
        isWanted(followedIds, [record.genre, record.secondary_genre]),
      );
      return channels(call, fit.length ? fit : publicChannels(world, 'AC'));
    }
    // Picks the value to compare with `followedIds`: for `byType` `user` that is the artist's id.
    // An unknown `byType` gives an empty list, so nothing matches unless `followedIds` is empty
    // too, which lets every work through.
    const traits = ({ record }: StoredArtwork) =>
      ({ user: [record.artist.user_id], category: [record.category], genre: [record.extra_metadata.style] })[
        byType ?? ''
      ] ?? [];
    return artworks(
      call,
      publicArtworks(world).filter((artwork) => isWanted(followedIds, traits(artwork))),
    );
  };

  // Needs only `record.featured`, so it serves both artworks and channels.
  const featured = ({ record }: { record: { featured?: boolean } }) => Boolean(record.featured);

  return {
    'POST /recommendation/getRecommendations/:limit/:offset': recommend,
    'POST /artworks/searchArtworks/:limit/:offset': searchArtworks,
    'POST /channels/searchChannels/:limit/:offset': searchChannels,
    'POST /users/searchUsers/:limit/:offset': (call) => {
      // The search also finds the signed-in member.
      const self = call.visitor?.user.visible ? [call.visitor] : [];
      // The set compares by identity, so a visitor who is already among the public members, as the
      // same object, is listed once.
      const members = [...new Set([...publicMembers(world), ...self])];
      const query = call.field('searchKeyword') ?? '';
      return users(
        call,
        members.filter((member) => matches(query, memberTexts(member))),
      );
    },
    'GET /users/getFeaturedUsers/:limit/:offset': (call) =>
      users(
        call,
        publicMembers(world).filter(({ user }) => user.featured),
      ),
    'GET /users/getAllUsers/:limit/:offset': (call) => users(call, publicMembers(world)),

    'POST /artworks/getFeaturedArtworks/:limit/:offset': artworkList(featured),
    'POST /artworks/getRecentArtworks/:limit/:offset': artworkList(),
    'POST /artworks/getMarketArtworks/:limit/:offset': artworkList(undefined, marketArtworks),

    'POST /channels/getFeaturedChannels/:limit/:offset': channelList((list) => list.filter(featured)),
    'POST /channels/getMarketChannels/:limit/:offset': channelList((list) => list),
    'POST /channels/getRecentChannels/:limit/:offset': channelList((list) =>
      [...list].sort((a, b) => a.age - b.age),
    ),
  };
}
