/*
 * Lays a muted, looping video over a work's picture once the film has started. Whether it has
 * started or failed is local state, while the pause flag is `miniPlayerPaused` in the store.
 * `isPlaying` joins the three; it decides which way `toggle` goes and keeps the frame's controls
 * visible while nothing plays.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { MediaControl } from '@/components/media-controls/media-control';
import { Picture } from '@/components/picture/picture';
import { RotatableVideo } from '@/components/rotatable-video/rotatable-video';
import { useIsSensitive } from '@/components/sensitive-content/use-is-sensitive';
import { BUFFER_INTENTIONAL_CONFIG } from '@/platform/video/buffering';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { setMiniPaused, setPaused } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { formatArtwork } from '@/view-models/artwork';

import { MediaFrame, type MediaProps } from './media-frame';

/**
 * The film of a work, silent and over and over. It starts by itself unless the player inside the app is playing:
 * only one of them does at a time. To be mounted while the work is in front.
 */
export function PreviewPlayer(props: MediaProps) {
  const { artwork, isFullScreen } = props;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isCovered = useIsSensitive(artwork.restricted);
  const isPaused = useAppSelector(({ videoPlayer }) => videoPlayer.miniPlayerPaused);
  // Read once at mount and not subscribed to, so a later change of `paused` neither starts nor
  // removes this film. If the in-app player is playing at mount, the film waits for `toggle`.
  const [hasStarted, setHasStarted] = useState(() => store.getState().videoPlayer.paused);
  const [hasFailed, setHasFailed] = useState(false);
  const { image, previewFile } = formatArtwork(artwork);

  // The pause flag lives in the store and outlasts this component. Without this reset, a pause
  // left by an earlier preview would hold a self-starting film still.
  useEffect(() => {
    if (hasStarted) dispatch(setMiniPaused(false));
  }, [hasStarted, dispatch]);

  const isPlaying = hasStarted && !isPaused && !hasFailed;
  // `isPlaying` still has its value from the last render here: a playing film dispatches true and
  // pauses, while a paused, failed or unstarted one dispatches false and plays. Clearing the
  // failure mounts the video again, so a press after an error is a new try.
  const toggle = () => {
    setHasFailed(false);
    setHasStarted(true);
    dispatch(setMiniPaused(isPlaying));
    dispatch(setPaused(true));
  };
  const { playFilm, pauseFilm } = translate('controls');

  return (
    <MediaFrame
      {...props}
      areControlsHeld={!isPlaying}
      renderControl={(onUse) => (
        <MediaControl
          name={isPlaying ? 'pause-circle' : 'play-circle'}
          label={isPlaying ? pauseFilm : playFilm}
          size={50}
          onPress={() => {
            onUse();
            toggle();
          }}
        />
      )}
    >
      <Picture source={image} contentFit="contain" style={StyleSheet.absoluteFill} />
      {hasStarted && !hasFailed && (
        <RotatableVideo
          uri={previewFile}
          muted
          loop
          paused={isPaused || !isFocused || isCovered}
          buffering={BUFFER_INTENTIONAL_CONFIG}
          fullscreen={isFullScreen}
          displayGuidelines={artwork.display_guidelines}
          onError={() => setHasFailed(true)}
          style={styles.film}
        />
      )}
    </MediaFrame>
  );
}

const styles = StyleSheet.create({ film: { width: '100%', height: '100%' } });
