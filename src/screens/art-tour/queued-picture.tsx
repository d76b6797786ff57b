import type { ImageProps } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { Picture } from '@/components/basics/picture';

const FLIGHT = 700;

/** Animates the work's picture down into the queue. */
export function QueuedPicture({ source, onEnd }: { source: ImageProps['source']; onEnd: () => void }) {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const timer = setTimeout(() => end(), FLIGHT);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Animated.View style={[styles.frame, motion.flight]} aria-hidden>
      <Picture source={source} contentFit="cover" style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    right: 80,
    bottom: 60,
    width: 120,
    height: 120,
    borderRadius: 14,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  picture: { flex: 1 },
});

const motion = css.create({
  flight: {
    animationName: {
      from: { opacity: 1, transform: [{ translateY: -80 }, { scale: 1 }] },
      to: { opacity: 0, transform: [{ translateY: 140 }, { scale: 0.3 }] },
    },
    animationDuration: FLIGHT,
    animationTimingFunction: 'ease-in',
    animationFillMode: 'both',
  },
});
