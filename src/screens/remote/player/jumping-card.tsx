/*
 * Waits for a new `jumpingAW` in the store, then moves a copy of the picture from where it was
 * pressed to a fixed target. One shared value running from 0 to 1 drives position, size and
 * corners together. On arrival the copy is removed and `onArrival` is called.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { BOTTOM_CONTROLS_HEIGHT, CONTROLS_HEIGHT } from '../remote-controls/layout';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useAppSelector } from '@/store/hooks';
import type { JumpingArtwork } from '@/store/remote';
import { MAIN_HEADER_HEIGHT, PLAYER_WITH_DEVICES_TABS_HEIGHT } from '@/theme/metrics';

import { WorkPicture } from './work-picture';

const FLIGHT = 350;
/**
 * Centres the picture vertically in the bottom controls: were they 60 high, it would have 8 above
 * and 8 below.
 */
const TARGET = {
  left: 10,
  top:
    MAIN_HEADER_HEIGHT +
    PLAYER_WITH_DEVICES_TABS_HEIGHT +
    CONTROLS_HEIGHT -
    (BOTTOM_CONTROLS_HEIGHT + 44) / 2,
  width: 88,
  height: 44,
};

interface JumpingCardProps {
  onArrival: () => void;
}

/** The picture of a work that was pressed flies to the strip that shows what plays: once for each press. */
export function JumpingCard({ onArrival }: JumpingCardProps) {
  const pressed = useAppSelector(({ remote }) => remote.jumpingAW);
  const screen = useRef<View>(null);
  const [flying, setFlying] = useState<JumpingArtwork>();
  const way = useSharedValue(0);

  const land = () => {
    setFlying(undefined);
    onArrival();
  };
  useDidUpdate(() => {
    if (!pressed) return;
    screen.current?.measureInWindow((left, top) => {
      // The press is given in window coordinates, but the card is placed within this layer. With x
      // at 120 and the layer at 20, it starts at 100.
      setFlying({ ...pressed, x: pressed.x - left, y: pressed.y - top });
      way.set(0);
      way.set(
        withTiming(1, { duration: FLIGHT }, (hasEnded) => {
          // A new press interrupts the running flight, whose callback then gets false, so only a
          // completed flight lands. The callback runs on the UI thread, while `land` sets React
          // state and must run on the React Native one.
          if (hasEnded) scheduleOnRN(land);
        }),
      );
    });
  }, [pressed]);

  const { x = 0, y = 0, width = 0, height = 0, thumbSrc } = flying ?? {};
  const place = useAnimatedStyle(() => ({
    left: interpolate(way.get(), [0, 1], [x, TARGET.left]),
    top: interpolate(way.get(), [0, 1], [y, TARGET.top]),
    width: interpolate(way.get(), [0, 1], [width, TARGET.width]),
    height: interpolate(way.get(), [0, 1], [height, TARGET.height]),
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

/**
 * The layer lies over the screen, so it must let touches through.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 5, pointerEvents: 'none' },
  card: { position: 'absolute', overflow: 'hidden' },
});
