import { useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { getLastTap, isStrayTap } from './stray-tap';

export interface PressableOpacityProps extends Omit<PressableProps, 'style' | 'hitSlop' | 'children'> {
  children?: React.ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How far the touch area reaches beyond the bounds. */
  hitSlop?: number;
  /** Opacity of the content while pressed. */
  activeOpacity?: number;
  /** Several presses in quick succession count once. */
  withDebounce?: boolean;
  debounceDeley?: number;
  /** For a press that takes the one before back: a double tap counts as one. */
  countsOnce?: boolean;
  /** For a toggle that is on, or for the item that is shown or played now. */
  'aria-pressed'?: boolean;
  'aria-current'?: boolean;
  ref?: React.Ref<View>;
}

const isBrowser = Platform.OS === 'web';

type Marks = Pick<PressableOpacityProps, 'role' | 'aria-selected' | 'aria-pressed' | 'aria-current'>;

/** The props that mark a button as on or selected on each platform. */
function markFor({ role, ...marks }: Marks) {
  const isSelected = marks['aria-selected'] ?? undefined;
  // Phones have a single state for all three.
  if (!isBrowser) return { 'aria-selected': isSelected ?? marks['aria-pressed'] ?? marks['aria-current'] };
  // Browsers support `aria-selected` on tabs and options only; a plain button can have `aria-current`.
  if (role !== 'button' || isSelected === undefined) return undefined;
  return { 'aria-selected': undefined, 'aria-current': isSelected };
}

/** Android writes "busy" over the name that a button has from its content, and never takes it back. */
const canBeBusy = (label?: string) => Platform.OS !== 'android' || label !== undefined;

/** For touch only: screen readers on phones would read all its content as one button. */
const UNHEARD = { accessible: false, tabIndex: -1 } as const;

/**
 * The base of all buttons and pressable rows: dims while pressed. With the role "none" it is for touch only, and
 * another control does the same for keyboards and screen readers.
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
  countsOnce = false,
  onPress,
  'aria-label': label,
  ...rest
}: PressableOpacityProps) {
  const lastPress = useRef(-Infinity);
  const [tapBeforeMount] = useState(getLastTap);
  const ownRole = role ?? (accessibilityRole ? undefined : 'button');

  const press = (event: GestureResponderEvent) => {
    const now = performance.now();
    if (withDebounce && now - lastPress.current < debounceDeley) return;
    if (countsOnce ? isStrayTap(event, {}) : isStrayTap(event, lastPress, label, tapBeforeMount)) return;
    lastPress.current = now;
    onPress?.(event);
  };

  // In browsers the space key presses buttons only; checkboxes and switches should react to it too. Enter presses only
  // links with an address, which ours don't have.
  const pressWithKey = (event: React.KeyboardEvent) => {
    const isOurs = event.key === ' ' || (event.key === 'Enter' && role === 'link');
    if (!isOurs || event.repeat || event.target !== event.currentTarget) return;
    event.preventDefault();
    press(event as unknown as GestureResponderEvent);
  };
  const isForKeys = ownRole !== 'button' && ownRole !== 'none' && accessibilityRole !== 'button';
  const needsKeys = isBrowser && !rest.disabled && isForKeys;

  return (
    <Pressable
      role={ownRole}
      accessibilityRole={accessibilityRole}
      aria-label={label}
      hitSlop={hitSlop}
      onPress={onPress && press}
      // VoiceOver would tap its middle, where another button can lie above it.
      onAccessibilityTap={onPress && !rest.disabled ? (press as () => void) : undefined}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
      {...(needsKeys && { onKeyDown: pressWithKey })}
      {...(role === 'none' && UNHEARD)}
      {...rest}
      {...markFor({ role: ownRole, ...rest })}
      aria-busy={canBeBusy(label) ? rest['aria-busy'] : undefined}
    >
      {/* Browsers don't support `hitSlop`: an invisible child extends the touch area. */}
      {isBrowser && hitSlop > 0 && <View style={{ position: 'absolute', inset: -hitSlop }} />}
      {children}
    </Pressable>
  );
}
