import { type RefObject, useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { RotatableVideo } from '@/components/media/rotatable-video';
import { useFirstFrame } from '@/components/media/use-first-frame';
import type { Artwork } from '@/models/artwork';
import type { VideoHandle } from '@/platform/video';
import { BUFFER_INTENTIONAL_CONFIG } from '@/platform/video/buffering';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setAirplayConnected } from '@/store/video-player';
import { getArtworkImage } from '@/view-models/artwork-media';

import { ReceiverFilm } from './receiver-film';
import type { Playback } from './use-playback';

interface PlayingMediaProps {
  artwork: Artwork;
  playback: Playback;
  film: RefObject<VideoHandle | null>;
  isMuted: boolean;
  /** Width divided by height. */
  onAspectRatio: (aspectRatio: number) => void;
}

/** The work, over its thumbnail, which shows until the large picture or the film has loaded. */
export function PlayingMedia({ artwork, playback, film, isMuted, onAspectRatio }: PlayingMediaProps) {
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  const isLooping = useAppSelector(({ videoPlayer }) => videoPlayer.repeatMode !== 'none');
  const isCasting = useAppSelector(({ videoPlayer }) => videoPlayer.googleCastConnected);
  const isAirPlaying = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  const isAppInBackground = useAppSelector(({ videoPlayer }) => videoPlayer.isAppInBackground);
  const isBehindPreview = useAppSelector(({ videoPlayer }) => videoPlayer.miniPlayerFullscreen);
  const dispatch = useAppDispatch();
  const { mediaKey, address, isFilm, setIsPictureInPicture } = playback;
  const showsFile = address !== undefined && !(isFilm && isCasting);
  const showsFilm = showsFile && isFilm;
  const [hasFrame, tellFrame] = useFirstFrame(showsFile ? `${mediaKey} ${address}` : undefined);
  // Only a mounted film reports that AirPlay or picture-in-picture has ended. Another film takes over AirPlay only.
  useEffect(() => {
    if (!showsFilm) dispatch(setAirplayConnected(false));
  }, [showsFilm, dispatch]);
  useEffect(() => () => setIsPictureInPicture(false), [showsFilm, mediaKey, setIsPictureInPicture]);
  const turn = {
    displayGuidelines: artwork.display_guidelines,
    fullscreen: isFullscreen,
    containerStyle: isFullscreen ? StyleSheet.absoluteFill : styles.untouched,
    style: styles.media,
  };

  return (
    <>
      {(artwork.thumbnail_path || !address) && (
        <RotatableImage
          {...turn}
          source={getArtworkImage(artwork.thumbnail_path, !isFilm, artwork.status)}
          // Otherwise the work before stays until this one has loaded.
          recyclingKey={String(artwork.id)}
          contentFit="contain"
          disableRotation={Boolean(artwork.cover_file)}
          // It can have another shape than what lies over it, which can also be transparent.
          containerStyle={[turn.containerStyle, hasFrame && styles.hidden]}
        />
      )}
      {address && !isFilm && (
        <RotatableImage
          {...turn}
          key={mediaKey}
          source={{ uri: address }}
          contentFit="contain"
          disableRotation={Boolean(artwork.cover_file)}
          // Takes the thumbnail's place in one step: a fade would start from black, and without one browsers would also
          // show a picture that is still loading.
          transition={0}
          onDisplay={tellFrame}
          // Not its container, which takes the pinch that zooms the picture: phones leave out what can't be seen.
          style={[styles.media, !hasFrame && styles.hidden]}
          onLoad={({ source: { width, height } }) => {
            if (width && height) onAspectRatio(width / height);
            playback.onPictureLoad();
          }}
          onError={playback.fail}
        />
      )}
      {isFilm && isCasting && <ReceiverFilm ref={film} onSeekEnd={playback.seek.end} />}
      {showsFilm && (
        <RotatableVideo
          {...turn}
          key={mediaKey}
          ref={film}
          uri={address}
          // When a receiver is lost behind a full-screen preview, the film would sound from there, unseen.
          paused={!playback.isRunning || isBehindPreview}
          muted={isMuted}
          loop={isLooping}
          buffering={BUFFER_INTENTIONAL_CONFIG}
          label={artwork.title}
          allowsAirPlay={!playback.isCovered}
          playsInBackground
          // A film that doesn't mix stops other apps' music, so only one that is heard from behind another app.
          mixesSound={!isAppInBackground || isMuted || !(isAirPlaying || playback.isPictureInPicture)}
          pictureInPicture={playback.isPictureInPicture && !playback.isCovered}
          onPictureInPictureChange={setIsPictureInPicture}
          onAirPlayChange={(isActive) => dispatch(setAirplayConnected(isActive))}
          onLoad={({ duration, width, height }) => {
            if (width && height) onAspectRatio(width / height);
            playback.onLoad(duration);
          }}
          onFirstFrame={tellFrame}
          onProgress={playback.progress}
          onSeekEnd={playback.seek.end}
          onEnd={playback.endRound}
          onLoop={playback.endRound}
          onError={playback.fail}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  media: { width: '100%', height: '100%' },
  hidden: { opacity: 0 },
  // Browsers drop a press when its target is removed, which happens whenever a failing film is replaced. So the
  // button behind takes the presses.
  untouched: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
