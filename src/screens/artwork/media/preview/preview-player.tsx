import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { MediaControl } from '@/components/media/media-controls/media-control';
import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { RotatableVideo } from '@/components/media/rotatable-video';
import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { useFirstFrame } from '@/components/media/use-first-frame';
import { VideoPreview } from '@/components/media/video-preview/video-preview';
import { PLAYER_ACTIONS, PLAYER_STOP_REASONS } from '@/messaging/analytics/names';
import type { Channel } from '@/models/channel';
import { KeepAwake } from '@/platform/keep-awake';
import type { VideoHandle } from '@/platform/video';
import { BUFFER_INTENTIONAL_CONFIG } from '@/platform/video/buffering';
import { translate } from '@/strings/translate';
import { formatArtwork } from '@/view-models/artwork';

import { MediaFrame, type MediaProps } from '../media-frame';
import { PreviewTime } from './preview-time';
import { usePreview } from './use-preview';
import { usePreviewLog } from './use-preview-log';

export interface PreviewPlayerProps extends MediaProps {
  /** The current page: only its film plays. */
  isActive: boolean;
  channel?: Channel;
}

/** Plays the film of a work in a loop, muted at first. */
export function PreviewPlayer({ isActive, channel, ...media }: PreviewPlayerProps) {
  const { artwork, neighbours, isFullScreen } = media;
  const film = useRef<VideoHandle>(null);
  const log = usePreviewLog({ artwork, channel: channel ?? null }, isActive, neighbours);
  const preview = usePreview(artwork, isActive, film, log);
  const isFocused = useIsFocused();
  const isCovered = useIsSensitive(artwork.restricted);
  const [isMuted, setIsMuted] = useState(true);
  const [areOptionsOpen, setAreOptionsOpen] = useState(false);
  const { image, hasCover } = formatArtwork(artwork);
  const { isShown, isPlaying, position, duration, aspectRatio, seek } = preview;
  const [hasFrame, tellFrame] = useFirstFrame(isShown ? preview.address : undefined);
  const isRunning = isPlaying && isFocused && !isCovered;
  const texts = translate('controls');

  const using = (onUse: () => void, action: () => void) => () => {
    onUse();
    action();
  };

  return (
    <MediaFrame
      {...media}
      areControlsHeld={isActive && !isPlaying}
      mayControlsGo={() => !preview.isSeeking.current}
      onStep={(way) => {
        log.logAction(way === 'next' ? PLAYER_ACTIONS.NEXT : PLAYER_ACTIONS.PREVIOUS);
        log.expectStop(way === 'next' ? PLAYER_STOP_REASONS.NEXT : PLAYER_STOP_REASONS.PREVIOUS);
      }}
      onFullScreenChange={log.logAction}
      renderControls={(onUse) => ({
        middle: (
          <MediaControl
            name={isPlaying ? 'pause-circle' : 'play-circle'}
            label={isPlaying ? texts.pauseFilm : texts.playFilm}
            size={50}
            isOnceOnly
            onPress={using(onUse, preview.toggle)}
          />
        ),
        bar: isShown && (
          <>
            <PreviewTime position={position} duration={duration} seek={seek} onUse={onUse} />
            <MediaControl
              name={isMuted ? 'volume-x' : 'volume-2'}
              label={isMuted ? texts.unmute : texts.mute}
              size={20}
              onPress={() => setIsMuted(!isMuted)}
            />
          </>
        ),
        end: isShown && isFullScreen && (
          <MediaControl
            name="more-horizontal"
            label={texts.more}
            size={28}
            onPress={() => setAreOptionsOpen(true)}
          />
        ),
        isWaiting: !isShown,
      })}
    >
      <RotatableImage
        source={image}
        contentFit="contain"
        displayGuidelines={artwork.display_guidelines}
        disableRotation={hasCover}
        // The cover can have another shape than the film over it.
        containerStyle={[StyleSheet.absoluteFill, hasFrame && styles.hidden]}
        style={styles.media}
      />
      {isShown && (
        <>
          {isRunning && <KeepAwake />}
          <RotatableVideo
            ref={film}
            uri={preview.address}
            muted={isMuted}
            loop
            paused={!isRunning}
            buffering={BUFFER_INTENTIONAL_CONFIG}
            fullscreen={isFullScreen}
            displayGuidelines={artwork.display_guidelines}
            allowsAirPlay={!isCovered}
            playsInBackground
            onLoad={preview.load}
            onFirstFrame={tellFrame}
            onProgress={preview.progress}
            onLoop={preview.endRound}
            onSeekEnd={seek.end}
            onError={preview.fail}
            containerStyle={StyleSheet.absoluteFill}
            style={styles.media}
          />
          <VideoPreview
            artwork={artwork}
            channel={channel}
            isFullScreen={isFullScreen}
            aspectRatio={aspectRatio}
            isOpen={areOptionsOpen}
            onClose={() => setAreOptionsOpen(false)}
          />
        </>
      )}
    </MediaFrame>
  );
}

const styles = StyleSheet.create({
  media: { width: '100%', height: '100%' },
  hidden: { opacity: 0 },
});
