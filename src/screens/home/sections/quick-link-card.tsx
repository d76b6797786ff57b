/*
 * Draws one quick link as a wide tile, with an icon or picture on the left and a title on the
 * right, and a placeholder of the same shape. The parent chooses the width; the height follows
 * from the aspect ratio, and the icon, title and text padding shrink on narrow tiles. An icon
 * takes precedence over a picture when a link has both.
 */
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Shimmer } from '@/components/basics/shimmer';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

/**
 * What a row needs to draw and open one tile. The key has to be unique among the tiles of that
 * row.
 */
export interface QuickLink {
  key: string;
  title?: string;
  icon?: IconName;
  /** Behind the icon or picture; the accent when absent. */
  iconBackground?: string;
  /** In place of an icon. */
  image?: ImageSourcePropType;
  /** A strip over the picture. */
  note?: string;
  onPress: () => void;
}

/** Narrower tiles, five in a row of a small tablet, are drawn smaller, or long words would break. */
const FULL_SIZE_WIDTH = 130;

/**
 * Leaves out the key because React keeps it for itself and never passes it to the component as a
 * prop.
 */
interface QuickLinkCardProps extends Omit<QuickLink, 'key'> {
  width: number;
}

/** A small wide tile that opens something of the user's own. */
export function QuickLinkCard({
  title,
  icon,
  iconBackground,
  image,
  note,
  onPress,
  width,
}: QuickLinkCardProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // Capped at 1, so wide tiles don't grow. A tile of 104 has a scale of 104 / 130 = 0.8, and its
  // icon is 34 * 0.8 = 27.2.
  const scale = Math.min(1, width / FULL_SIZE_WIDTH);
  // The label joins the parts that exist: a note "Play again" and a title "Sea" are read as "Play
  // again: Sea", and without a note just "Sea", with no stray colon.
  return (
    <PressableOpacity
      aria-label={[note, title].filter(Boolean).join(': ')}
      onPress={onPress}
      style={[styles.card, { width }]}
    >
      <View style={[styles.side, { backgroundColor: iconBackground ?? accentColor }]}>
        {icon ? (
          <Icon name={icon} size={34 * scale} color={BASE_COLORS.whiteText} />
        ) : (
          // Fading in over the bright colour, it would flash.
          <Picture source={image} transition={0} contentFit="cover" style={StyleSheet.absoluteFill} />
        )}
        {note && (
          <View style={styles.strip}>
            <Text numberOfLines={1} style={styles.note}>
              {note}
            </Text>
          </View>
        )}
      </View>
      <View style={[styles.texts, { paddingHorizontal: hs(6) * scale }]}>
        <Text numberOfLines={2} ellipsizeMode="middle" style={[styles.title, { fontSize: vs(16) * scale }]}>
          {title}
        </Text>
      </View>
    </PressableOpacity>
  );
}

/**
 * Uses the card style of the real tile, so at the same width it has the same height and the swap
 * moves nothing.
 */
export function SkeletonQuickLinkCard({ width }: { width: number }) {
  const [styles] = useStyles(createStyles);
  return <Shimmer style={[styles.card, { width }]} />;
}

/**
 * The side's 38% of the width comes close to a square: a tile 263 wide is 100 high, and its side
 * is 263 * 0.38 = 99.9 wide.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      aspectRatio: 2.63,
      overflow: 'hidden',
      borderRadius: 5,
      backgroundColor: colors.componentBackground,
    },
    side: {
      width: '38%',
      height: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: 5,
    },
    strip: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: vs(15),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.39)',
    },
    note: {
      fontFamily: FONTS.bold,
      fontSize: vs(8),
      letterSpacing: -0.05,
      color: colors.whiteText,
    },
    texts: { flex: 1, justifyContent: 'center' },
    title: { fontFamily: FONTS.medium, textAlign: 'center', color: colors.text },
  });
