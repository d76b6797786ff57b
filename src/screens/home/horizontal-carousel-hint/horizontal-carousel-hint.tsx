/*
 * Draws a panel with a picture and two texts over the middle of its parent and animates its
 * opacity. The opacity is a shared value, at first 0, which `useAnimatedStyle` applies without new
 * React renders. Each change of `showHint` to true starts one sequence that ends at 0 again.
 */
import { BlurView } from 'expo-blur';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { hs, isIOS, vs } from '@/theme/metrics';

const FADE = { duration: 250 };
/**
 * Full visibility in milliseconds. With both fades, the panel shows for 250 + 2000 + 250 = 2500
 * ms.
 */
const STAY = 2000;

/**
 * Overlay on a carousel's first card that says that there are more. `showHint`, from `useSwipeHint`, fades it
 * in; it fades out by itself.
 */
export function HorizontalCarouselHint({ showHint }: { showHint: boolean }) {
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const texts = translate('placeholders');

  useEffect(() => {
    // A change back to false does nothing here. `useSwipeHint` by default sets it after 1000 ms,
    // while the panel is still fully visible, and the sequence runs on to its end.
    if (showHint) opacity.set(withSequence(withTiming(1, FADE), withDelay(STAY, withTiming(0, FADE))));
  }, [showHint, opacity]);

  return (
    <Animated.View aria-hidden style={[styles.cell, fading]}>
      <View style={styles.panel}>
        {isIOS && <BlurView tint="dark" intensity={40} style={StyleSheet.absoluteFill} />}
        <Picture source={require('@/assets/swipe-hint.png')} contentFit="contain" style={styles.picture} />
        <Text style={styles.title}>{texts.horizontalHintTitle}</Text>
        <Text style={styles.subtitle}>{texts.horizontalHintSubtitle}</Text>
      </View>
    </Animated.View>
  );
}

/**
 * Without `pointerEvents: 'none'`, the invisible overlay would catch presses and swipes meant for
 * the card. `overflow` clips the blur to the rounded corners; where there is no blur, a background
 * colour takes its place.
 */
const styles = StyleSheet.create({
  cell: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  panel: {
    alignItems: 'center',
    paddingHorizontal: hs(14),
    paddingVertical: vs(12),
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: isIOS ? undefined : BASE_COLORS.semiTransparent,
  },
  picture: { width: hs(50), height: vs(50) },
  title: {
    marginTop: vs(6),
    fontFamily: FONTS.medium,
    fontSize: vs(12),
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
  },
  subtitle: {
    marginTop: vs(2),
    fontFamily: FONTS.book,
    fontSize: vs(10),
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
  },
});
