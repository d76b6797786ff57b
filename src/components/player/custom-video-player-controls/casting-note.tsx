/*
 * Shows a line of text over the player that names the kind of connection through which the work
 * plays. The text depends on a flag in the store, and its opacity follows the opening of the
 * sheet. The component doesn't check that anything is connected: its parent mounts it only while
 * the work plays elsewhere.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

interface CastingNoteProps {
  /** How far the sheet is open, from 0 to 1. */
  animationNode: SharedValue<number>;
}

/** Says where the work plays. */
export function CastingNote({ animationNode }: CastingNoteProps) {
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  // Without AirPlay the Chromecast text is used, so AirPlay wins if both are connected.
  const isOnAirPlay = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  const { airPlayPlaceholder, chromecastPlaceholder } = translate('videoPlayer');
  // Stays invisible until the sheet is 70% open, then fades in: 0.85 gives an opacity of 0.5. The
  // clamp keeps values outside the range at 0 or 1.
  const opening = useAnimatedStyle(() => ({
    opacity: interpolate(animationNode.get(), [0.7, 1], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={[styles.place, isFullscreen && styles.lower, opening]}>
      <Text role="status" style={styles.text}>
        {isOnAirPlay ? airPlayPlaceholder : chromecastPlaceholder}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 40, right: 0, left: 0, pointerEvents: 'none' },
  text: {
    fontFamily: FONTS.medium,
    fontSize: 16,
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
  },
  lower: { top: 110 },
});
