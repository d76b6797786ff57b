/*
 * Draws an ON/OFF switch whose position follows from value alone. It keeps no state: a press only
 * calls onChange, and nothing moves until the owner passes a new value. The track is built first
 * and then either wrapped in a pressable or returned bare, for use inside a control that handles
 * the press.
 */
import { StyleSheet, Text, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface SwitcherProps {
  value?: boolean;
  onChange?: () => void;
  /** Covers the whole parent, including a label beside the switch, and blocks its presses. */
  disabled?: boolean;
  /** False inside a control that takes the press itself. */
  isButton?: boolean;
  'aria-label'?: string;
}

/**
 * CSS transitions work only on Animated components, so Text is wrapped to let the words' margins
 * glide.
 */
const AnimatedText = Animated.createAnimatedComponent(Text);

export function Switcher({
  value = false,
  onChange,
  disabled = false,
  isButton = true,
  'aria-label': label,
}: SwitcherProps) {
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  // The theme changes the colours of the off state only; when on, border and knob take the accent
  // colour in both themes.
  const offBorder = isDarkTheme ? colors.whiteText : colors.switcherBorder;
  const offKnob = isDarkTheme ? colors.whiteText : colors.switcherCircle;

  // The knob has no position of its own: it stands between the two words and is pushed by their
  // margins. When off, ON starts at -24, outside the clipped track; when on, it starts at 7 and
  // moves the knob to the right. The margins are fixed numbers, so the words must not scale with
  // the system's font size.
  const track = (
    <Animated.View style={[styles.track, motion.change, { borderColor: value ? accentColor : offBorder }]}>
      <AnimatedText
        allowFontScaling={false}
        aria-hidden
        style={[styles.on, motion.change, { marginLeft: value ? 7 : -24 }]}
      >
        ON
      </AnimatedText>
      <Animated.View
        style={[styles.knob, motion.change, { backgroundColor: value ? accentColor : offKnob }]}
      />
      <AnimatedText
        allowFontScaling={false}
        aria-hidden
        style={[styles.off, motion.change, { marginLeft: value ? 4 : 0 }]}
      >
        OFF
      </AnimatedText>
    </Animated.View>
  );

  // The veil is a sibling of the switch, not its child, which is why it stretches over the parent.
  return (
    <>
      {isButton ? (
        <PressableOpacity
          role="switch"
          aria-checked={value}
          aria-label={label}
          disabled={disabled}
          activeOpacity={0.7}
          onPress={onChange}
          style={styles.button}
        >
          {track}
        </PressableOpacity>
      ) : (
        track
      )}
      {disabled && <View style={styles.veil} />}
    </>
  );
}

/**
 * One rule serves all the moving pieces; a property not listed here would jump instead of gliding.
 */
const motion = css.create({
  change: {
    transitionProperty: ['marginLeft', 'backgroundColor', 'borderColor'],
    transitionDuration: 300,
    transitionTimingFunction: 'ease-in-out',
  },
});

/**
 * The appended 33 is the alpha part of a hex colour, 0x33 / 255 = 0.2, so componentShadow has to
 * be a six-digit hex value.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: { borderRadius: 16 },
    track: {
      flexDirection: 'row',
      alignItems: 'center',
      width: 65,
      height: 34,
      overflow: 'hidden',
      borderRadius: 16,
      borderWidth: 1,
      backgroundColor: colors.extraBackground,
    },
    on: { fontFamily: FONTS.bold, fontSize: 14, color: colors.accentColor },
    off: { fontFamily: FONTS.medium, fontSize: 14, color: colors.text },
    knob: {
      width: 24,
      height: 24,
      marginLeft: 5,
      marginRight: 3,
      borderRadius: 12,
      boxShadow: `0 2px 4px ${colors.componentShadow}33`,
    },
    veil: {
      position: 'absolute',
      inset: 0,
      backgroundColor: colors.disabled,
    },
  });
