/** A film without controls. Its sound mixes with that of other apps, and it never leaves its place. */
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
  onLoad?: (video: LoadedVideo) => void;
  /** Several times a second while it plays. */
  onProgress?: (seconds: number) => void;
  /** A film that plays on after its end starts over. */
  onEnd?: () => void;
  onError?: () => void;
}

export function Video({
  ref,
  uri,
  paused = false,
  muted = false,
  loop = false,
  fit = 'contain',
  label,
  style,
  onLoad,
  onProgress,
  onEnd,
  onError,
}: VideoProps) {
  const element = useRef<HTMLVideoElement>(null);

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  useEffect(() => {
    if (paused) element.current?.pause();
    // Browsers refuse to start a film with sound before the person has touched the page.
    else element.current?.play().catch(() => undefined);
  }, [paused, uri]);

  return (
    <View style={style}>
      <video
        ref={element}
        src={uri}
        muted={muted}
        loop={loop}
        playsInline
        disablePictureInPicture
        disableRemotePlayback
        preload={paused ? 'metadata' : 'auto'}
        aria-label={label}
        aria-hidden={!label}
        tabIndex={-1}
        style={{ width: '100%', height: '100%', objectFit: fit }}
        onLoadedMetadata={({ currentTarget: { duration, videoWidth, videoHeight } }) =>
          onLoad?.({ duration, width: videoWidth, height: videoHeight })
        }
        onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
        onEnded={onEnd}
        onError={onError}
      />
    </View>
  );
}
