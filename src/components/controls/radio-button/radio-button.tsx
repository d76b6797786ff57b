/*
 * Draws a ring with a dot inside that grows when checked and shrinks when not. Every measure
 * derives from one base side, so the proportions hold at any scale.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { css, cubicBezier } from 'react-native-reanimated';

import { useAppearance } from '@/theme/appearance';

interface RadioButtonProps {
  checked: boolean;
  scale?: number;
  /** Colour of the ring while not selected. */
  inactiveColor?: string;
}

const SIDE = 26;

/** Shows the state only: the control around it takes the press and tells screen readers. */
export function RadioButton({ checked, scale = 1, inactiveColor }: RadioButtonProps) {
  const { colors } = useAppearance();
  // The dot is half as wide as the ring: 26 and 13 at scale 1, 20.8 and 10.4 at 0.8. The border
  // stays 2 thick at every scale.
  const side = SIDE * scale;
  const dot = side / 2;

  return (
    <View
      aria-hidden
      style={[
        styles.ring,
        {
          width: side,
          height: side,
          borderRadius: side / 2,
          borderColor: checked ? colors.accentColor : (inactiveColor ?? colors.easyGrey),
        },
      ]}
    >
      <Animated.View
        style={[
          motion.grow,
          {
            width: dot,
            height: dot,
            borderRadius: dot / 2,
            backgroundColor: colors.accentColor,
            transform: [{ scale: checked ? 1 : 0 }],
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
});

/**
 * The dot stays mounted at scale 0, since a transition needs an element that is there before and
 * after the change. The curve's 1.4 carries it slightly past its target before it settles.
 */
const motion = css.create({
  grow: {
    transitionProperty: 'transform',
    transitionDuration: 250,
    transitionTimingFunction: cubicBezier(0.34, 1.4, 0.64, 1),
  },
});
