/*
 * Flies a copy of a pressed picture over the screen to the now-playing strip. A new `jumpingAW` in
 * the store starts it: `fly` measures the layer and the target, stores the route in `flying`, and
 * runs `way` from 0 to 1, from which the animated style derives position, size and corners. `land`
 * then removes the copy and tells the owner.
 */
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useDidUpdate } from '@/hooks/use-did-update';
import { useAppSelector } from '@/store/hooks';
import type { JumpingArtwork } from '@/store/remote';

import { WorkPicture } from './work-picture';

const FLIGHT = 350;
/** Fixed instead of measured: the strip may still be sliding in. */
const TARGET_LEFT = 10;

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

const measure = (view: View) =>
  new Promise<Place>((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

interface JumpingCardProps {
  /** The picture in the now-playing strip; without it there is no animation. */
  target: RefObject<View | null>;
  /**
   * Called after a completed flight only, so not for a press without a target or for a flight that
   * another one cut short.
   */
  onArrival: () => void;
}

/** Animates the picture of a pressed work to the now-playing strip, once per press. */
export function JumpingCard({ target, onArrival }: JumpingCardProps) {
  const pressed = useAppSelector(({ remote }) => remote.jumpingAW);
  const screen = useRef<View>(null);
  const [flying, setFlying] = useState<JumpingArtwork & { target: Place }>();
  const way = useSharedValue(0);

  const land = () => {
    setFlying(undefined);
    onArrival();
  };
  const fly = async (artwork: JumpingArtwork, from: View, to: View) => {
    const [layer, end] = await Promise.all([measure(from), measure(to)]);
    // Window coordinates become coordinates of the layer: with the layer at y 50, a target at y
    // 700 ends up at 650.
    setFlying({
      ...artwork,
      x: artwork.x - layer.x,
      y: artwork.y - layer.y,
      target: { ...end, x: TARGET_LEFT, y: end.y - layer.y },
    });
    // Back to the start for each flight, since the last one left it at 1. This also cancels a
    // flight still under way.
    way.set(0);
    way.set(
      withTiming(1, { duration: FLIGHT }, (hasEnded) => {
        // The callback runs on the UI thread, while `land` sets React state and has to run on the
        // RN thread. A cancelled flight reports false and must not remove its successor's card.
        if (hasEnded) scheduleOnRN(land);
      }),
    );
  };
  useDidUpdate(() => {
    if (pressed && screen.current && target.current) void fly(pressed, screen.current, target.current);
  }, [pressed]);

  const { x = 0, y = 0, width = 0, height = 0, thumbSrc } = flying ?? {};
  // With nothing flying, start and end are both zero; the style hook below still has to run on
  // every render.
  const end = flying?.target ?? { x, y, width, height };
  const place = useAnimatedStyle(() => ({
    left: interpolate(way.get(), [0, 1], [x, end.x]),
    top: interpolate(way.get(), [0, 1], [y, end.y]),
    width: interpolate(way.get(), [0, 1], [width, end.width]),
    height: interpolate(way.get(), [0, 1], [height, end.height]),
    borderRadius: interpolate(way.get(), [0, 1], [7, 12]),
  }));

  return (
    <View ref={screen} aria-hidden style={styles.layer}>
      {flying && (
        <Animated.View style={[styles.card, place]}>
          <WorkPicture thumb={thumbSrc} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 5, pointerEvents: 'none' },
  card: { position: 'absolute', overflow: 'hidden' },
});
