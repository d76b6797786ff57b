/*
 * Draws the work that is playing, as a small picture in the collapsed player row and as the film
 * area of the open sheet. `animationNode` drives the four animated styles on the UI thread, so
 * dragging the sheet needs no React render. `form` and `isVideoOpened` decide in React which parts
 * beside the picture are mounted: the arrows, the strip and the row's texts and buttons. The store
 * adds two states: `paused` takes the strip away, and `fullscreen` makes the card and the video
 * ignore the sheet's position.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { CustomVideoPlayerControls } from '@/components/player/custom-video-player-controls/custom-video-player-controls';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { PlayingItem } from '@/models/playing-item';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import {
  COLLAPSED_PLAYER_HEIGHT,
  COLLAPSED_VIDEO_PLAYER_HEIGHT,
  COLLAPSED_VIDEO_PLAYER_MARGIN,
  COLLAPSED_VIDEO_PLAYER_WIDTH,
  MAX_VIDEO_PLAYLIST_WIDTH,
  PLAYER_WIDTH_TO_HEIGHT_RATIO,
} from '@/theme/metrics';

import { RowArrow } from './row-arrow';
import { RowInfo } from './row-info';

/** Largest part of the window's height for the film, to leave room for the queue. */
const MAX_PART_OF_HEIGHT = 0.35;

interface MagnetVideoProps {
  item: PlayingItem;
  /** How far the sheet is open, from 0 to 1. */
  animationNode: SharedValue<number>;
  /**
   * When true, the arrow to the right, the strip and `RowInfo` are unmounted, not just faded out.
   */
  isVideoOpened: boolean;
  /** Width of the collapsed row: full, half, or only an arrow. */
  form: 'full' | 'half' | 'arrow';
  /**
   * Shared by the texts of `RowInfo` and the arrow that brings the row back.
   */
  onPress: () => void;
  /**
   * Used only in the `full` form, by the arrow to the right.
   */
  onCollapseToArrow: () => void;
}

/** The current work: a small picture in the collapsed row, which grows to the sheet's width as the sheet opens. */
export function MagnetVideo({
  item,
  animationNode,
  isVideoOpened,
  form,
  onPress,
  onCollapseToArrow,
}: MagnetVideoProps) {
  const { width: windowWidth, height: windowHeight } = useDebouncedWindowDimensions();
  const [styles] = useStyles(createStyles);
  const isPaused = useAppSelector(({ videoPlayer }) => videoPlayer.paused);
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  // The smaller of two limits: the height that follows from the width and the ratio, and 35% of
  // the window. In a window 800 high the film gets at most 280, however wide the window is.
  const fullHeight = Math.min(
    Math.min(windowWidth, MAX_VIDEO_PLAYLIST_WIDTH) / PLAYER_WIDTH_TO_HEIGHT_RATIO,
    MAX_PART_OF_HEIGHT * windowHeight,
  );
  const isArrow = form === 'arrow';

  // Halfway open, at 0.5, the border is already gone while the corner radius is still 5. In
  // fullscreen the card fills its parent and doesn't read the position at all.
  const card = useAnimatedStyle(() => {
    if (isFullscreen) return { height: '100%', borderWidth: 0, borderRadius: 0 };
    const position = animationNode.get();
    return {
      height: interpolate(position, [0, 1], [COLLAPSED_PLAYER_HEIGHT, fullHeight], Extrapolation.CLAMP),
      borderWidth: interpolate(position, [0, 0.5], [0.66, 0], Extrapolation.CLAMP),
      borderRadius: interpolate(position, [0, 1], [10, 0], Extrapolation.CLAMP),
    };
  });
  // The colour has a layer of its own because opacity on the card would fade the picture and the
  // texts with it.
  const ground = useAnimatedStyle(() => ({
    opacity: interpolate(animationNode.get(), [0, 1], [1, 0], Extrapolation.CLAMP),
  }));
  // `between` is defined inside the worklet because it runs on the UI thread, where an ordinary
  // function from outside can't be called directly.
  const video = useAnimatedStyle(() => {
    if (isFullscreen) return { width: '100%', height: '100%', margin: 0, borderRadius: 0 };
    const position = animationNode.get();
    const between = (small: number, large: number) =>
      interpolate(position, [0, 1], [small, large], Extrapolation.CLAMP);
    return {
      width: between(COLLAPSED_VIDEO_PLAYER_WIDTH, windowWidth),
      height: between(COLLAPSED_VIDEO_PLAYER_HEIGHT, fullHeight),
      margin: between(COLLAPSED_VIDEO_PLAYER_MARGIN, 0),
      borderRadius: between(8, 0),
    };
  });
  // Fades twice as fast as the ground: at 0.25 the strip has opacity 0.5, the ground still 0.75.
  const strip = useAnimatedStyle(() => ({
    opacity: interpolate(animationNode.get(), [0, 0.5], [1, 0], Extrapolation.CLAMP),
  }));

  // The ground comes first, so everything else is drawn over it. In the `arrow` form the video is
  // hidden by style and stays mounted, so the player inside isn't torn down and built again when
  // the row comes back.
  return (
    <Animated.View style={[styles.card, card]}>
      <Animated.View style={[styles.ground, ground]} />
      {form === 'full' && !isVideoOpened && (
        <RowArrow direction="right" animationNode={animationNode} onPress={onCollapseToArrow} />
      )}
      {isArrow && <RowArrow direction="left" onPress={onPress} />}
      <Animated.View style={[styles.video, video, isArrow && styles.gone]}>
        <CustomVideoPlayerControls item={item} animationNode={animationNode} isVideoOpened={isVideoOpened} />
        {!isPaused && !isVideoOpened && (
          <View style={styles.strip}>
            <Animated.Text
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1}
              style={[styles.stripText, strip]}
            >
              {translate('videoPlayer').playingNow}
            </Animated.Text>
          </View>
        )}
      </Animated.View>
      {!isArrow && !isVideoOpened && (
        <RowInfo item={item} animationNode={animationNode} isHalf={form === 'half'} onPress={onPress} />
      )}
    </Animated.View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      overflow: 'hidden',
      borderColor: colors.separator,
    },
    ground: { ...StyleSheet.absoluteFill, backgroundColor: colors.collapsedBottomItemBackground },
    video: { overflow: 'hidden', backgroundColor: colors.blackBackground },
    gone: { display: 'none' },
    strip: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
    stripText: {
      paddingVertical: 1,
      fontFamily: FONTS.medium,
      fontSize: 9,
      textAlign: 'center',
      color: colors.whiteText,
      backgroundColor: colors.accentColor,
    },
  });
