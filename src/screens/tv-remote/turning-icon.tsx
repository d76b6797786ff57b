/*
 * Rotates the refresh icon by a shared value that runs from 0 to 1 for one full turn.
 */
import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { Icon } from '@/components/basics/icon';
import { useAppearance } from '@/theme/appearance';
import { vs } from '@/theme/metrics';

/** Spins during a refresh, and finishes its turn afterwards. */
export function TurningIcon({ isTurning }: { isTurning: boolean }) {
  const { accentColor } = useAppearance();
  const turn = useSharedValue(0);
  useEffect(() => {
    if (isTurning) {
      turn.set(withRepeat(withTiming(1, { duration: 1000, easing: Easing.linear }), -1));
    } else if (turn.get()) {
      // Stopped at 0.4, the icon covers the remaining 216 degrees in 200 ms. Going back to 0 is
      // then invisible, as 360 degrees looks the same.
      turn.set(
        withTiming(1, { duration: 200 }, (isDone) => {
          'worklet';
          // `isDone` is false if a new refresh has replaced this animation; a reset would then
          // cancel the new spin.
          if (isDone) turn.set(0);
        }),
      );
    }
  }, [isTurning, turn]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 360}deg` }] }));
  return (
    <Animated.View style={style}>
      <Icon name="refresh" size={vs(22)} color={accentColor} />
    </Animated.View>
  );
}
