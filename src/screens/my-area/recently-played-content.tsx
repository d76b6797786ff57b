import { FlatList, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { getDeviceArtworksByRange } from '@/api/content';
import { synced } from '@/api/synced';
import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { ArtworkInfoPageCard } from '@/components/cards/artwork-card/artwork-info-page-card';
import { ArtcastCard } from '@/components/cards/channel-card/artcast-card';
import { CatalogCard } from '@/components/cards/channel-card/catalog-card';
import { ScreenHeader } from '@/components/headers/screen-header/screen-header';
import { COLLAPSED } from '@/components/headers/screen-header/use-header-scroll';
import { useRead } from '@/hooks/use-read';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { keepFocusAbove } from '@/platform/focus';
import { useAppSelector } from '@/store/hooks';
import { syncFavorites } from '@/store/sync-own-lists';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH, SCREEN_PADDING_BOTTOM_WITH_PLAYER, vs } from '@/theme/metrics';

import { groupRecentlyPlayed, type RecentRow } from './recent-rows';

/** Everything that was played last, here or on a display. */
export function RecentlyPlayedContent() {
  const [styles] = useStyles(createStyles);
  const scrollY = useSharedValue(COLLAPSED);
  const { artworks, channels } = useAppSelector(({ recentlyPlayedContent }) => recentlyPlayedContent);
  const userId = useAppSelector(({ userData }) => userData.id);
  // After a restart, the store doesn't know yet which of them are saved. Some come without saying so.
  useRead(
    artworks.length ? 'saved' : null,
    () =>
      synced(getDeviceArtworksByRange(artworks.map(({ id }) => id)), (works, then) =>
        syncFavorites(
          works.filter(({ in_wishlist }) => in_wishlist != null),
          then,
        ),
      ),
    () => {},
  );
  const texts = translate('recentlyPlayed');
  const counter = `${artworks.length} ${texts.artworks}, ${channels.length} ${texts.artcastsAndCatalogs}`;

  return (
    <View style={styles.screen}>
      <ScreenHeader title={texts.recentlyPlayed} counter={counter} scrollY={scrollY} />
      <FlatList
        data={groupRecentlyPlayed(artworks, channels, userId)}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <Row row={item} artworks={artworks} />}
        initialNumToRender={4}
        keyboardShouldPersistTaps="handled"
        style={keepFocusAbove(SCREEN_PADDING_BOTTOM_WITH_PLAYER)}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}

function Row({ row, artworks }: { row: RecentRow; artworks: Artwork[] }) {
  const [styles] = useStyles(createStyles);
  if (row.heading !== undefined) {
    return (
      <Text role="heading" style={styles.heading}>
        {row.heading}
      </Text>
    );
  }
  if (row.channel) return <ChannelRow channel={row.channel} />;
  return <ArtworkInfoPageCard artwork={row.artwork} artworks={artworks} index={row.index} />;
}

function ChannelRow({ channel }: { channel: Channel }) {
  const [styles] = useStyles(createStyles);
  const Card = channel.type === 'AC' ? ArtcastCard : CatalogCard;
  return <Card data={channel} containerStyles={styles.card} />;
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    rows: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      gap: 20,
      paddingHorizontal: 20,
      paddingBottom: SCREEN_PADDING_BOTTOM_WITH_PLAYER,
    },
    heading: { fontFamily: FONTS.bold, fontSize: vs(20), color: colors.title },
    card: { width: '100%' },
  });
