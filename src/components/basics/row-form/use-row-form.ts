import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { giveTick } from '@/platform/haptics';

import { formAfterDrag, isFling, type RowForm, widthOf, widthWhileDragged } from './row-forms';

const HALF_AFTER_MS = 5000;
const SETTLE_MS = 500;
const FLING_MS = 100;
/** Smaller steps aren't worth a new layout. */
const SMALLEST_STEP = 0.5;

/**
 * What floats above the tabs can be pushed aside: to half its width, which it also takes by itself, or to an arrow.
 * `keepOpen` puts that off by as long again, `setIsHeld` for as long as something in the row waits for the person.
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
    setIsDragged(false);
    change(formAfterDrag(width.get(), travel, speed), isFling(speed) ? FLING_MS : SETTLE_MS);
    // A slow drag falls into a place, which the hand should feel; a fling is over already.
    if (!isFling(speed)) giveTick();
  };

  const isFull = form === 'full';
  const hasBegun = useSharedValue(false);
  const drag = Gesture.Pan()
    .enabled(isCollapsed)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onUpdate(({ translationX }) => {
      // A full row can't grow.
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
