import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Moves a carousel on by itself, except while a finger holds it: it goes on a whole interval after the finger let
 * go. Gives what the carousel needs to know of fingers.
 */
export function useAutoAdvance(advance: () => void, interval: number, isActive: boolean) {
  const [isHeld, setIsHeld] = useState(false);
  const isRunning = isActive && !isHeld;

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
    onTouchStart: hold,
    onTouchEnd: release,
    onTouchCancel: release,
    onScrollBeginDrag: hold,
    onScrollEndDrag: release,
  };
}
