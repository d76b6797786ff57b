import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useFadingControls } from '@/components/media/media-controls/use-fading-controls';
import { PlayerGestureDetector } from '@/components/media/player-gesture-detector/player-gesture-detector';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { useDidUpdate } from '@/hooks/use-did-update';
import { PLAYER_ACTIONS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import { useAppDispatch } from '@/store/hooks';
import { setMiniFullscreen } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { getArtworkImage } from '@/view-models/artwork-media';

import type { Neighbours } from '../opened-artwork';
import { type FullScreenAction, MediaControls, type MediaControlSlots } from './media-controls';

export interface MediaProps {
  artwork: Artwork;
  neighbours?: Neighbours;
  isFullScreen: boolean;
  isUserAuthorized: boolean;
}

interface MediaFrameProps extends MediaProps {
  /** Keeps the controls visible while true. */
  areControlsHeld?: boolean;
  /** Asked before the controls hide by themselves. */
  mayControlsGo?: () => boolean;
  /** Extra controls, which only films have. Call `onUse` at each use, which keeps all controls visible. */
  renderControls?: (onUse: () => void) => MediaControlSlots;
  /** Called before changing to a neighbour, and before entering or leaving full screen. */
  onStep?: (way: 'next' | 'previous') => void;
  onFullScreenChange?: (action: FullScreenAction) => void;
  children: ReactNode;
}

/** Shared by pictures and films: controls that show on a tap, full screen, and the cover of sensitive works. */
export function MediaFrame({
  artwork,
  neighbours,
  isFullScreen,
  isUserAuthorized,
  areControlsHeld = false,
  mayControlsGo,
  renderControls,
  onStep,
  onFullScreenChange,
  children,
}: MediaFrameProps) {
  const dispatch = useAppDispatch();
  const isCovered = useIsSensitive(artwork.restricted);
  // A covered work takes no taps, so the controls have to stay visible for leaving full screen.
  const controls = useFadingControls(areControlsHeld || (isCovered && isFullScreen), mayControlsGo);
  const texts = translate('controls');
  const { width, height } = useWindowDimensions();
  useDidUpdate(controls.hide, [width > height]);

  const step = (way: 'next' | 'previous') => {
    if (!neighbours) return;
    controls.keep();
    onStep?.(way);
    neighbours.goTo(neighbours.index + (way === 'next' ? 1 : -1));
  };
  const changeFullScreen = (action: FullScreenAction) => {
    controls.show();
    onFullScreenChange?.(action);
    dispatch(setMiniFullscreen(action === PLAYER_ACTIONS.FULLSCREEN && !isFullScreen));
  };
  const hasPrevious = neighbours && neighbours.index > 0;
  const hasNext = neighbours && neighbours.index < neighbours.last;

  return (
    <PlayerGestureDetector
      isHorizontalSwipesAvailable={isFullScreen && Boolean(neighbours?.last)}
      isVerticalSwipesAvailable={isFullScreen}
      onLeftSwipe={hasPrevious && (() => step('previous'))}
      onRightSwipe={hasNext && (() => step('next'))}
      setVideoFullscreen={() => changeFullScreen(PLAYER_ACTIONS.CLOSE_FULLSCREEN_SWIPE)}
    >
      <Pressable
        role="button"
        aria-label={controls.isShown ? texts.hideControls : texts.showControls}
        disabled={isCovered}
        onPress={controls.toggle}
        // VoiceOver would tap its middle, where a film's button for a pause lies above it.
        onAccessibilityTap={isCovered ? undefined : controls.toggle}
        {...controls.focusHold}
        style={styles.fill}
      >
        {children}
      </Pressable>
      <SensitiveContent
        source={getArtworkImage(artwork.thumbnail_path, artwork.filename.endsWith('.zip'), artwork.status)}
        contentRestricted={artwork.restricted}
        isUserAuthorized={isUserAuthorized}
      />
      {(!isCovered || isFullScreen) && (
        <View style={styles.controls}>
          <MediaControls
            isShown={controls.isShown}
            focusHold={controls.focusHold}
            isFullScreen={isFullScreen}
            isPicture={!renderControls}
            isClear={isCovered}
            neighbours={neighbours}
            onStep={step}
            onFullScreenChange={changeFullScreen}
            slots={isCovered ? undefined : renderControls?.(controls.keep)}
          />
        </View>
      )}
    </PlayerGestureDetector>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  controls: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
