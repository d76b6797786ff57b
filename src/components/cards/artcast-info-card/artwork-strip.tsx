/*
 * Shows works side by side in a row that moves on by itself, and mounts them only as the row gets
 * near them. `advance` steps an index and scrolls to it; the scroll events, from a finger or from
 * `advance`, raise `reached`, which decides how many works are mounted. A blank view stands for
 * the rest, so the row has its full length from the start. All of this counts in `STEP`, which
 * must match the width and gap in the styles.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { WishlistButton } from '@/components/menus/wishlist-button';
import { useAutoAdvance } from '@/hooks/use-auto-advance';
import type { Artwork } from '@/models/artwork';
import { listed } from '@/strings/words';
import { BASE_COLORS } from '@/theme/colors';
import { hs, MAX_CHIEF_ARTWORK_CARD_WIDTH, vs } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';

const SEPARATOR_WIDTH = hs(12);
/**
 * From the left edge of one work to that of the next.
 */
const STEP = MAX_CHIEF_ARTWORK_CARD_WIDTH + SEPARATOR_WIDTH;
/** Number of works rendered ahead of the scroll position. */
const READY_AHEAD = 3;

interface WorkProps {
  data: Artwork;
  /** Disables pressing and saving, during sign-up. */
  isStill: boolean;
  onPress: () => void;
}

/**
 * The wishlist button is a sibling of the pressable area, so saving a work doesn't also open it.
 * The texts end `hs(76)` before the right edge and so keep clear of it.
 */
function Work({ data, isStill, onPress }: WorkProps) {
  return (
    <View style={styles.work}>
      <PressableOpacity
        aria-label={listed(data.title, data.artist.display_name)}
        activeOpacity={0.8}
        disabled={isStill}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      >
        <Picture
          source={getArtworkImage(data.thumbnail_path)}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <SensitiveContent
          source={getArtworkImage(data.thumbnail_path)}
          contentRestricted={data.restricted}
          previewOnly
        />
        <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)']} style={StyleSheet.absoluteFill} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.artist}>
            {data.artist.display_name}
          </Text>
          <Text numberOfLines={1} style={styles.title}>
            {data.title}
          </Text>
        </View>
      </PressableOpacity>
      {!isStill && <WishlistButton artwork={data} />}
    </View>
  );
}

interface ArtworkStripProps {
  artworks: Artwork[];
  /** Scrolls by itself only while visible. */
  isViewable: boolean;
  autoScrollInterval: number;
  /**
   * Doesn't stop the row from scrolling by itself.
   */
  isStill: boolean;
  /**
   * The index counts within `artworks`: the mounted works are its beginning, so their places are
   * the same.
   */
  onPress: (artwork: Artwork, index: number) => void;
}

/**
 * An artcast's works, scrolling by themselves. Not a `FlatList`: those can't be nested in lists that scroll the same
 * way.
 */
export function ArtworkStrip({
  artworks,
  isViewable,
  autoScrollInterval,
  isStill,
  onPress,
}: ArtworkStripProps) {
  const row = useRef<ScrollView>(null);
  // A ref, because nothing drawn depends on it.
  const position = useRef(0);
  // It never falls, so works stay mounted when the row scrolls back to the start.
  const [reached, setReached] = useState(0);

  // With three works the row goes 0, 1, 2 and back to 0. The left padding stays in view at each
  // full step, so works stop at the same inset as the first.
  const advance = () => {
    position.current = position.current + 1 < artworks.length ? position.current + 1 : 0;
    row.current?.scrollTo({ x: position.current * STEP, animated: true });
  };
  // A single work has nowhere to go, and an empty row nothing to show.
  const fingers = useAutoAdvance(advance, autoScrollInterval, isViewable && artworks.length > 1);

  // At first `reached` is 0 and four works are mounted. Scrolled to 2.5 steps it becomes 3, which
  // makes seven. Past the end `slice` just returns all works, and `waiting` is 0.
  const ready = artworks.slice(0, reached + 1 + READY_AHEAD);
  const waiting = artworks.length - ready.length;
  // The blank view is one separator short, as the row's `gap` already adds one before it: with 10
  // works and 4 mounted it takes 6 steps less a separator, and the content is as long as with all
  // 10. Without any works two boxes with loaders keep the row's height.
  return (
    <ScrollView
      ref={row}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) =>
        setReached(Math.max(reached, Math.floor(nativeEvent.contentOffset.x / STEP) + 1))
      }
      {...fingers}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {ready.map((artwork, index) => (
        <Work
          key={`artwork-${artwork.id}`}
          data={artwork}
          isStill={isStill}
          onPress={() => onPress(artwork, index)}
        />
      ))}
      {waiting > 0 && <View style={{ width: waiting * STEP - SEPARATOR_WIDTH }} />}
      {!artworks.length &&
        [0, 1].map((key) => (
          <View key={key} style={styles.work}>
            <Loader size="small" loaderColor={BASE_COLORS.whiteText} />
          </View>
        ))}
    </ScrollView>
  );
}

/**
 * A `ScrollView` grows by default; `flexGrow: 0` keeps the strip as high as its works. Their
 * `vs(120)` is part of `INFO_CARD_HEIGHT`.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { gap: SEPARATOR_WIDTH, paddingHorizontal: hs(20) },
  work: {
    width: MAX_CHIEF_ARTWORK_CARD_WIDTH,
    height: vs(120),
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: BASE_COLORS.semiTransparent,
  },
  texts: { position: 'absolute', left: 10, right: hs(76), bottom: 10 },
  artist: { fontFamily: FONTS.bold, fontSize: vs(12), color: BASE_COLORS.whiteText },
  title: { marginTop: 2, fontFamily: FONTS.book, fontSize: vs(12), color: BASE_COLORS.whiteText },
});
