/*
 * Draws a plus or a minus from two equal bars lying on each other, which one shared spring value
 * turns by different angles. The parent owns `expand`: a press asks for the opposite through
 * `setExpand`, and the bars move once the new value comes back as a prop.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface RemoteCollapseExpandButtonProps {
  expand: boolean;
  setExpand: (expand: boolean) => void;
  /** Uses the text colour instead of the accent colour. */
  black?: boolean;
  /** Name of the section that it opens and closes. */
  'aria-label'?: string;
}

/** Opens and closes a section: a plus that turns into a minus. */
export function RemoteCollapseExpandButton({
  expand,
  setExpand,
  black = false,
  'aria-label': label,
}: RemoteCollapseExpandButtonProps) {
  const [styles] = useStyles(createStyles);
  // 1 is the plus, 0 the minus. Since it starts at 1, a section that mounts open shows a plus for
  // a moment and then turns.
  const turn = useSharedValue(1);

  useEffect(() => {
    turn.set(withSpring(expand ? 0 : 1, { duration: 250 }));
  }, [expand, turn]);

  // At 1 this bar stands at 450 degrees, a full turn and a quarter, hence upright; the other one
  // stands at 360, hence flat. At 0.5 they are at 225 and 180 degrees, 45 apart, and at 0 both lie
  // flat and look like one bar.
  const upright = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 450}deg` }] }));
  const flat = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 360}deg` }] }));

  return (
    <PressableOpacity
      aria-expanded={expand}
      aria-label={label}
      hitSlop={6}
      onPress={() => setExpand(!expand)}
      style={styles.circle}
    >
      <Animated.View style={[styles.bar, black && styles.blackBar, upright]} />
      <Animated.View style={[styles.bar, black && styles.blackBar, flat]} />
    </PressableOpacity>
  );
}

/**
 * Both bars are absolute, so they don't push each other aside and share the circle's centre.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: 16,
      borderWidth: 0.53,
      borderColor: colors.separatorColor,
    },
    bar: {
      position: 'absolute',
      width: 18,
      height: 3,
      borderRadius: 1.5,
      backgroundColor: colors.accentColor,
    },
    blackBar: { backgroundColor: isDarkTheme ? colors.whiteText : colors.blackText },
  });
