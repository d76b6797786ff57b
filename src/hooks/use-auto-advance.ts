import { useEffect, useEffectEvent, useState } from 'react';

import { useReducedMotion } from '@/platform/reduced-motion';

import { useKeyboardStay } from './use-keyboard-stay';

/**
 * Advances a carousel by itself, except while a finger, the mouse or the keyboard focus is on it; a full interval
 * passes after that. Returns the handlers that the carousel needs for this.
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
  // Browsers send touch events but no drag events; on Android a drag cancels the touch.
  return {
    ...handlers,
    onTouchStart: hold,
    onTouchEnd: release,
    onTouchCancel: release,
    onScrollBeginDrag: hold,
    onScrollEndDrag: release,
    // React Native's types lack these browser props.
    ...({ onMouseDown: hold, onMouseUp: release, onMouseLeave: release } as object),
  };
}
