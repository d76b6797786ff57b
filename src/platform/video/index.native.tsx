import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { AppState, Platform } from 'react-native';

import { BUFFER_UNINTENTIONAL_CONFIG } from './buffering';
import { closings } from './closings';
import type { LoadedVideo, VideoHandle, VideoProps } from './index';

export type { LoadedVideo, VideoHandle, VideoProps };

const isIphone = Platform.OS === 'ios';

const PROGRESS_INTERVAL = 0.25;
/** Phones have no event for the end of a seek: it counts as done when the reported time is this close, in seconds. */
const ARRIVED = 1;
const SEEK_LIMIT_MS = 1000;

/** On Android, picture-in-picture would show the whole app. */
export const canShowPictureInPicture = isIphone;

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
  allowsAirPlay = false,
  onAirPlayChange,
  playsInBackground = false,
  mixesSound = true,
  pictureInPicture = false,
  onLoad,
  onFirstFrame,
  onProgress,
  onEnd,
  onLoop,
  onSeekEnd,
  onPictureInPictureChange,
  onError,
}: VideoProps) {
  const hasEnded = useRef(false);
  const seek = useRef<{ to: number; timer: ReturnType<typeof setTimeout> } | null>(null);
  const view = useRef<VideoView>(null);
  // Android doesn't keep what it has played, and would download a looping video again in each round.
  const player = useVideoPlayer({ uri, useCaching: !isIphone }, (created) => {
    created.keepScreenOnWhilePlaying = false;
    created.bufferOptions = isIphone ? buffering.ios : buffering.android;
    created.timeUpdateEventInterval = onProgress ? PROGRESS_INTERVAL : 0;
  });

  useEffect(() => () => closings.forEach((tell) => tell()), [player]);

  const endSeek = () => {
    if (!seek.current) return;
    clearTimeout(seek.current.timer);
    seek.current = null;
    onSeekEnd?.();
  };

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      hasEnded.current = false;
      clearTimeout(seek.current?.timer);
      seek.current = { to: seconds, timer: setTimeout(endSeek, SEEK_LIMIT_MS) };
      player.currentTime = seconds;
    },
  }));
  useEffect(() => () => clearTimeout(seek.current?.timer), []);

  useEffect(() => {
    /* eslint-disable react-hooks/immutability -- the player is steered by its fields */
    player.muted = muted;
    player.loop = loop;
    player.allowsExternalPlayback = allowsAirPlay;
    // Needless on Android, where its service removes all of the app's notices when the last such video closes.
    player.staysActiveInBackground = playsInBackground && isIphone;
    player.audioMixingMode = mixesSound ? 'mixWithOthers' : 'doNotMix';
    /* eslint-enable react-hooks/immutability */
  }, [player, muted, loop, allowsAirPlay, playsInBackground, mixesSound]);

  // A TV starts with sound even if the player is muted, and only reacts to a change: so the value is toggled.
  const [isOnTelevision, setIsOnTelevision] = useState(false);
  useEffect(() => {
    if (!isOnTelevision || paused || !muted) return;
    /* eslint-disable react-hooks/immutability -- the player is steered by its fields */
    player.muted = false;
    player.muted = true;
    /* eslint-enable react-hooks/immutability */
  }, [player, isOnTelevision, paused, muted]);

  useEffect(() => {
    if (paused) {
      player.pause();
      return;
    }
    // Phones don't restart a video that has ended.
    if (hasEnded.current) player.replay();
    hasEnded.current = false;
    player.play();
  }, [player, paused]);

  // Phones pause a video when the app goes to the background or a call comes in, and don't resume it.
  useEffect(() => {
    if (paused) return;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && !hasEnded.current) player.play();
    });
    return () => subscription.remove();
  }, [player, paused]);

  const isInPicture = useRef(false);
  useEffect(() => {
    if (pictureInPicture === isInPicture.current) return;
    const change = pictureInPicture
      ? view.current?.startPictureInPicture()
      : view.current?.stopPictureInPicture();
    change?.catch(() => onPictureInPictureChange?.(isInPicture.current));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only a new wish moves the window
  }, [pictureInPicture]);
  const tellPictureInPicture = (isActive: boolean) => {
    isInPicture.current = isActive;
    onPictureInPictureChange?.(isActive);
  };

  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks: [track] }) => {
    // iPhones also report a video that can't be loaded.
    if (player.status === 'error') return;
    onLoad?.({ duration, width: track?.size.width ?? 0, height: track?.size.height ?? 0 });
    setIsOnTelevision(player.isExternalPlaybackActive);
    onAirPlayChange?.(player.isExternalPlaybackActive);
  });
  useEventListener(player, 'isExternalPlaybackActiveChange', ({ isExternalPlaybackActive }) => {
    setIsOnTelevision(isExternalPlaybackActive);
    onAirPlayChange?.(isExternalPlaybackActive);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (seek.current && Math.abs(currentTime - seek.current.to) < ARRIVED) endSeek();
    // Android also reports while the video loads, or fails to.
    if (currentTime > 0) onProgress?.(currentTime, player.duration);
  });
  useEventListener(player, 'playToEnd', () => {
    if (loop) return onLoop?.();
    hasEnded.current = true;
    onEnd?.();
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
  });

  return (
    <VideoView
      ref={view}
      player={player}
      nativeControls={false}
      onFirstFrameRender={onFirstFrame}
      allowsPictureInPicture={Boolean(onPictureInPictureChange)}
      onPictureInPictureStart={() => tellPictureInPicture(true)}
      onPictureInPictureStop={() => tellPictureInPicture(false)}
      contentFit={fit}
      // Videos can overlap, which Android's default surface doesn't support.
      surfaceType="textureView"
      // Inverted colours would show art as negatives.
      accessibilityIgnoresInvertColors
      accessible={!!label}
      accessibilityLabel={label}
      style={style}
    />
  );
}
