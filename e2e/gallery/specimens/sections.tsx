/*
 * Shows list headers, the animated favorite icon and label chips in their variants. The headers
 * are static, the icons share one piece of state, and the chips come from a list built once from
 * `LABEL_STYLES` when the module loads.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedFavoriteIcon } from '@/components/basics/animated-favorite-icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Labels } from '@/components/controls/labels';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { SkeletonListHeader } from '@/components/lists/list-header/skeleton-list-header';
import { LABEL_STYLES } from '@/view-models/label-chip';

const nothing = () => {};

/**
 * Goes from a plain title to a header with everything at once, and ends with the skeleton.
 * `noMore` is used on the header that has no press handler.
 */
export function ListHeaders() {
  return (
    <View style={styles.wide}>
      <ListHeader title="Featured Artworks" onPress={nothing} />
      <ListHeader title="Without a way on" noMore />
      <ListHeader title="Moods & Moments" subtitle="Art for every hour of the day" onPress={nothing} />
      <ListHeader
        label="New"
        icon="image"
        boldTitle
        title="A bold title that is long enough for two lines"
        subtitle="With a label, an icon and a subtitle"
        buttonText="See all"
        onPress={nothing}
      />
      <SkeletonListHeader label />
    </View>
  );
}

/**
 * One flag drives the three pressable icons, so pressing any of them animates all three at once,
 * each with its own colours. The empty object leaves the default colours in place. The fourth icon
 * lies outside the loop and stays favorite.
 */
export function FavoriteIcons() {
  const [isFavorite, setIsFavorite] = useState(false);
  const toggle = () => setIsFavorite(!isFavorite);
  return (
    <View style={styles.dark}>
      {[{}, { activeColor: '#FFFFFF' }, { inactiveColor: '#FC3D03' }].map((colors, index) => (
        <PressableOpacity key={index} aria-label={`Save ${index + 1}`} onPress={toggle}>
          <AnimatedFavoriteIcon isFavorite={isFavorite} {...colors} />
        </PressableOpacity>
      ))}
      <AnimatedFavoriteIcon isFavorite />
    </View>
  );
}

/**
 * Makes one chip per label style, with the style's name as its text. Extras go by position: the
 * first chip gets additional text and the third an eye in its own text colour. Reordering
 * `LABEL_STYLES` therefore moves them to other styles, and with fewer than three styles no chip
 * has an icon.
 */
const CHIPS = Object.entries(LABEL_STYLES).map(([text, style], index) => ({
  text,
  style,
  additionalText: index === 0 ? 'more' : undefined,
  icon: index === 2 ? ({ iconName: 'eye', iconColor: style.color } as const) : undefined,
}));

/**
 * Passes the same chips three times, so the columns differ only by `isChannel` and `style`. Equal
 * flex gives them the same width.
 */
export function LabelColumns() {
  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        <Labels labels={CHIPS} />
      </View>
      <View style={styles.column}>
        <Labels labels={CHIPS} isChannel />
      </View>
      <View style={styles.column}>
        <Labels labels={CHIPS} style="grid" />
      </View>
    </View>
  );
}

/**
 * `wide` reaches 20 past the container on both sides, so the headers can run to its outer edge.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -20 },
  dark: { flexDirection: 'row', gap: 30, padding: 30, backgroundColor: '#444444' },
  columns: { flexDirection: 'row', height: 280 },
  column: { flex: 1, backgroundColor: '#80808030', marginRight: 10 },
});
