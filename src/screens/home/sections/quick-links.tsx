/*
 * Builds a grid of shortcut tiles from the links in the layout and from the user's own data in the
 * store. Each link is expanded by its type into tiles, and the results are joined in the order of
 * the links. Until the user's data is marked as remembered, the grid holds placeholders instead,
 * counted from the same links. Once it is remembered, a user with nothing to show gets no section
 * at all.
 */
import { StyleSheet, View } from 'react-native';

import { openTour } from '@/actions/open-art-tour';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { channelRoute } from '@/messaging/links/channel-route';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { DiscoverLayoutItem, TextByLanguage } from '@/models/discover-layout-item';
import type { Member } from '@/models/member';
import { generateRandomNumbersArray } from '@/models/random-order';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { LANGUAGE, translate } from '@/strings/translate';
import { isIconName } from '@/theme/icon-names';
import { FOR_YOU_PADDING_WIDTH, MAX_SCREEN_WIDTH } from '@/theme/metrics';
import { getChannelImage } from '@/view-models/channel';
import { getProfileImage } from '@/view-models/profile-image';

import { type QuickLink, QuickLinkCard, SkeletonQuickLinkCard } from './quick-link-card';

/**
 * Used both as the gap in the grid's style and in the tile width, which must agree for the columns
 * to fit.
 */
const SEPARATOR_WIDTH = 20;

/** A link in the section's published record. */
interface LinkRecord {
  /**
   * A plain string, as published data may hold types that this code doesn't know; those give
   * neither tiles nor placeholders.
   */
  type: string;
  title?: TextByLanguage;
  /**
   * Not trusted to be a real icon name: it is checked before use and replaced by a default if
   * unknown.
   */
  icon?: string;
  /** Spelt so in the file. */
  iconBackgound?: string;
  /**
   * When absent, recently played channels give no tiles, but followed members are all shown,
   * because slice with an undefined end runs to the end of the list.
   */
  amount?: number;
}

type OwnThings = Pick<RootState['myArea'], 'subscribedMembers'> &
  Pick<RootState['recentlyPlayedContent'], 'channels'> & { hasSaved: boolean };

/**
 * Starts with no works and leaves them to be loaded lazily at random offsets. The offsets are
 * generated at the press, so each opening gets its own set.
 */
const openSurprise = (title: string) =>
  openTour({
    context: ART_TOUR_CONTEXTS.FEATURED_ARTWORKS,
    arts: [],
    title,
    lazyLoadType: 'random',
    randomOffsets: generateRandomNumbersArray(50),
  });

/** One published link can stand for several tiles, or for none. */
function toTiles(link: LinkRecord, { hasSaved, channels, subscribedMembers }: OwnThings): QuickLink[] {
  const { type, amount } = link;
  const title = link.title?.[LANGUAGE];
  const from = translate('buttons').back;
  // These links give at most one tile, so the type is enough as a key here; the component adds the
  // link's index.
  const withIcon = (defaultIcon: 'saved' | 'shuffle') => ({
    key: type,
    icon: isIconName(link.icon) ? link.icon : defaultIcon,
  });

  switch (type) {
    case 'my-favorites':
      if (!hasSaved) return [];
      return [
        {
          ...withIcon('saved'),
          title: title ?? translate('titles').savedArtworks,
          onPress: () => NavigationService.navigate('FavoriteArtworks'),
        },
      ];
    case 'recently-played-channels':
      // Takes the first channels in stored order. With an amount of 4 and 2 stored channels there
      // are 2 tiles.
      return channels.slice(0, amount ?? 0).map((channel) => ({
        key: `${type}-${channel.id}`,
        title: channel.name,
        image: getChannelImage(channel),
        note: translate('placeholders').playAgain,
        onPress: () => NavigationService.push(channelRoute(channel), { data: channel, from }),
      }));
    case 'favorite-members':
      // Members without a name are removed before the cut, so they don't use up places: with an
      // amount of 3 and the second of four members unnamed, the first, third and fourth are shown.
      return (
        subscribedMembers
          // Members followed from a work's page have only an id until the list is loaded again.
          .filter((member): member is Member => Boolean(member.display_name))
          .slice(0, amount)
          .map((member) => ({
            key: `${type}-${member.id}`,
            title: member.display_name,
            image: getProfileImage(member.profile_path, member.id),
            onPress: () => NavigationService.navigate('Member', { data: member, from }),
          }))
      );
    case 'surprise':
      // An untitled link still gives a tile, and its tour gets an empty title.
      return [{ ...withIcon('shuffle'), title, onPress: () => openSurprise(title ?? '') }];
    default:
      return [];
  }
}

/** The likely number of tiles for a link, before the user's data has loaded. */
function countExpected({ type, amount = 0 }: LinkRecord, channels: OwnThings['channels']): number {
  // Limited by the channels already in the store: an amount of 4 with 2 channels counts 2. The
  // next line takes the full amount, as the members may not have arrived yet.
  if (type === 'recently-played-channels') return Math.min(amount, channels.length);
  if (type === 'favorite-members') return amount;
  return type === 'my-favorites' || type === 'surprise' ? 1 : 0;
}

interface QuickLinksProps {
  data: DiscoverLayoutItem;
  isFirst: boolean;
}

/**
 * Links to what the user saved, played and follows; hidden for users who have none of it. After a sign-in,
 * placeholders keep the tiles' room until the data has loaded, so that the sections below don't move; later
 * starts use the stored data.
 */
export function QuickLinks({ data, isFirst }: QuickLinksProps) {
  const { width } = useDebouncedWindowDimensions();
  const { wishlist, subscribedMembers, isRemembered } = useAppSelector(({ myArea }) => myArea);
  const savedCount = useAppSelector(({ contentCounters }) => contentCounters.favoritesCounter);
  const channels = useAppSelector(({ recentlyPlayedContent }) => recentlyPlayedContent.channels);
  const hasDisplay = useAppSelector(({ remote }) => Boolean(remote.current.id));
  const hasSaved = savedCount > 0 || wishlist.length > 0;
  // A current display also keeps the section visible, although no tile is made from it.
  const hasAny = hasSaved || channels.length > 0 || subscribedMembers.length > 0 || hasDisplay;
  // Waits for isRemembered, since empty lists before that may just mean that nothing has loaded.
  // It stands after the hooks, which must run on every render.
  if (isRemembered && !hasAny) return null;

  const title = data.title?.[LANGUAGE];
  const columns = width > MAX_SCREEN_WIDTH ? 5 : 2;
  // Subtracts one padding and one gap per column, which fills the row exactly if the padding is 20
  // too: a width of 400 gives (400 - 20 - 40) / 2 = 170, and 20 + 170 + 20 + 170 + 20 = 400. A
  // larger padding would make the row too wide, and its last tile would wrap.
  const tileWidth = (width - FOR_YOU_PADDING_WIDTH - columns * SEPARATOR_WIDTH) / columns;
  // The cast checks nothing at run time, so unknown types and icon names are dealt with where the
  // links are read.
  const links = (data.data ?? []) as unknown as LinkRecord[];
  // Several links can have the same type.
  const tiles = links.flatMap((link, index) =>
    toTiles(link, { hasSaved, channels, subscribedMembers }).map((tile) => ({
      ...tile,
      iconBackground: link.iconBackgound,
      key: `${tile.key}-${index}`,
    })),
  );
  // Gives the number of placeholders; it is an estimate, and the real tiles may be fewer.
  const expected = links.reduce((sum, link) => sum + countExpected(link, channels), 0);
  return (
    <View style={isFirst ? styles.first : styles.later}>
      {title && <ListHeader title={title} boldTitle noMore containerStyles={styles.header} />}
      <View style={[styles.tiles, !title && styles.untitled]}>
        {isRemembered
          ? tiles.map(({ key, ...tile }) => <QuickLinkCard key={key} {...tile} width={tileWidth} />)
          : Array.from({ length: expected }, (_, index) => (
              <SkeletonQuickLinkCard key={index} width={tileWidth} />
            ))}
      </View>
    </View>
  );
}

/**
 * As the first section the grid keeps its distance below, otherwise above.
 */
const styles = StyleSheet.create({
  first: { marginBottom: 20 },
  later: { marginTop: 30 },
  header: { marginTop: 0 },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: SEPARATOR_WIDTH,
    paddingHorizontal: FOR_YOU_PADDING_WIDTH,
  },
  untitled: { paddingTop: 10 },
});
