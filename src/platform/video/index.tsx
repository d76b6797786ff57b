/**
 * A video without controls. By default it mixes its sound with other apps' and allows neither AirPlay nor
 * picture-in-picture.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { Buffering } from './buffering';

export interface VideoHandle {
  seek: (seconds: number) => void;
}

export interface LoadedVideo {
  /** In seconds. */
  duration: number;
  width: number;
  height: number;
}

export interface VideoProps {
  ref?: Ref<VideoHandle>;
  /** A new URL loads a new video; to reload the same one, change the component's key. */
  uri: string;
  paused?: boolean;
  muted?: boolean;
  /** Repeats the video; `onEnd` is never called then. */
  loop?: boolean;
  /** "cover" fills the place and cuts off what doesn't fit. */
  fit?: 'contain' | 'cover';
  /** Defaults to `BUFFER_UNINTENTIONAL_CONFIG`. */
  buffering?: Buffering;
  /** The label for screen readers, which skip the video without one. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Allows playback on a TV. */
  allowsAirPlay?: boolean;
  /** Whether the video plays on a TV. iOS only. */
  onAirPlayChange?: (isActive: boolean) => void;
  /** Continues in the background. Browsers always do. */
  playsInBackground?: boolean;
  /** Must be false for the lock-screen controls on phones. */
  mixesSound?: boolean;
  /** Needs `onPictureInPictureChange`, which is also called if the request is refused. */
  pictureInPicture?: boolean;
  onPictureInPictureChange?: (isActive: boolean) => void;
  onLoad?: (video: LoadedVideo) => void;
  /** The video shows its first picture, playing or paused. */
  onFirstFrame?: () => void;
  /** Called several times a second during playback. Some videos report their duration only here. */
  onProgress?: (seconds: number, duration: number) => void;
  /** If the video continues to play after its end, it restarts. */
  onEnd?: () => void;
  /** Called at the end of each repetition with `loop`. */
  onLoop?: () => void;
  /** A `seek` has finished. */
  onSeekEnd?: () => void;
  onError?: () => void;
}

export const canShowPictureInPicture = Boolean(document.pictureInPictureEnabled);

export function Video({
  ref,
  uri,
  paused = false,
  muted = false,
  loop = false,
  fit = 'contain',
  label,
  style,
  allowsAirPlay = false,
  pictureInPicture = false,
  onPictureInPictureChange,
  onLoad,
  onFirstFrame,
  onProgress,
  onEnd,
  onLoop,
  onSeekEnd,
  onError,
}: VideoProps) {
  const element = useRef<HTMLVideoElement>(null);
  const isSeeking = useRef(false);

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (!element.current) return;
      isSeeking.current = true;
      element.current.currentTime = seconds;
    },
  }));

  const applyMuted = useEffectEvent((film: HTMLVideoElement) => void (film.muted = muted));
  useEffect(() => {
    const film = element.current;
    if (!film || paused) return film?.pause();
    const playing = new AbortController();
    const { signal } = playing;
    // Without a click or key press, browsers start no sound and pause a film that is unmuted; Escape and Shift
    // don't count. Buttons stop clicks from bubbling, hence `capture`.
    const unmute = () => navigator.userActivation?.isActive !== false && applyMuted(film);
    const playSilently = () => {
      if (signal.aborted || film.muted) return;
      film.muted = true;
      film.play().catch(() => undefined);
      window.addEventListener('click', unmute, { signal, capture: true });
      window.addEventListener('keydown', unmute, { signal, capture: true });
    };
    applyMuted(film);
    film.play().catch(({ name }: DOMException) => name === 'NotAllowedError' && playSilently());
    // Safari may find the sound only after the start: then it pauses the film, within its first second, instead of
    // refusing it.
    const hasBegun = () => film.played.length > 0 && film.played.end(0) >= 1;
    const isRefused = () => film.isConnected && film.paused && !film.ended && !hasBegun();
    film.addEventListener('pause', () => isRefused() && playSilently(), { signal });
    return () => playing.abort();
  }, [paused, uri]);

  useEffect(() => {
    const film = element.current;
    const isActive = film !== null && document.pictureInPictureElement === film;
    if (pictureInPicture === isActive) return;
    const change = pictureInPicture ? film?.requestPictureInPicture() : document.exitPictureInPicture();
    change?.catch(() => onPictureInPictureChange?.(isActive));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only a new wish moves the window
  }, [pictureInPicture]);
  useEffect(() => {
    const film = element.current;
    if (!film || !onPictureInPictureChange) return;
    const tell = ({ type }: Event) => onPictureInPictureChange(type === 'enterpictureinpicture');
    film.addEventListener('enterpictureinpicture', tell);
    film.addEventListener('leavepictureinpicture', tell);
    return () => {
      film.removeEventListener('enterpictureinpicture', tell);
      film.removeEventListener('leavepictureinpicture', tell);
    };
  }, [onPictureInPictureChange]);

  return (
    <View style={style}>
      <video
        ref={element}
        src={uri}
        muted={muted}
        loop={loop}
        playsInline
        disablePictureInPicture={!onPictureInPictureChange}
        disableRemotePlayback={!allowsAirPlay}
        preload={paused ? 'metadata' : 'auto'}
        aria-label={label}
        aria-hidden={!label}
        tabIndex={-1}
        style={{ width: '100%', height: '100%', objectFit: fit }}
        onLoadedMetadata={({ currentTarget: { duration, videoWidth, videoHeight } }) =>
          onLoad?.({ duration, width: videoWidth, height: videoHeight })
        }
        onLoadedData={onFirstFrame}
        onTimeUpdate={({ currentTarget: { currentTime, duration } }) => onProgress?.(currentTime, duration)}
        // Browsers have no event for a repetition, only a seek to 0.
        onSeeking={({ currentTarget }) => {
          if (loop && !isSeeking.current && currentTarget.currentTime < 0.1) onLoop?.();
        }}
        onSeeked={() => {
          if (!isSeeking.current) return;
          isSeeking.current = false;
          onSeekEnd?.();
        }}
        onEnded={onEnd}
        onError={onError}
      />
    </View>
  );
}
