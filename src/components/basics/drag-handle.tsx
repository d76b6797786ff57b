import { useRef } from 'react';
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import { useReorderableDrag } from 'react-native-reorderable-list';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { giveHaptic } from '@/platform/haptics';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { useRowSteps } from './drag-list';

const isBrowser = Platform.OS === 'web';

const STEPS: Partial<Record<string, 1 | -1>> = { ArrowUp: -1, moveUp: -1, ArrowDown: 1, moveDown: 1 };

interface DragHandleProps {
  label: string;
  disabled?: boolean;
  /** On phones the row is lifted after a short hold, so that a quick swipe over the handles scrolls the list. */
  needsHold?: boolean;
}

/** The handle that drags a row of a `DragList`. */
export function DragHandle({ label, disabled = false, needsHold = false }: DragHandleProps) {
  const [styles] = useStyles(createStyles);
  const drag = useReorderableDrag();
  const handle = useRef<View>(null);
  const { move, drop } = useRowSteps(handle);
  const texts = translate('controls');

  const lift = () => {
    giveHaptic('impactLight');
    drag();
  };
  const lifting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancelLift = () => clearTimeout(lifting.current);
  const liftAtOnce = {
    // A busy phone reports a tap's start and end together, after the finger has left: the row would stay lifted.
    onPressIn: () => {
      lifting.current = setTimeout(lift);
    },
    onTouchEnd: cancelLift,
    onTouchCancel: cancelLift,
  };
  const liftInBrowser = {
    // Enter and the space key press the handle, too.
    onPressIn: ({ nativeEvent }: GestureResponderEvent) => !('key' in nativeEvent) && lift(),
  };
  const liftOnPhone = needsHold ? { delayLongPress: 100, onLongPress: lift } : liftAtOnce;
  const pressKey = (event: React.KeyboardEvent) => {
    const step = STEPS[event.key];
    if (!step || disabled) return;
    // The arrow keys would scroll the list as well.
    event.preventDefault();
    move(step, true);
  };
  const actions = [
    { name: 'moveUp', label: texts.moveUp },
    { name: 'moveDown', label: texts.moveDown },
  ];
  const act = ({ nativeEvent }: AccessibilityActionEvent) => {
    const step = STEPS[nativeEvent.actionName];
    if (step) move(step, false);
  };
  // React Native's types lack these browser props.
  const browserProps = {
    onKeyDown: pressKey,
    onKeyUp: drop,
    onBlur: drop,
    'aria-keyshortcuts': 'ArrowUp ArrowDown',
    delayPressIn: 0,
    // Browsers open their menu for a finger that rests on the handle.
    onContextMenu: (event: React.MouseEvent) => event.preventDefault(),
  };

  return (
    <PressableOpacity
      ref={handle}
      aria-label={label}
      disabled={disabled}
      accessibilityActions={disabled ? undefined : actions}
      onAccessibilityAction={act}
      // VoiceOver would tap the handle, too briefly for the list: it would wait for the end of the drag.
      onAccessibilityTap={() => {}}
      {...browserProps}
      {...(isBrowser ? liftInBrowser : liftOnPhone)}
      style={styles.handle}
    >
      <View style={styles.bar} />
      <View style={styles.bar} />
      <View style={styles.bar} />
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    handle: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      width: 54,
      height: 58,
      // The browser must not scroll the list during a drag.
      touchAction: 'none',
      // A row that is moved by keyboard shows where it can go next.
      scrollMarginBlock: 90,
    } as object,
    bar: { width: 20, height: 2, backgroundColor: colors.easyGrey },
  });
