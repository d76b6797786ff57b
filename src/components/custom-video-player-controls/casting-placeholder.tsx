/*
 * Covers its parent with the artwork's picture, blurred and under a thin light veil, and puts one
 * line of text about the casting on top. The fullscreen and AirPlay flags come from the store,
 * while the fading of the text follows the shared value and needs no new render. Touches pass
 * through to whatever lies beneath, because the cover has `pointerEvents: 'none'`.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { RotatableImage } from '@/components/rotatable-image/rotatable-image';
import type { Artwork } from '@/models/artwork';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { getArtworkImage } from '@/view-models/artwork-media';

interface CastingPlaceholderProps {
  artwork: Artwork;
  /** How far the sheet is open, from 0 to 1. */
  animationNode: SharedValue<number>;
}

/** Stands on the phone while the work plays on a TV. */
export function CastingPlaceholder({ artwork, animationNode }: CastingPlaceholderProps) {
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  // No Chromecast flag is read here: without AirPlay the text is the one for Chromecast.
  const isOnAirPlay = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  const { airPlayPlaceholder, chromecastPlaceholder } = translate('videoPlayer');
  // The text stays invisible until the sheet is 70 % open, then fades in: 0.7 gives 0, 0.85 gives
  // 0.5 and 1 gives 1. Without clamping, values below 0.7 would continue the line into negative
  // opacity.
  const opening = useAnimatedStyle(() => ({
    opacity: interpolate(animationNode.get(), [0.7, 1], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <View style={styles.cover}>
      <RotatableImage
        source={getArtworkImage(artwork.thumbnail_path)}
        contentFit="contain"
        blurRadius={4}
        fullscreen={isFullscreen}
        displayGuidelines={artwork.display_guidelines}
        disableRotation={Boolean(artwork.cover_file)}
        containerStyle={StyleSheet.absoluteFill}
        style={styles.picture}
      />
      <View style={styles.veil} />
      <Animated.Text role="status" style={[styles.text, isFullscreen && styles.lower, opening]}>
        {isOnAirPlay ? airPlayPlaceholder : chromecastPlaceholder}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: BASE_COLORS.blackBackground, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  text: {
    position: 'absolute',
    top: 40,
    right: 0,
    left: 0,
    fontFamily: 'CentraNo2-Medium',
    fontSize: 16,
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
  },
  lower: { top: 110 },
});
