import { useRef } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

export interface PressableOpacityProps extends Omit<PressableProps, 'style' | 'hitSlop' | 'children'> {
  children?: React.ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How far the touch area reaches beyond the bounds. */
  hitSlop?: number;
  /** How much of the content stays visible while it is pressed. */
  activeOpacity?: number;
  /** A quick series of presses counts once. */
  withDebounce?: boolean;
  debounceDeley?: number;
  ref?: React.Ref<View>;
}

const isBrowser = Platform.OS === 'web';

/** Browsers know a selection among tabs and options only; a plain button can be the current one. */
const asCurrent = (isSelected: boolean) => ({ 'aria-selected': undefined, 'aria-current': isSelected });

/** What every button and pressable row is built on: its content dims while pressed. */
export function PressableOpacity({
  children,
  style,
  role,
  accessibilityRole,
  hitSlop = 0,
  activeOpacity = 0.4,
  withDebounce = false,
  debounceDeley = 500,
  onPress,
  ...rest
}: PressableOpacityProps) {
  const lastPress = useRef(-Infinity);
  const ownRole = role ?? (accessibilityRole ? undefined : 'button');

  const press = (event: GestureResponderEvent) => {
    const now = performance.now();
    if (withDebounce && now - lastPress.current < debounceDeley) return;
    lastPress.current = now;
    onPress?.(event);
  };

  // In browsers the space key presses buttons only; people expect it to tick boxes and turn switches too.
  const pressWithSpaceKey = (event: React.KeyboardEvent) => {
    if (event.key !== ' ' || event.repeat || event.target !== event.currentTarget) return;
    event.preventDefault();
    press(event as unknown as GestureResponderEvent);
  };
  const needsSpaceKey = isBrowser && !rest.disabled && ownRole !== 'button' && accessibilityRole !== 'button';

  return (
    <Pressable
      role={ownRole}
      accessibilityRole={accessibilityRole}
      hitSlop={hitSlop}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
      {...(needsSpaceKey && { onKeyDown: pressWithSpaceKey })}
      {...rest}
      {...(isBrowser &&
        ownRole === 'button' &&
        rest['aria-selected'] != null &&
        asCurrent(rest['aria-selected']))}
    >
      {/* Browsers know no `hitSlop`: an unseen child reaches out in its place. */}
      {isBrowser && hitSlop > 0 && <View style={{ position: 'absolute', inset: -hitSlop }} />}
      {children}
    </Pressable>
  );
}
