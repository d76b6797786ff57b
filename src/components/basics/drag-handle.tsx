import { useRef } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';
import { useReorderableDrag } from 'react-native-reorderable-list';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { giveHaptic } from '@/platform/haptics';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { useRowSteps } from './drag-list';

const STEPS: Partial<Record<string, 1 | -1>> = { ArrowUp: -1, moveUp: -1, ArrowDown: 1, moveDown: 1 };

/** The handle that drags a row of a `DragList`. */
export function DragHandle({ label }: { label: string }) {
  const [styles] = useStyles(createStyles);
  const drag = useReorderableDrag();
  const handle = useRef<View>(null);
  const { move, drop } = useRowSteps(handle);
  const texts = translate('controls');

  const pressKey = (event: React.KeyboardEvent) => {
    const step = STEPS[event.key];
    if (!step) return;
    // The arrow keys would scroll the list as well.
    event.preventDefault();
    move(step, true);
  };
  const act = ({ nativeEvent }: AccessibilityActionEvent) => {
    const step = STEPS[nativeEvent.actionName];
    if (step) move(step, false);
  };
  // React Native's types lack these browser props.
  const keys = { onKeyDown: pressKey, onKeyUp: drop, onBlur: drop, 'aria-keyshortcuts': 'ArrowUp ArrowDown' };

  return (
    <PressableOpacity
      ref={handle}
      aria-label={label}
      accessibilityActions={[
        { name: 'moveUp', label: texts.moveUp },
        { name: 'moveDown', label: texts.moveDown },
      ]}
      onAccessibilityAction={act}
      {...keys}
      delayLongPress={100}
      onLongPress={() => {
        giveHaptic('impactLight');
        drag();
      }}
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
