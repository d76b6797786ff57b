/*
 * Lays two hints over the pager, one after the other, timed purely by CSS animations that start on
 * mount: there is no state, timer or callback. The scroll hint moves up and down and is gone after
 * 3.1 seconds; the zoom hint shows from 8.1 to 10.9 seconds. The layer takes no touches and is
 * hidden from screen readers.
 */
import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { isIOS } from '@/theme/metrics';

interface ArtTourHintsProps {
  /** Whether the current work can be zoomed; if not when the zoom hint is due, the hint is skipped. */
  withZoomHint?: boolean;
  scrollHintText?: string;
}

/**
 * Elsewhere than on iOS this renders nothing, and `styles.box` has a half-transparent colour
 * instead.
 */
const Background = () => isIOS && <BlurView tint="dark" intensity={40} style={StyleSheet.absoluteFill} />;

/** Hints on how to scroll and then how to zoom, each shown once. The pager below stays usable. */
export function ArtTourHints({
  withZoomHint = true,
  scrollHintText = translate('artTour').scrollHint,
}: ArtTourHintsProps) {
  // `withZoomHint` changes the opacity of a wrapper and doesn't unmount the hint. So the
  // animation's clock keeps running from mount, and a change of work neither restarts the 8.1
  // seconds nor shows the hint late.
  return (
    <View aria-hidden style={styles.layer}>
      <View style={[styles.middle, !withZoomHint && styles.hidden]}>
        <Animated.View style={[styles.box, styles.zoomHint, motion.zoomHint]}>
          <Background />
          <Text style={styles.zoomText}>{translate('artTour').zoomHint}</Text>
        </Animated.View>
      </View>
      <Animated.View style={[styles.box, styles.scrollHint, motion.scrollHint]}>
        <Background />
        <Icon name="chevron-up" size={45} color={BASE_COLORS.whiteText} />
        <Text style={styles.scrollText}>{scrollHintText}</Text>
      </Animated.View>
    </View>
  );
}

/**
 * `middle` is absolute and takes no room, so the scroll hint alone is laid out at the layer's
 * lower edge, 65 above the bottom.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    bottom: 65,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
  box: {
    alignItems: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: isIOS ? undefined : BASE_COLORS.semiTransparent,
  },
  zoomHint: { padding: 20 },
  zoomText: {
    textAlign: 'center',
    fontFamily: FONTS.bold,
    fontSize: 18,
    lineHeight: 23,
    color: BASE_COLORS.whiteText,
  },
  scrollHint: { paddingHorizontal: 10, paddingBottom: 13 },
  scrollText: {
    fontFamily: FONTS.medium,
    fontSize: 16,
    lineHeight: 20,
    color: BASE_COLORS.whiteText,
  },
});

/**
 * Both hints end with this, each with its own delay.
 */
const disappearing = { from: { opacity: 1 }, to: { opacity: 0 } };

/**
 * Each delay follows from the times before it: 500 + 4 * 600 = 2900 for the scroll hint, 8300 + 4
 * * 600 = 10700 for the zoom hint. The zoom hint's last fill mode must stay `forwards`: with
 * `both`, `disappearing` would apply its opacity of 1 during its delay, override the fade-in
 * listed before it, and show the hint from the start.
 */
const motion = css.create({
  scrollHint: {
    animationName: [
      { from: { transform: [{ translateY: -34 }] }, to: { transform: [{ translateY: -70 }] } },
      disappearing,
    ],
    animationDelay: ['500ms', '2900ms'],
    animationDuration: ['600ms', '200ms'],
    animationIterationCount: [4, 1],
    animationDirection: ['alternate', 'normal'],
    animationFillMode: 'both',
    animationTimingFunction: 'ease-in-out',
  },
  zoomHint: {
    animationName: [
      { from: { opacity: 0 }, to: { opacity: 1 } },
      { from: { transform: [{ scale: 0.8 }] }, to: { transform: [{ scale: 1 }] } },
      disappearing,
    ],
    animationDelay: ['8100ms', '8300ms', '10700ms'],
    animationDuration: ['200ms', '600ms', '200ms'],
    animationIterationCount: [1, 4, 1],
    animationDirection: ['normal', 'alternate', 'normal'],
    animationFillMode: ['both', 'both', 'forwards'],
    animationTimingFunction: 'ease-in-out',
  },
});
