import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { giveTick } from '@/platform/haptics';
import { dropClick } from '@/platform/mouse-drag';

import { formAfterDrag, isFling, type RowForm, widthOf, widthWhileDragged } from './row-forms';

const HALF_AFTER_MS = 5000;
const SETTLE_MS = 500;
const FLING_MS = 100;
/** Smaller changes aren't worth a new layout. */
const SMALLEST_STEP = 0.5;

/**
 * For a row that floats above the tabs and can be dragged to half its width or to an arrow. After a while it takes
 * half the width by itself: `keepOpen` restarts that delay, `setIsHeld` suspends it while something in the row
 * waits for the person.
 */
export function useRowForm(isCollapsed = true, arrowWidth = 20) {
  const [form, setForm] = useState<RowForm>('full');
  const [isDragged, setIsDragged] = useState(false);
  const [uses, setUses] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const width = useSharedValue(100);
  const windowWidth = useWindowDimensions().width;

  const change = (next: RowForm, duration = SETTLE_MS) => {
    setForm(next);
    width.set(withTiming(widthOf(next, arrowWidth), { duration }));
  };

  const canNarrow = isCollapsed && form === 'full' && !isDragged && !isHeld;
  useEffect(() => {
    if (!canNarrow) return;
    const timer = setTimeout(() => {
      setForm('half');
      width.set(withTiming(widthOf('half', 0), { duration: SETTLE_MS }));
    }, HALF_AFTER_MS);
    return () => clearTimeout(timer);
  }, [canNarrow, uses, width]);

  const beginDrag = () => {
    setIsDragged(true);
    giveTick();
  };
  const endDrag = (travel: number, speed: number) => {
    // Dragged by mouse, its arrow would also be pressed, and widen the row.
    dropClick();
    setIsDragged(false);
    change(formAfterDrag(width.get(), travel, speed), isFling(speed) ? FLING_MS : SETTLE_MS);
    // Haptic feedback for a slow drag that snaps into place; a fling needs none.
    if (!isFling(speed)) giveTick();
  };

  const isFull = form === 'full';
  const hasBegun = useSharedValue(false);
  const drag = Gesture.Pan()
    .enabled(isCollapsed)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onUpdate(({ translationX }) => {
      // A full row can't get wider.
      if (!hasBegun.get() && isFull && translationX <= 0) return;
      if (!hasBegun.get()) {
        hasBegun.set(true);
        scheduleOnRN(beginDrag);
      }
      const next = widthWhileDragged(width.get(), translationX, windowWidth, arrowWidth);
      if (Math.abs(next - width.get()) > SMALLEST_STEP) width.set(next);
    })
    .onEnd(({ translationX, velocityX }) => {
      if (hasBegun.get()) scheduleOnRN(endDrag, translationX, velocityX);
      hasBegun.set(false);
    });

  return {
    form: isDragged ? ('arrow' as const) : form,
    width,
    change,
    keepOpen: () => setUses((count) => count + 1),
    setIsHeld,
    drag,
  };
}
