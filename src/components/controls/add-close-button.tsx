import { StyleSheet } from 'react-native';
import Animated, { css, cubicBezier } from 'react-native-reanimated';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface AddCloseButtonProps {
  expand: boolean;
  setExpand: (expand: boolean) => void;
  /** Names what it opens, for screen readers. */
  label: string;
  black?: boolean;
}

/** A plus button that opens a section of a form and becomes a minus to close it. */
export function AddCloseButton({ expand, setExpand, label, black = false }: AddCloseButtonProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const bar = [styles.bar, motion.turn, { backgroundColor: black ? colors.blackText : accentColor }];
  // Different angles, so that both bars visibly rotate.
  const turn = (degrees: number) => ({ transform: [{ rotate: `${expand ? 0 : degrees}deg` }] });
  return (
    <PressableOpacity
      aria-label={label}
      aria-expanded={expand}
      hitSlop={11}
      onPress={() => setExpand(!expand)}
      style={styles.button}
    >
      <Animated.View style={[bar, turn(450)]} />
      <Animated.View style={[bar, turn(360)]} />
    </PressableOpacity>
  );
}

const motion = css.create({
  turn: {
    transitionProperty: 'transform',
    transitionDuration: 400,
    // Overshoots slightly, like a spring.
    transitionTimingFunction: cubicBezier(0.34, 1.3, 0.64, 1),
  },
});

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: {
      width: 22,
      height: 22,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 11,
      borderWidth: 1,
      borderColor: colors.separator,
    },
    bar: { position: 'absolute', width: 14, height: 2.4 },
  });
