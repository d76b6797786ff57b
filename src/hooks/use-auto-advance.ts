import { useEffect, useEffectEvent, useState } from 'react';

import { useReducedMotion } from '@/platform/reduced-motion';

import { useKeyboardStay } from './use-keyboard-stay';

/**
 * Moves a carousel on by itself, except while a finger, the mouse or the keyboard holds it: it goes on a whole interval
 * after they let go. Gives what the carousel needs to know of them.
 */
export function useAutoAdvance(advance: () => void, interval: number, isActive: boolean) {
  const [isHeld, setIsHeld] = useState(false);
  const isCalm = useReducedMotion();
  const { isStaying, handlers } = useKeyboardStay();
  const isRunning = isActive && !isHeld && !isStaying && !isCalm;

  const step = useEffectEvent(advance);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => step(), interval);
    return () => clearInterval(timer);
  }, [isRunning, interval]);

  const hold = () => setIsHeld(true);
  const release = () => setIsHeld(false);
  // Browsers tell of touches, not of drags; on Android a drag takes the touch over.
  return {
    ...handlers,
    onTouchStart: hold,
    onTouchEnd: release,
    onTouchCancel: release,
    onScrollBeginDrag: hold,
    onScrollEndDrag: release,
    // The types know the phones' properties only.
    ...({ onMouseDown: hold, onMouseUp: release, onMouseLeave: release } as object),
  };
}
