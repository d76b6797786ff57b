/*
 * Draws the buttons, the time and the slider over the playing work. Which of them appear, and
 * where, depends on whether the work is a film, is covered or fills the screen, and on whether the
 * queue can switch. The paused, full-screen and repeat states come from the store, position and
 * seeking from `playback`; presses go back to the store, the player commands or the parent. A
 * hidden panel stays mounted, so it can fade.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  css,
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { CHILDREN_ONLY } from '@/components/basics/children-only';
import { Text } from '@/components/basics/text/text';
import { MediaControl } from '@/components/media/media-controls/media-control';
import { FADE_MS, type FocusHold } from '@/components/media/media-controls/use-fading-controls';
import { PLAYER_ACTIONS } from '@/messaging/analytics/names';
import { showShortToast } from '@/platform/short-toast';
import { Slider } from '@/platform/slider';
import { canShowPictureInPicture } from '@/platform/video';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSwitchingEnabled } from '@/store/queue-selectors';
import { setFullscreen, setRepeatMode } from '@/store/video-player';
import { secondsToText } from '@/strings/seconds-to-text';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import { BASE_COLORS } from '@/theme/colors';

import { playReport } from './play-report';
import { pause, play, step } from './player-commands';
import type { Playback } from './use-playback';

interface ControlPanelProps {
  playback: Playback;
  /**
   * False makes the panel transparent, inert and hidden from screen readers, but doesn't unmount
   * it.
   */
  isShown: boolean;
  /** How far the sheet is open, from 0 to 1. */
  animationNode: SharedValue<number>;
  /**
   * Held by the parent, which also passes it to the media and to casting. The panel shows it and
   * asks for changes through onMute.
   */
  isMuted: boolean;
  onMute: () => void;
  /** The work plays on a TV, not on the phone. */
  isElsewhere: boolean;
  /** Opens the options that exist in full screen only. */
  onMore: () => void;
  /** Called on every use of a control: restarts the timeout that hides the panel. */
  onUse: () => void;
  /** Keeps the panel shown while something in it has the focus. */
  focusHold: FocusHold;
}

/**
 * Builds the previous, play and next buttons once and places them in one of two layouts, so their
 * labels and actions stay the same in both.
 */
export function ControlPanel({
  playback,
  isShown,
  animationNode,
  isMuted,
  onMute,
  isElsewhere,
  onMore,
  onUse,
  focusHold,
}: ControlPanelProps) {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const { accentColor } = useAppearance();
  const isPaused = useAppSelector(({ videoPlayer }) => videoPlayer.paused);
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  // Any mode but 'none' counts, 'auto' included. The loop button appears only when the queue can
  // switch, and the parent then turns 'auto' into 'none'.
  const isLooping = useAppSelector(({ videoPlayer }) => videoPlayer.repeatMode !== 'none');
  const canSwitch = useAppSelector(selectSwitchingEnabled);
  const { position, duration, isFilm, isCovered, seek } = playback;
  const texts = translate('controls');

  // Turns an action into a press handler that restarts the hiding timeout first. It returns a
  // function, so nothing runs during the render.
  const withUse = (action: () => void) => () => {
    onUse();
    action();
  };
  const toggleLoop = () => {
    playReport.logAction(PLAYER_ACTIONS.LOOP);
    dispatch(setRepeatMode(isLooping ? 'none' : 'aw'));
    // isLooping still has its value from before the dispatch, so the texts look swapped but fit
    // the new state: with looping on, the mode becomes 'none' and loopOff is shown.
    const { loopOn, loopOff } = translate('toastMessages');
    showShortToast(isLooping ? loopOff : loopOn);
  };
  const togglePictureInPicture = () => {
    playReport.logAction(PLAYER_ACTIONS.PIP);
    playback.setIsPictureInPicture(!playback.isPictureInPicture);
  };
  // The argument only selects the action that is logged. Whether full screen opens or closes
  // depends on the current state.
  const changeFullscreen = (action: 'FULLSCREEN' | 'CLOSE_FULLSCREEN') => {
    playReport.logAction(PLAYER_ACTIONS[action]);
    dispatch(setFullscreen(!isFullscreen));
  };

  // Follows the sheet, while the fade of the whole layer follows isShown. They sit on different
  // views, so their opacities multiply: at 0.76 open, a button of a shown panel has 0.06 / 0.3 =
  // 0.2, and in a hidden panel it ends at 0.
  const opening = useAnimatedStyle(() => ({
    opacity: interpolate(animationNode.get(), [0.7, 1], [0, 1], Extrapolation.CLAMP),
  }));
  /** The notice over a sensitive work fills the middle: the buttons move to the sides and into the bar. */
  const isBesideNotice = isCovered && !isFullscreen;
  // Pictures have no slider. A covered film loses its slider too, except in full screen, where the
  // notice doesn't move the buttons.
  const hasSlider = isFilm && !isBesideNotice;
  // Gives the cleanup below the latest seek.leave without making it a dependency. As a dependency,
  // each new function would run the cleanup in the middle of a drag.
  const leaveSlider = useEffectEvent(seek.leave);
  // A slider that vanishes while it is held sends no release, so its end is reported here, when
  // hasSlider changes or the panel unmounts. The cleanup also runs when the slider appears, so
  // seek.leave has to accept a call without a grab.
  useEffect(() => () => leaveSlider(), [hasSlider]);
  // Is false when the queue can't switch, and React renders nothing for it.
  const previous = canSwitch && (
    <MediaControl
      name="skip-back"
      size={28}
      label={texts.previousArtwork}
      onPress={withUse(() => step('previous'))}
    />
  );
  // A film can be played and paused. A picture gets this button only while paused, so here it can
  // be resumed but not paused. Beside the notice the icon shrinks from 50 to 28, the size of its
  // neighbours.
  const playOrPause = (isFilm || isPaused) && (
    <MediaControl
      name={isPaused ? 'play-circle' : 'pause-circle'}
      size={isBesideNotice ? 28 : 50}
      isOnceOnly
      label={isPaused ? texts.playFilm : texts.pauseFilm}
      onPress={withUse(isPaused ? play : pause)}
    />
  );
  const next = canSwitch && (
    <MediaControl
      name="skip-forward"
      size={28}
      label={texts.nextArtwork}
      onPress={withUse(() => step('next'))}
    />
  );
  // Serves both as the visible text and as the value that the slider announces, so the two agree.
  const time = `${secondsToText(position)} / ${secondsToText(duration)}`;

  // In full screen the safe-area insets serve as a style: their top, right, bottom and left take
  // precedence over the layer's `inset: 0` and keep the controls clear of notches. The hidden
  // style comes last, so its opacity of 0 overrides the 1 of the fade and starts the transition.
  return (
    <Animated.View
      inert={!isShown}
      {...focusHold}
      aria-hidden={!isShown}
      style={[styles.layer, fade.layer, isFullscreen && insets, !isShown && styles.hidden]}
    >
      {!isCovered && <Animated.View style={[styles.shade, opening]} />}
      <Animated.View style={[styles.corner, opening]}>
        {isFullscreen ? (
          <MediaControl
            name="x"
            size={36}
            label={texts.leaveFullScreen}
            onPress={withUse(() => changeFullscreen('CLOSE_FULLSCREEN'))}
          />
        ) : (
          isFilm &&
          !isElsewhere &&
          !isCovered &&
          canShowPictureInPicture && (
            <MediaControl
              name="small-preview"
              size={28}
              label={texts.pictureInPicture}
              onPress={withUse(togglePictureInPicture)}
            />
          )
        )}
      </Animated.View>

      {isBesideNotice ? (
        <>
          <Animated.View style={[styles.side, styles.left, opening]}>{previous}</Animated.View>
          <Animated.View style={[styles.side, styles.right, opening]}>{next}</Animated.View>
          <Animated.View style={[styles.side, styles.left, styles.low, opening]}>{playOrPause}</Animated.View>
        </>
      ) : (
        <Animated.View
          style={[styles.steps, canSwitch && styles.spread, isCovered && styles.lowSteps, opening]}
        >
          {previous}
          {playOrPause}
          {next}
        </Animated.View>
      )}

      <Animated.View style={[styles.bar, isBesideNotice && styles.shortBar, opening]}>
        {hasSlider && (
          <>
            <Text style={styles.time}>{time}</Text>
            <Slider
              value={Math.min(position, duration)}
              maximum={duration}
              color={accentColor}
              restColor={BASE_COLORS.separatorColor}
              label={texts.position}
              valueText={time}
              onGrab={withUse(seek.grab)}
              onMove={seek.move}
              onRelease={(to) => {
                // Written out instead of using withUse, whose handlers take no argument and would
                // lose the position to seek to.
                onUse();
                seek.release(to);
              }}
              style={styles.slider}
            />
          </>
        )}
        {canSwitch && (
          <MediaControl
            name={isLooping ? 'repeat-on' : 'repeat'}
            size={18}
            color={isLooping ? accentColor : undefined}
            isOn={isLooping}
            label={texts.loopArtwork}
            onPress={withUse(toggleLoop)}
          />
        )}
        <MediaControl
          name={isMuted ? 'volume-x' : 'volume-2'}
          size={20}
          label={isMuted ? texts.unmute : texts.mute}
          onPress={onMute}
        />
        <MediaControl
          name={isFullscreen ? 'minimize-2' : 'maximize-2'}
          size={20}
          label={isFullscreen ? texts.leaveFullScreen : texts.fullScreen}
          onPress={withUse(() => changeFullscreen('FULLSCREEN'))}
        />
        {isFullscreen && !isElsewhere && (
          <MediaControl name="more-horizontal" size={28} label={texts.more} onPress={onMore} />
        )}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The numbers depend on the bar's height of 50. The low steps start at 50, right above the bar,
 * and the lone play button sits at 11, because a 28-high icon centred in the bar leaves (50 - 28)
 * / 2 = 11 below it. The short bar gives up its left edge and shrinks to its buttons, which leaves
 * that corner free for the play button.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    // Taps beside the buttons go to the work below.
    pointerEvents: CHILDREN_ONLY,
  },
  shade: {
    position: 'absolute',
    inset: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.43)',
    pointerEvents: 'none',
  },
  hidden: { opacity: 0, pointerEvents: 'none' },
  corner: { position: 'absolute', top: 16, right: 16, pointerEvents: 'auto' },
  steps: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 140,
    pointerEvents: 'auto',
  },
  side: { position: 'absolute', pointerEvents: 'auto' },
  left: { left: 16 },
  right: { right: 16 },
  low: { bottom: 11 },
  lowSteps: { position: 'absolute', bottom: 50 },
  spread: { justifyContent: 'space-between' },
  bar: {
    position: 'absolute',
    right: 16,
    bottom: 0,
    left: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
    height: 50,
    pointerEvents: 'auto',
  },
  shortBar: { left: 'auto' },
  time: { fontFamily: FONTS.medium, fontSize: 12, color: BASE_COLORS.whiteText },
  slider: { flex: 1 },
});

/**
 * Takes its duration from the constant exported beside the hook that shows and hides the controls,
 * so the two can't drift apart.
 */
const fade = css.create({
  layer: { opacity: 1, transitionProperty: 'opacity', transitionDuration: `${FADE_MS}ms` },
});
