/** The parts that show a work or a set in the lists of the channel forms. */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';
import { normilizeLink } from '@/view-models/media-links';

import { type ContentItem, isSet, keyOf, pictureWork } from './channel-content';

export const SQUARE_SIZE = vs(64);

export const itemName = (item: ContentItem) => (isSet(item) ? item.name : item.title);
const authorOf = (item: ContentItem) => (isSet(item) ? item.creator : item.artist)?.display_name;

function imageOf(item?: ContentItem) {
  const work = pictureWork(item);
  return work
    ? getArtworkImage(work.thumbnail_path, false, work.status)
    : require('@/assets/placeholder.png');
}

/** Sets are darkened and have a list icon. */
export function SquarePicture({ item }: { item: ContentItem }) {
  return (
    <View style={squareStyles.frame}>
      <Picture
        source={imageOf(item)}
        recyclingKey={keyOf(item)}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {isSet(item) && (
        <View style={squareStyles.veil}>
          <Icon name="list" size={vs(22)} color={BASE_COLORS.whiteText} />
        </View>
      )}
    </View>
  );
}

/** Sets are drawn as a stack of pictures, and may have a cover of their own. */
export function WidePicture({ item }: { item: ContentItem }) {
  const [styles] = useStyles(createWideStyles);
  const cover = isSet(item) && item.cover?.path;
  const source = cover ? { uri: normilizeLink(cover) } : imageOf(item);
  return (
    <View>
      {isSet(item) && (
        <>
          <View style={[styles.picture, styles.below, { top: 4, left: 4 }]} />
          <View style={[styles.picture, styles.below, { top: 2, left: 2 }]} />
        </>
      )}
      <Picture source={source} recyclingKey={keyOf(item)} contentFit="cover" style={styles.picture} />
    </View>
  );
}

interface ItemNamesProps {
  item: ContentItem;
  /** Says how many works a set holds. */
  isCounted?: boolean;
}

export function ItemNames({ item, isCounted = false }: ItemNamesProps) {
  const [styles] = useStyles(createNameStyles);
  const count = isCounted && isSet(item) ? ` (${item.artworks.length})` : '';
  return (
    <View style={styles.names}>
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {itemName(item) + count}
      </Text>
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.author}>
        {authorOf(item)}
      </Text>
    </View>
  );
}

const squareStyles = StyleSheet.create({
  frame: { width: SQUARE_SIZE, height: SQUARE_SIZE, borderRadius: 4, overflow: 'hidden' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BASE_COLORS.semiTransparent,
  },
});

const createWideStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    picture: { width: 58, height: 32, borderRadius: 5 },
    below: {
      position: 'absolute',
      borderWidth: 1,
      borderColor: colors.subtitle,
      backgroundColor: colors.background,
    },
  });

const createNameStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    names: { flex: 1, gap: 2 },
    name: { fontFamily: FONTS.medium, fontSize: vs(16), color: colors.title },
    author: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.subtitle },
  });
