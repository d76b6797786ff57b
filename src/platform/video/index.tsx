/** A film without controls. Unless told otherwise it mixes its sound with other apps' and never leaves its place. */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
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
  /** Another address loads another film; to load the same one again, give the component a new key. */
  uri: string;
  paused?: boolean;
  muted?: boolean;
  /** Starts over at its end, and then never reports it. */
  loop?: boolean;
  /** "cover" fills the place and cuts off what doesn't fit. */
  fit?: 'contain' | 'cover';
  /** As for films that start by themselves, unless told otherwise. */
  buffering?: Buffering;
  /** What people hear who can't see it; without it they don't notice it at all. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** A TV may take the film over. */
  allowsAirPlay?: boolean;
  /** Whether a TV has it now. Only iOS tells. */
  onAirPlayChange?: (isActive: boolean) => void;
  /** Goes on while the app is out of sight. Browsers always let it. */
  playsInBackground?: boolean;
  /** Phones give their lock-screen controls only to sound that doesn't mix. */
  mixesSound?: boolean;
  /** In a small window above other apps; only with `onPictureInPictureChange`, which also tells of a refusal. */
  pictureInPicture?: boolean;
  onPictureInPictureChange?: (isActive: boolean) => void;
  onLoad?: (video: LoadedVideo) => void;
  /** Several times a second while it plays. Some films tell their length only now. */
  onProgress?: (seconds: number, duration: number) => void;
  /** A film that plays on after its end starts over. */
  onEnd?: () => void;
  /** At the end of every round of a film that loops. */
  onLoop?: () => void;
  /** The film has arrived where `seek` sent it. */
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

  useEffect(() => {
    if (paused) element.current?.pause();
    // Browsers refuse to start a film with sound before the person has touched the page.
    else element.current?.play().catch(() => undefined);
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
        onTimeUpdate={({ currentTarget: { currentTime, duration } }) => onProgress?.(currentTime, duration)}
        // The only sign of a film that starts over.
        onSeeking={({ currentTarget }) => {
          if (loop && !isSeeking.current && currentTarget.currentTime === 0) onLoop?.();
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
