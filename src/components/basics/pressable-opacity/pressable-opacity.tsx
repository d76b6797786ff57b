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
  /** A button that stays on, or that stands for what shows or plays now. */
  'aria-pressed'?: boolean;
  'aria-current'?: boolean;
  ref?: React.Ref<View>;
}

const isBrowser = Platform.OS === 'web';

type Marks = Pick<PressableOpacityProps, 'role' | 'aria-selected' | 'aria-pressed' | 'aria-current'>;

/** What each platform calls a button that is on, or chosen. */
function markFor({ role, ...marks }: Marks) {
  const isSelected = marks['aria-selected'] ?? undefined;
  // Phones have one word for all of it.
  if (!isBrowser) return { 'aria-selected': isSelected ?? marks['aria-pressed'] ?? marks['aria-current'] };
  // Browsers know a selection among tabs and options only; a plain button can be the current one.
  if (role !== 'button' || isSelected === undefined) return undefined;
  return { 'aria-selected': undefined, 'aria-current': isSelected };
}

/** For the finger only: phones would read all that lies in it as one button. */
const UNHEARD = { accessible: false, tabIndex: -1 } as const;

/**
 * What every button and pressable row is built on: its content dims while pressed. With the role "none" it is for the
 * finger only, and something else does the same for the keyboard and for screen readers.
 */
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
      {...(role === 'none' && UNHEARD)}
      {...rest}
      {...markFor({ role: ownRole, ...rest })}
    >
      {/* Browsers know no `hitSlop`: an unseen child reaches out in its place. */}
      {isBrowser && hitSlop > 0 && <View style={{ position: 'absolute', inset: -hitSlop }} />}
      {children}
    </Pressable>
  );
}
