import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { Film, type FilmProps } from '@/components/basics/film';
import { Picture } from '@/components/basics/picture';
import type { DisplayGuidelines } from '@/models/artwork';
import type { LoadedVideo, VideoHandle } from '@/platform/video';
import { BUFFER_UNINTENTIONAL_CONFIG } from '@/platform/video/buffering';
import { useReducedMotion } from '@/platform/reduced-motion';
import { useAppSelector } from '@/store/hooks';

import { RotatableVideo } from './rotatable-video';

/** Films longer than this skip their opening titles. In seconds. */
const LONG = 20;
const OPENING = 10;

const skipOpening = (duration: number) => (duration > LONG ? OPENING : 0);

interface FilmPreviewProps extends Pick<FilmProps, 'retries'> {
  uri: string;
  /** Shown until the film plays, and if it can't. */
  poster?: string;
  /** Shown instead of the poster. */
  children?: ReactNode;
  /** For a work whose film is stored rotated. */
  displayGuidelines?: DisplayGuidelines;
  /** "contain" shows the whole film, with bars beside it. */
  fit?: 'contain' | 'cover';
  /** Returns where a film of this length starts, in seconds. */
  startOf?: (duration: number) => number;
  /** The player is mounted only while this is true. */
  isInView: boolean;
  onProgress?: (seconds: number) => void;
  onError?: () => void;
}

/** Fills a card with a silent, looping film that plays while the card is in view. */
export function FilmPreview({
  uri,
  poster,
  children,
  displayGuidelines,
  fit = 'cover',
  startOf = skipOpening,
  isInView,
  retries,
  onProgress,
  onError,
}: FilmPreviewProps) {
  const isShownElsewhere = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  const isAppInBackground = useAppSelector(({ videoPlayer }) => videoPlayer.isAppInBackground);
  const isCovered = useAppSelector(({ videoPlayer }) => !videoPlayer.collapsed);
  const film = useRef<VideoHandle>(null);
  const start = useRef(0);
  const [isRunning, setIsRunning] = useState(false);

  const isCalm = useReducedMotion();
  const hasPlayer = isInView && !isShownElsewhere && !isCalm;
  // The next player has to load again.
  if (!hasPlayer && isRunning) setIsRunning(false);

  const begin = (duration: number) => {
    start.current = startOf(duration);
    if (start.current) film.current?.seek(start.current);
    else setIsRunning(true);
  };
  const follow = (seconds: number) => {
    if (!isRunning && start.current && seconds >= start.current) setIsRunning(true);
    onProgress?.(seconds);
  };
  const fail = () => {
    setIsRunning(false);
    onError?.();
  };

  const player = {
    uri,
    muted: true,
    loop: true,
    fit,
    buffering: BUFFER_UNINTENTIONAL_CONFIG,
    paused: isAppInBackground || isCovered,
    onLoad: ({ duration }: LoadedVideo) => begin(duration),
    onProgress: follow,
    retries,
    onRetry: () => setIsRunning(false),
    onError: fail,
    style: styles.film,
  };
  return (
    <View style={styles.frame}>
      {hasPlayer &&
        (displayGuidelines ? (
          <RotatableVideo ref={film} displayGuidelines={displayGuidelines} {...player} />
        ) : (
          <Film ref={film} {...player} />
        ))}
      <Animated.View style={[StyleSheet.absoluteFill, isRunning ? motion.gone : motion.shown]}>
        {children ?? (
          <Picture source={poster} recyclingKey={poster} contentFit="cover" style={StyleSheet.absoluteFill} />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  film: { width: '100%', height: '100%' },
});

// The poster returns at once: the player below it is gone by then.
const motion = css.create({
  shown: { opacity: 1, transitionProperty: 'opacity', transitionDuration: 0 },
  gone: { opacity: 0, transitionProperty: 'opacity', transitionDuration: 300 },
});
