/*
 * Stacks a picture, a dark layer and the texts inside one pressable tile, and adds a loader on top
 * while busy. The order of the children matters, because later ones are painted over earlier ones.
 * The tile keeps no state: the caller sets `isBusy`, which blocks presses, darkens the layer and
 * shows the loader together.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

interface PictureTileProps {
  uri?: string;
  name: string;
  nameColor?: string;
  /** A line under the name. */
  detail?: string;
  /**
   * The height follows from this and `aspectRatio`: width 200 with ratio 2 gives height 100.
   */
  width: number;
  /** Width divided by height. */
  aspectRatio?: number;
  borderRadius?: number;
  /** Opacity of the dark layer that keeps the name readable. */
  shade?: number;
  /**
   * While true, the dark layer has opacity 0.4 whatever `shade` says.
   */
  isBusy?: boolean;
  onPress: () => void;
}

/** A subject, such as a theme: its picture with its name on top. */
export function PictureTile({
  uri,
  name,
  nameColor,
  detail,
  width,
  aspectRatio = 1,
  borderRadius = 10,
  shade = 0.15,
  isBusy = false,
  onPress,
}: PictureTileProps) {
  const [styles, , colors] = useStyles(createStyles);
  // A name of one word gets a single line, so that it shrinks to fit instead of breaking inside
  // the word. "Pop Art" contains a space and may take two lines.
  const hasWords = name.includes(' ');
  return (
    <PressableOpacity
      aria-label={detail ? `${name}, ${detail}` : name}
      aria-busy={isBusy}
      activeOpacity={0.8}
      disabled={isBusy}
      onPress={onPress}
      style={[styles.tile, { width, aspectRatio, borderRadius }]}
    >
      <Picture source={uri} recyclingKey={uri} contentFit="cover" style={styles.picture} />
      <View style={[styles.picture, { backgroundColor: `rgba(0, 0, 0, ${isBusy ? 0.4 : shade})` }]} />
      <View style={styles.texts}>
        <Text
          numberOfLines={hasWords ? 2 : 1}
          adjustsFontSizeToFit
          style={[styles.name, nameColor ? { color: nameColor } : undefined]}
        >
          {name}
        </Text>
        {detail ? <Text style={styles.detail}>{detail}</Text> : null}
      </View>
      {isBusy && <Loader size="medium" loaderColor={colors.whiteText} containerStyle={styles.picture} />}
    </PressableOpacity>
  );
}

/**
 * `picture` fills the whole tile and is shared by the image, the dark layer and the loader. The
 * tile's hidden overflow clips them to its rounded corners.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    tile: { overflow: 'hidden', backgroundColor: colors.imageBackground },
    picture: { ...StyleSheet.absoluteFill },
    texts: { position: 'absolute', left: 10, right: 10, bottom: 10 },
    name: { fontFamily: FONTS.bold, fontSize: vs(24), letterSpacing: -1, color: colors.whiteText },
    detail: { fontFamily: FONTS.medium, fontSize: vs(14), color: colors.whiteText },
  });
