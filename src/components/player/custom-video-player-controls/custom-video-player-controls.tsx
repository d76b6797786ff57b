/*
 * Joins the playing media with its controls and with what goes on around it: casting, the lock
 * screen, background playback, the full-screen layout and keeping the screen awake. usePlayback
 * builds the object that these hooks and the child components share, so it runs before them. The
 * store holds the paused, collapsed and full-screen states; the mute, the aspect ratio and the
 * open options are local. A tap expands the collapsed player, and once the sheet is open it
 * toggles the controls.
 */
import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { isStrayTap } from '@/components/basics/pressable-opacity/stray-tap';
import { useFadingControls } from '@/components/media/media-controls/use-fading-controls';
import { PlayerGestureDetector } from '@/components/media/player-gesture-detector/player-gesture-detector';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { VideoPreview } from '@/components/media/video-preview/video-preview';
import { useDidUpdate } from '@/hooks/use-did-update';
import { PLAYER_ACTIONS } from '@/messaging/analytics/names';
import type { PlayingItem } from '@/models/playing-item';
import { KeepAwake } from '@/platform/keep-awake';
import { useIsCaptured } from '@/platform/screen-capture';
import type { VideoHandle } from '@/platform/video';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSwitchingEnabled } from '@/store/queue-selectors';
import { store } from '@/store/store';
import { setAirplayConnected, setCollapsed, setFullscreen, setRepeatMode } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { isIOS } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';

import { CastingNote } from './casting-note';
import { CastingPlaceholder } from './casting-placeholder';
import { ControlPanel } from './control-panel';
import { playReport } from './play-report';
import { step } from './player-commands';
import { PlayingMedia } from './playing-media';
import { useBackgroundRule } from './use-background-rule';
import { useCasting } from './use-casting';
import { useFullscreenLayout } from './use-fullscreen-layout';
import { useLockScreen } from './use-lock-screen';
import { usePlayback } from './use-playback';

interface CustomVideoPlayerControlsProps {
  item: PlayingItem;
  /** How far the sheet is open, from 0 to 1. */
  animationNode: SharedValue<number>;
  /** The sheet's opening animation has finished. */
  isVideoOpened: boolean;
}

/** The film or picture that plays, with its controls, which a tap shows and hides. */
export function CustomVideoPlayerControls({
  item,
  animationNode,
  isVideoOpened,
}: CustomVideoPlayerControlsProps) {
  const { artwork } = item;
  const dispatch = useAppDispatch();
  // Created here because the playback hook, the media and the check for stray taps need the same
  // handle.
  const film = useRef<VideoHandle>(null);
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  const isPaused = useAppSelector(({ videoPlayer }) => videoPlayer.paused);
  const isCollapsed = useAppSelector(({ videoPlayer }) => videoPlayer.collapsed);
  const isAirPlaying = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  const isCasting = useAppSelector(({ videoPlayer }) => videoPlayer.googleCastConnected);
  const canSwitch = useAppSelector(selectSwitchingEnabled);
  const isCaptured = useIsCaptured();
  // Playback starts muted. Casting gets the setter as well, so the value can change without a
  // press on the panel's button.
  const [isMuted, setIsMuted] = useState(true);

  // Assumes a square until the media reports its real proportions, which the preview uses.
  const [aspectRatio, setAspectRatio] = useState(1);
  const [areOptionsOpen, setAreOptionsOpen] = useState(false);

  const playback = usePlayback(item, film);
  const { isCovered } = playback;
  useCasting(artwork, playback, isMuted, setIsMuted);
  // While the screen is captured, AirPlay alone doesn't count, so the phone goes on showing the
  // work instead of the placeholder. Google Cast counts either way.
  const isElsewhere = (isAirPlaying && !isCaptured) || isCasting;
  // The callback reads the store and a ref when it is called, so its answer is current even if it
  // was created in an earlier render. It is true only while the work plays and no seek is under
  // way.
  const controls = useFadingControls(
    // Always shown then: a cover takes the taps that would show them.
    isElsewhere || isCovered,
    () => !store.getState().videoPlayer.paused && !playback.isSeeking.current,
  );
  // Only a mounted film reports that AirPlay has ended, so unmounting resets it.
  useEffect(
    () => () => {
      dispatch(setAirplayConnected(false));
    },
    [dispatch],
  );
  useFullscreenLayout();
  useLockScreen(artwork, playback);
  // True while the work plays outside the app's own view: on a TV or in the small system window.
  useBackgroundRule(isElsewhere || playback.isPictureInPicture);

  // When a second work joins the queue, 'auto' becomes 'none', but a mode chosen with the loop
  // button stays. When the queue is back to one work, 'auto' replaces any mode.
  useEffect(() => {
    // Read from the store directly, so a change of the mode alone doesn't run the effect again.
    const { repeatMode } = store.getState().videoPlayer;
    // A single work loops until the queue holds a second one.
    if (!canSwitch) dispatch(setRepeatMode('auto'));
    else if (repeatMode === 'auto') dispatch(setRepeatMode('none'));
  }, [canSwitch, dispatch]);

  // isCollapsed already has its new value here: true means that the player has just been
  // collapsed.
  useDidUpdate(() => {
    playReport.forgetOrigin();
    playReport.logAction(isCollapsed ? PLAYER_ACTIONS.COLLAPSE : PLAYER_ACTIONS.EXPAND);
  }, [isCollapsed]);
  const { width, height } = useWindowDimensions();
  // Watches the comparison, not the sizes. Going from 390 × 844 to 390 × 800 leaves it false and
  // the controls as they are, while a turn to 844 × 390 makes it true and hides them. So does a
  // change to other media.
  useDidUpdate(controls.hide, [playback.mediaKey, width > height]);

  // During the opening animation isVideoOpened is still false, so a tap then sets collapsed to
  // false once more and doesn't toggle the controls.
  const press = (event: GestureResponderEvent) => {
    if (isVideoOpened) controls.toggle();
    // A second tap would play the work that comes under the finger as the player opens.
    else if (!isStrayTap(event, film)) dispatch(setCollapsed(false));
  };
  // Sets false instead of flipping the state, so a repeated call can't open full screen again.
  // Vertical swipes are enabled in full screen only.
  const closeFullscreen = () => {
    playReport.logAction(PLAYER_ACTIONS.CLOSE_FULLSCREEN_SWIPE);
    dispatch(setFullscreen(false));
  };
  const texts = translate('controls');
  // The hook may report the controls as shown while the sheet is still closed, for example over a
  // covered work, so both conditions are needed.
  const areControlsShown = isVideoOpened && controls.isShown;
  const surfaceLabel = areControlsShown ? texts.hideControls : texts.showControls;

  // The order decides what lies on top: the sensitive notice covers the pressable surface, and the
  // panel comes above both. The surface and the panel share focusHold, so focus in either keeps
  // the controls shown. Without an open sheet the panel isn't mounted, and its buttons can't catch
  // the tap that expands the small player.
  return (
    <>
      {/* Also while the queue waits for the connection: with the screen off, it would stay paused. On iOS also with
          pictures in the small player, as they stop on a TV, too, when the phone locks itself. */}
      {!isPaused && !isCovered && (isIOS || playback.isFilm || !isCollapsed) && <KeepAwake />}
      <PlayerGestureDetector
        isHorizontalSwipesAvailable={canSwitch && isVideoOpened}
        isVerticalSwipesAvailable={isFullscreen}
        onLeftSwipe={() => step('previousBySwipe')}
        onRightSwipe={() => step('nextBySwipe')}
        setVideoFullscreen={closeFullscreen}
      >
        <Pressable
          role="button"
          aria-label={isVideoOpened ? surfaceLabel : texts.openPlayer}
          onPress={press}
          // VoiceOver would tap its middle, where the button for a pause lies above it.
          onAccessibilityTap={press as () => void}
          {...controls.focusHold}
          style={styles.surface}
        >
          <PlayingMedia
            artwork={artwork}
            playback={playback}
            film={film}
            isMuted={isMuted}
            onAspectRatio={setAspectRatio}
          />
          {isElsewhere ? (
            <CastingPlaceholder artwork={artwork} />
          ) : (
            <VideoPreview
              artwork={artwork}
              channel={item.channel}
              isFullScreen={isFullscreen}
              aspectRatio={aspectRatio}
              animationNode={animationNode}
              isOpen={areOptionsOpen}
              onClose={() => setAreOptionsOpen(false)}
            />
          )}
        </Pressable>
        <SensitiveContent
          source={getArtworkImage(artwork.thumbnail_path)}
          contentRestricted={artwork.restricted}
          animationNode={animationNode}
          isOutOfReach={!isVideoOpened}
        />
      </PlayerGestureDetector>
      {isVideoOpened && (
        <ControlPanel
          playback={playback}
          isShown={areControlsShown}
          animationNode={animationNode}
          isMuted={isMuted}
          onMute={() => setIsMuted(!isMuted)}
          isElsewhere={isElsewhere}
          onMore={() => setAreOptionsOpen(true)}
          onUse={controls.keep}
          focusHold={controls.focusHold}
        />
      )}
      {isElsewhere && playback.isShowable && <CastingNote animationNode={animationNode} />}
    </>
  );
}

/**
 * Clips media that is larger than the surface, and shows black where the work doesn't fill it.
 */
const styles = StyleSheet.create({
  surface: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
});
