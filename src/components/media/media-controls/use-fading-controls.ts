import { useEffect, useRef, useState } from 'react';

import { isFocusVisible } from '@/platform/focus';
import { useScreenReader } from '@/platform/screen-reader';

export const FADE_MS = 350;
const SHOWN_FOR_MS = 3000;

export interface FocusHold {
  onFocus: () => void;
  onBlur: () => void;
}

/**
 * Controls that appear on a tap and hide after a while, if `mayGo` allows it, or on another tap. They stay for
 * screen readers, and while they have the keyboard focus if their container has the handlers in `focusHold`.
 */
export function useFadingControls(isHeld: boolean, mayGo = () => true) {
  const [isShown, setIsShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const hasFocus = useRef(false);
  const screenReader = useScreenReader();
  const isInUse = () => screenReader.current || (hasFocus.current && isFocusVisible());
  const focusHold: FocusHold = {
    onFocus: () => {
      hasFocus.current = true;
    },
    onBlur: () => {
      hasFocus.current = false;
    },
  };

  /** Restarts the timer; call this after each use. */
  const keep = () => {
    clearTimeout(timer.current);
    const fade = () => (!isHeld && mayGo() && !isInUse() ? setIsShown(false) : keep());
    timer.current = setTimeout(fade, FADE_MS + SHOWN_FOR_MS);
  };
  const toggle = () => {
    clearTimeout(timer.current);
    const isToShow = isHeld || !isShown;
    setIsShown(isToShow);
    if (isToShow) keep();
  };
  const show = () => {
    setIsShown(true);
    keep();
  };
  /** For when other content comes into view. */
  const hide = () => {
    if (isHeld || isInUse()) return;
    clearTimeout(timer.current);
    setIsShown(false);
  };
  // Once nothing holds them any more, they stay for the usual time. Films that play by themselves end a hold at once:
  // that one shows nothing.
  useEffect(() => {
    if (isHeld) {
      // A timer from before the hold would hide them as soon as it ends.
      clearTimeout(timer.current);
      const held = setTimeout(() => setIsShown(true));
      return () => clearTimeout(held);
    }
    if (isShown) keep();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only the hold restarts the timer
  }, [isHeld]);
  return { isShown: isShown || isHeld, toggle, show, hide, keep, focusHold };
}
