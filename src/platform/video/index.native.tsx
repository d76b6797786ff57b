import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';

import { BUFFER_UNINTENTIONAL_CONFIG } from './buffering';
import type { LoadedVideo, VideoHandle, VideoProps } from './index';

export type { LoadedVideo, VideoHandle, VideoProps };

const PROGRESS_INTERVAL = 0.25;

export function Video({
  ref,
  uri,
  paused = false,
  muted = false,
  loop = false,
  fit = 'contain',
  buffering = BUFFER_UNINTENTIONAL_CONFIG,
  label,
  style,
  onLoad,
  onProgress,
  onEnd,
  onError,
}: VideoProps) {
  const hasEnded = useRef(false);
  const player = useVideoPlayer(uri, (created) => {
    created.audioMixingMode = 'mixWithOthers';
    created.allowsExternalPlayback = false;
    created.keepScreenOnWhilePlaying = false;
    created.bufferOptions = Platform.OS === 'ios' ? buffering.ios : buffering.android;
    created.timeUpdateEventInterval = onProgress ? PROGRESS_INTERVAL : 0;
  });

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      hasEnded.current = false;
      player.currentTime = seconds;
    },
  }));

  useEffect(() => {
    // eslint-disable-next-line react-hooks/immutability -- the player is steered by its fields
    player.muted = muted;
    player.loop = loop;
  }, [player, muted, loop]);

  useEffect(() => {
    if (paused) {
      player.pause();
      return;
    }
    // Phones stay at the end of a film that has ended.
    if (hasEnded.current) player.replay();
    hasEnded.current = false;
    player.play();
  }, [player, paused]);

  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks: [track] }) =>
    onLoad?.({ duration, width: track?.size.width ?? 0, height: track?.size.height ?? 0 }),
  );
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEventListener(player, 'playToEnd', () => {
    if (loop) return;
    hasEnded.current = true;
    onEnd?.();
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
  });

  return (
    <VideoView
      player={player}
      nativeControls={false}
      allowsPictureInPicture={false}
      contentFit={fit}
      // Several films can lie above each other, which a surface of its own can't do.
      surfaceType="textureView"
      accessible={!!label}
      accessibilityLabel={label}
      style={style}
    />
  );
}
