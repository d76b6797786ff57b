/*
 * Renders the actions of a channel in two states: three dots while closed, and play, show or hide,
 * and close buttons while open. It holds no state of its own: the parent passes expand and checked
 * and changes them through the callbacks. The commands sit behind RemoteLockTouchable, while
 * opening and closing use a plain pressable.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

interface ChannelActionsProps {
  /** Name of the channel. */
  name: string;
  expand: boolean;
  /**
   * Called by the dots and by the close button alike, so the parent has to toggle rather than just
   * open.
   */
  onExpand: () => void;
  onDisplay: () => void;
  /**
   * Gets the state before the press; the receiver has to invert it to know what to ask for.
   */
  onHideShow: (wasShown: boolean) => void;
  /** The player shows at least one work of the channel. */
  checked: boolean;
}

/** Three dots that expand into the actions for a channel. */
export function ChannelActions({
  name,
  expand,
  onExpand,
  onDisplay,
  onHideShow,
  checked,
}: ChannelActionsProps) {
  const [styles] = useStyles(createStyles);
  const { show, hide, toasts } = translate('screens.remote');

  // The two states share no elements, so the round buttons mount anew at each opening and their
  // growing animation plays again.
  if (!expand) {
    return (
      <PressableOpacity
        aria-label={`${translate('controls').more}: ${name}`}
        aria-expanded={false}
        hitSlop={14}
        onPress={onExpand}
        style={styles.dots}
      >
        <Dot />
        <Dot />
        <Dot />
      </PressableOpacity>
    );
  }
  // The buttons are aligned at their bottoms although the circles are 50 and 32 high. The close
  // button's label is a single space: it takes up a line of text, so its circle stands level with
  // the others instead of sinking to the labels.
  return (
    <View style={styles.buttons}>
      <RemoteLockTouchable content onPress={onDisplay} style={styles.button}>
        <Face icon="display" iconSize={34} size={50} />
        <Text style={styles.label}>{toasts.play}</Text>
      </RemoteLockTouchable>
      <RemoteLockTouchable content state={checked} onPress={onHideShow} style={styles.button}>
        <Face icon={checked ? 'eye' : 'eye-off'} iconSize={24} size={32} />
        <Text style={styles.label}>{checked ? hide : show}</Text>
      </RemoteLockTouchable>
      <PressableOpacity aria-label={translate('buttons').close} onPress={onExpand} style={styles.button}>
        <Face icon="x" iconSize={24} size={32} />
        <Text style={styles.label}> </Text>
      </PressableOpacity>
    </View>
  );
}

function Dot() {
  const [styles] = useStyles(createStyles);
  return <View style={styles.dot} />;
}

/**
 * Half the size as radius makes a circle: 25 for the play button of 50, 16 for the others of 32.
 */
function Face({ icon, iconSize, size }: { icon: IconName; iconSize: number; size: number }) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <Animated.View
      style={[styles.circle, motion.grow, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <Icon name={icon} size={iconSize} color={accentColor} />
    </Animated.View>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    dots: { flexDirection: 'row', gap: 2, padding: 6 },
    dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: colors.accentColor },
    buttons: { flexDirection: 'row', alignItems: 'flex-end', gap: 7 },
    button: { alignItems: 'center', gap: 3 },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.separatorColor,
      backgroundColor: isDarkTheme ? colors.blackBackground : colors.lightBackground,
    },
    label: { fontFamily: FONTS.bold, fontSize: 9, color: colors.text },
  });

/**
 * Only the start is given, so the animation ends at the element's own style, which is full scale.
 */
const motion = css.create({
  grow: {
    animationName: { from: { transform: [{ scale: 0.1 }] } },
    animationDuration: '250ms',
    animationTimingFunction: 'ease-out',
  },
});
