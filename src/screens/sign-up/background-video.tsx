/*
 * Lays a muted video, a half-transparent veil and a black cover on top of each other, filling the
 * parent. useClipRotation picks the clip and says when the cover is opaque; the player reports
 * progress, end and errors back to it, which closes the loop.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { useReducedMotion } from '@/platform/reduced-motion';
import { Video, type VideoHandle } from '@/platform/video';
import { useAppSelector } from '@/store/hooks';
import { BASE_COLORS } from '@/theme/colors';

import { type Clip, FADE_DURATION, useClipRotation } from './use-clip-rotation';

/** Plays short clips one after another behind the screen's content. */
export function BackgroundVideo({ videos }: { videos: Clip[] }) {
  // The turn is the player's key below, so a new turn mounts a fresh player even if the same clip
  // comes again.
  const { clip, turn, isCovered, onProgress, onEnd, onError } = useClipRotation(videos);
  const isOnTelevision = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  const isFocused = useIsFocused();
  const isCalm = useReducedMotion();
  const player = useRef<VideoHandle>(null);
  // Stands after the hooks, because React needs them to run in the same order on each render.
  if (!clip) return null;
  return (
    <View style={styles.layer}>
      <Video
        key={turn}
        ref={player}
        uri={clip.url}
        muted
        paused={isOnTelevision || !isFocused || isCalm}
        fit="cover"
        onLoad={() => {
          // Seeking waits for the load; a start of 0 or none needs no seek.
          if (clip.seek) player.current?.seek(clip.seek);
        }}
        onProgress={onProgress}
        onEnd={onEnd}
        onError={onError}
        style={styles.layer}
      />
      <View style={[styles.layer, styles.veil]} />
      <Animated.View style={[styles.layer, styles.cover, motion.cover, { opacity: isCovered ? 1 : 0 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0 },
  veil: { backgroundColor: BASE_COLORS.semiTransparent },
  cover: { backgroundColor: BASE_COLORS.blackBackground },
});

/**
 * The cover's opacity jumps between 0 and 1 in the render; this transition turns the jump into a
 * fade.
 */
const motion = css.create({
  cover: { transitionProperty: 'opacity', transitionDuration: FADE_DURATION },
});
