/*
 * Draws a number on a round background, positioned absolutely, so it takes no room in its parent's
 * layout. The position comes last in the style list and replaces the corner default as a whole.
 */
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';

/**
 * Half of it is the corner radius, which makes a circle. From 10 on the width grows by 2, to 18,
 * while the height stays 16.
 */
const DISPLAY_COUNTER_SIZE = 16;

interface DisplaysCounterProps {
  /**
   * Zero is drawn too: hiding the badge is up to the parent.
   */
  counter?: number;
  /** Defaults to the parent's lower right corner. */
  position?: StyleProp<ViewStyle>;
  backgroundColor?: ColorValue;
}

/** Badge with the number of displays. */
export const DisplaysCounter = ({
  counter = 0,
  position = styles.corner,
  backgroundColor = BASE_COLORS.black,
}: DisplaysCounterProps) => (
  <View style={[styles.badge, { backgroundColor }, counter > 9 && styles.wide, position]}>
    <Text numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1} style={styles.number}>
      {counter}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: DISPLAY_COUNTER_SIZE,
    height: DISPLAY_COUNTER_SIZE,
    borderRadius: DISPLAY_COUNTER_SIZE / 2,
  },
  wide: { width: DISPLAY_COUNTER_SIZE + 2 },
  corner: { right: 4, bottom: 13 },
  number: { fontFamily: FONTS.medium, fontSize: vs(13), lineHeight: 16, color: BASE_COLORS.whiteText },
});
