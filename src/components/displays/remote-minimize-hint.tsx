/*
 * Shows a hint card once, after a wait, and takes it away again by itself or on a press. On mount,
 * `play` sets a delayed placement and fade-in; the finished fade starts `bounce`, whose end runs
 * `leave`. That fades the card out, moves it back to its parked offset and finally unmounts it.
 * Two shared values carry the motion, while `isThere` decides whether the card is in the tree at
 * all.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useAppDispatch } from '@/store/hooks';
import { increaseHintCounter } from '@/store/remote';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

const WAIT = 3000;
const FADE = { duration: 300, reduceMotion: ReduceMotion.Never };
const LEG = 500;
/**
 * Must be even: a reversing repeat then ends at the offset it started from. Six legs of 500 ms
 * last 3 seconds.
 */
const LEGS = 6;
/**
 * Cancels the 20 added to `top`, so at the peak the card's upper edge is at `headerHeight`.
 */
const HIGHEST = -20;
const AWAY = -200;

interface RemoteMinimizeHintProps {
  /** 0 until the header's layout is known. */
  headerHeight: number;
  /** Read on mount only. */
  isVisbile: boolean;
}

/** Bouncing hint below a remote's header, pointing to the button that minimises it. */
export function RemoteMinimizeHint({ headerHeight, isVisbile }: RemoteMinimizeHintProps) {
  const dispatch = useAppDispatch();
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  // Opaque: it lies over buttons.
  const ground = { backgroundColor: isDarkTheme ? colors.graphite : colors.whiteBackground };
  const isCalm = useReducedMotion();
  const hintY = useSharedValue(AWAY);
  const hintOpacity = useSharedValue(0);
  const [isThere, setIsThere] = useState(isVisbile);

  const count = () => void dispatch(increaseHintCounter());
  // While it is mounted, the Tab key reaches it, seen or not.
  const unmount = () => setIsThere(false);
  const leave = () => {
    'worklet';
    // Setting `hintY` again cancels the move, and a cancelled move must not unmount the card.
    const end = (hasEnded?: boolean) => {
      'worklet';
      if (hasEnded) scheduleOnRN(unmount);
    };
    hintOpacity.set(withTiming(0, FADE));
    hintY.set(withDelay(FADE.duration, withTiming(AWAY, { duration: LEG }, end)));
    scheduleOnRN(count);
  };
  const play = useEffectEvent(() => {
    // Taken once, at mount. A header height of 0 that later becomes 60 changes only `top`, to 80,
    // while the offset still swings between 0 and -20.
    const start = headerHeight;
    // Until it shows, it must not lie over the remote's buttons.
    hintY.set(withDelay(WAIT, withTiming(start, { duration: 0 }), ReduceMotion.Never));
    const bounce = () => {
      'worklet';
      const leaveAtEnd = (hasEnded?: boolean) => {
        'worklet';
        // A press during the bounce replaces this animation, which then reports false, so `leave`
        // isn't run a second time from here.
        if (hasEnded) leave();
      };
      // With reduced motion the card rests in place for the same 3 seconds. `ReduceMotion.Never`
      // keeps that delay from being skipped.
      hintY.set(
        isCalm
          ? withDelay(LEG * LEGS, withTiming(start, { duration: 0 }, leaveAtEnd), ReduceMotion.Never)
          : withRepeat(withTiming(HIGHEST, { duration: LEG }), LEGS, true, leaveAtEnd),
      );
    };
    const appear = withTiming(1, FADE, (hasEnded) => {
      'worklet';
      if (hasEnded) bounce();
    });
    hintOpacity.set(withDelay(WAIT, appear, ReduceMotion.Never));
  });
  useEffect(() => {
    if (isVisbile) play();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- it plays once, or never
  }, []);

  const motion = useAnimatedStyle(() => ({
    opacity: hintOpacity.get(),
    transform: [{ translateY: hintY.get() }],
  }));

  if (!isThere) return null;
  return (
    <Animated.View style={[styles.card, ground, { top: headerHeight + 20 }, motion]}>
      <PressableOpacity onPress={leave} style={styles.content}>
        <View style={styles.row}>
          <Icon name="play" size={18} color={colors.title} style={styles.up} />
          <Icon name="x" size={18} color={colors.title} style={styles.faded} />
        </View>
        <Text style={styles.text}>{translate('hints').remoteMinimizeHint}</Text>
      </PressableOpacity>
    </Animated.View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      position: 'absolute',
      left: 14,
      zIndex: 1,
      width: 240,
      borderRadius: 12,
      boxShadow: '0px 2px 12px rgba(0, 0, 0, 0.35)',
    },
    content: { padding: 12, gap: 8 },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    up: { transform: [{ rotate: '-90deg' }] },
    faded: { opacity: 0.5 },
    text: { fontFamily: FONTS.medium, fontSize: 15, color: colors.title },
  });
