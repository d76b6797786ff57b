import { useRef, useState, useSyncExternalStore } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { css, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Loader } from '@/components/basics/loader/loader';
import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { RotatableVideo } from '@/components/media/rotatable-video';
import type { TourWork } from '@/models/art-tour-params';
import { KeepAwake } from '@/platform/keep-awake';
import { useIsCaptured } from '@/platform/screen-capture';
import { BUFFER_INTENTIONAL_CONFIG } from '@/platform/video/buffering';
import { useAppSelector } from '@/store/hooks';
import { BASE_COLORS } from '@/theme/colors';
import { formatArtwork } from '@/view-models/artwork';
import { getArtTourPreviewFile, isProcessing, isVideoInArtTour } from '@/view-models/artwork-media';

import { coveringScale } from './layout';

/** In seconds: by then a film is past its first frames, which are often black. */
const HAS_BEGUN = 0.25;
const PINCHED_OUT = 1.3;

interface TourMediaProps {
  work: TourWork;
  /** The current page. Only that one plays its film and keeps the screen awake. */
  isCurrent: boolean;
  isInFocus: boolean;
  isCovered: boolean;
  isFill: boolean;
  place: { width: number; height: number };
  onSwitchMode: () => void;
  onPlayed: (seconds: number) => void;
}

/** Whether something else plays, here or on a TV. */
function useIsSilenced() {
  const isCaptured = useIsCaptured();
  return useAppSelector(
    ({ videoPlayer: { paused, collapsed, currentArtwork, airplayConnected } }) =>
      (airplayConnected && !isCaptured) || (!paused && Boolean(currentArtwork)) || !collapsed,
  );
}

function followAppState(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** The work's picture or film, fitted into its place or covering it. */
export function TourMedia(props: TourMediaProps) {
  const { work, isCurrent, isFill, place, onSwitchMode } = props;
  const isLoadable = isCurrent && !(work.status && isProcessing(work.status));
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const { image, hasCover } = formatArtwork(work);
  if (!isCurrent && phase !== 'loading') setPhase('loading');

  // In fill mode a pinch zooms the work; see `onPinchIn`.
  const hasSwitched = useSharedValue(false);
  const pinch = Gesture.Pinch()
    .enabled(!isFill)
    .onStart(() => hasSwitched.set(false))
    .onUpdate(({ scale }) => {
      if (hasSwitched.get() || scale < PINCHED_OUT) return;
      hasSwitched.set(true);
      scheduleOnRN(onSwitchMode);
    });

  return (
    <>
      <GestureDetector gesture={pinch} touchAction="pan-y">
        <Animated.View
          style={[
            styles.fill,
            motion.mode,
            { transform: [{ scale: isFill ? coveringScale(work, place) : 1 }] },
          ]}
        >
          {isLoadable && (
            <CurrentMedia
              {...props}
              onLoaded={() => setPhase('loaded')}
              onFailed={() => setPhase('failed')}
            />
          )}
          {/* Also shown if the film can't be played. */}
          {phase !== 'loaded' && (
            <View style={styles.placeholder}>
              <RotatableImage
                source={image}
                displayGuidelines={work.display_guidelines}
                disableRotation={hasCover}
                contentFit="contain"
                style={styles.picture}
              />
            </View>
          )}
        </Animated.View>
      </GestureDetector>
      {isLoadable && phase === 'loading' && (
        <View style={styles.loader}>
          <Loader loaderColor={BASE_COLORS.whiteText} />
        </View>
      )}
    </>
  );
}

function CurrentMedia({
  work,
  isInFocus,
  isCovered,
  isFill,
  onSwitchMode,
  onPlayed,
  onLoaded,
  onFailed,
}: TourMediaProps & { onLoaded: () => void; onFailed: () => void }) {
  const isMuted = useAppSelector(({ artTour }) => artTour.muted);
  const usesTourFilm = useAppSelector(({ settings }) => settings.isArtTourHLSEnabled);
  const isSilenced = useIsSilenced();
  const isInBackground = useSyncExternalStore(followAppState, () => AppState.currentState === 'background');
  const position = useRef(0);
  const uri = getArtTourPreviewFile(work, usesTourFilm);
  const shared = {
    displayGuidelines: work.display_guidelines,
    fullscreen: isFill,
    onPinchIn: onSwitchMode,
    isOnPages: true,
    containerStyle: styles.fill,
    style: styles.picture,
  };

  if (!isVideoInArtTour(work)) {
    return (
      <>
        <KeepAwake />
        <RotatableImage
          {...shared}
          source={{ uri }}
          contentFit="contain"
          // No fade: the placeholder below shows the same picture and would disappear first.
          transition={0}
          onLoad={onLoaded}
          onError={onFailed}
        />
      </>
    );
  }
  const isPaused = !isInFocus || isInBackground || isCovered || isSilenced;
  return (
    <>
      {!isPaused && <KeepAwake />}
      <RotatableVideo
        {...shared}
        uri={uri}
        loop
        muted={isMuted}
        mixesSound
        paused={isPaused}
        fit="contain"
        buffering={BUFFER_INTENTIONAL_CONFIG}
        // A paused film shows its first frame.
        onLoad={() => isPaused && onLoaded()}
        onError={onFailed}
        onProgress={(seconds) => {
          // A lower position than before means that the film has looped.
          onPlayed(seconds < position.current ? seconds : seconds - position.current);
          position.current = seconds;
          if (seconds > HAS_BEGUN) onLoaded();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  placeholder: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  loader: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});

const motion = css.create({ mode: { transitionProperty: 'transform', transitionDuration: '300ms' } });
