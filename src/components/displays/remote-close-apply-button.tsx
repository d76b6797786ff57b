/*
 * Draws a round button from two bars that form a cross or a tick, and moves between the two with
 * one shared spring value. `isChanged` drives everything at once: the shape, the label, the action
 * and whether a lock can step in. The parent owns that flag and both callbacks; the button keeps
 * nothing but the animation's progress.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface RemoteCloseApplyButtonProps {
  setExpand: (isOpen: false) => void;
  onApply: () => void;
  isChanged?: boolean;
  /** It applies a setting: a locked display asks for its code. */
  setting?: boolean;
}

/** Closes an editor. After a change it shows a tick instead of the cross, and applies the change. */
export function RemoteCloseApplyButton({
  setExpand,
  onApply,
  isChanged = false,
  setting = false,
}: RemoteCloseApplyButtonProps) {
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  const markColor = isDarkTheme ? colors.whiteText : colors.blackText;
  // Progress of the shape: 0 is the cross, 1 the tick. A button that mounts with a change already
  // made starts as a cross and springs over.
  const tick = useSharedValue(0);

  useEffect(() => {
    tick.set(withSpring(isChanged ? 1 : 0));
  }, [isChanged, tick]);

  // The bar that becomes the short stroke of the tick. Halfway, at 0.5, it is 15 wide, 5.75 from
  // the left and 12.5 from the bottom.
  const falling = useAnimatedStyle(() => ({
    width: interpolate(tick.get(), [0, 1], [18, 12]),
    left: interpolate(tick.get(), [0, 1], [6.5, 5]),
    bottom: interpolate(tick.get(), [0, 1], [14, 11]),
    backgroundColor: interpolateColor(tick.get(), [0, 1], [markColor, accentColor]),
  }));
  // The long stroke: it keeps its width of 18 and only shifts and changes colour.
  const rising = useAnimatedStyle(() => ({
    left: interpolate(tick.get(), [0, 1], [6.5, 11]),
    bottom: interpolate(tick.get(), [0, 1], [14, 13.5]),
    backgroundColor: interpolateColor(tick.get(), [0, 1], [markColor, accentColor]),
  }));

  // `setting` counts only together with a change, so closing an untouched editor isn't held up by
  // the settings lock.
  return (
    <RemoteLockTouchable
      setting={setting && isChanged}
      aria-label={isChanged ? translate('buttons').apply : translate('buttons').close}
      hitSlop={6}
      onPress={isChanged ? onApply : () => setExpand(false)}
      style={styles.circle}
    >
      <Animated.View style={[styles.bar, { transform: [{ rotate: '45deg' }] }, falling]} />
      <Animated.View style={[styles.bar, { width: 18, transform: [{ rotate: '-45deg' }] }, rising]} />
    </RemoteLockTouchable>
  );
}

const createStyles = (_: ThemeColors) =>
  StyleSheet.create({
    circle: {
      width: 32,
      height: 32,
      borderRadius: 16,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: '#EDEDED',
    },
    bar: { position: 'absolute', height: 3, borderRadius: 1.5 },
  });
