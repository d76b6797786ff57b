import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css, cubicBezier } from 'react-native-reanimated';

import { Icon } from '@/components/basics/icon';
import { useAppearance } from '@/theme/appearance';

interface CheckboxProps {
  checked: boolean;
  scale?: number;
}

interface RoundCheckboxProps extends CheckboxProps {
  /** Colour of the dot; the accent colour by default. */
  backgroundColor?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

const SIDE = 25;

/** Shows the state only: the control around it takes the press and tells screen readers. */
export function Checkbox({ checked, scale = 1 }: CheckboxProps) {
  const { colors, isDarkTheme } = useAppearance();
  const darkGround = checked ? colors.dark : colors.deepGrey;
  return (
    <CheckMark
      checked={checked}
      scale={scale}
      fill={colors.accentColor}
      style={{ backgroundColor: isDarkTheme ? darkGround : colors.whiteBackground }}
    />
  );
}

export function RoundCheckbox({ checked, scale = 1, backgroundColor, containerStyles }: RoundCheckboxProps) {
  const { colors, isDarkTheme } = useAppearance();
  return (
    <CheckMark
      checked={checked}
      scale={scale}
      fill={backgroundColor ?? colors.accentColor}
      radius={14}
      style={[{ backgroundColor: isDarkTheme ? colors.dark : colors.whiteBackground }, containerStyles]}
    />
  );
}

interface CheckMarkProps extends Required<CheckboxProps> {
  fill: string;
  radius?: number;
  style: StyleProp<ViewStyle>;
}

function CheckMark({ checked, scale, fill, radius = 0, style }: CheckMarkProps) {
  const { colors } = useAppearance();
  const side = SIDE * scale;
  const frame = {
    width: side,
    height: side,
    borderRadius: radius,
    borderColor: checked ? colors.lightOrange : '#99999E',
  };

  return (
    <View aria-hidden style={[styles.box, frame, style]}>
      <Animated.View
        style={[
          styles.fill,
          motion.grow,
          {
            width: side,
            height: side,
            borderRadius: radius,
            backgroundColor: fill,
            transform: [{ scale: checked ? 1 : 0 }],
          },
        ]}
      />
      {checked && <Icon name="check" size={22 * scale} color={colors.whiteText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  fill: { position: 'absolute' },
});

const motion = css.create({
  grow: {
    transitionProperty: 'transform',
    transitionDuration: 250,
    // Overshoots slightly, like a spring.
    transitionTimingFunction: cubicBezier(0.34, 1.4, 0.64, 1),
  },
});
