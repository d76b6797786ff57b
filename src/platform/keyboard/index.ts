/** How much of the window's lower end the on-screen keyboard covers. */
import { useEffect, useState, useSyncExternalStore } from 'react';

/** `onDismiss` tells that a person put the keyboard away; browsers don't say so. */
export function useKeyboardHeight(_onDismiss?: () => void): number {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const viewport = window.visualViewport;
    if (!viewport) return;
    const measure = () => {
      // A page that is zoomed in shows less of itself as well, without any keyboard.
      const isZoomed = viewport.scale > 1.01;
      setHeight(isZoomed ? 0 : Math.max(0, Math.round(window.innerHeight - viewport.height)));
    };
    measure();
    viewport.addEventListener('resize', measure);
    return () => viewport.removeEventListener('resize', measure);
  }, []);

  return height;
}

function followFocus(listener: () => void) {
  document.addEventListener('focusin', listener);
  document.addEventListener('focusout', listener);
  return () => {
    document.removeEventListener('focusin', listener);
    document.removeEventListener('focusout', listener);
  };
}

/** Whether somebody is in a text field: a window that comes up now would take their next keys. */
export const useIsTyping = () =>
  useSyncExternalStore(followFocus, () => Boolean(document.activeElement?.matches('input, textarea')));

/** Every scroll counts as a drag in browsers: a field would lose the focus while it is brought into view. */
export const KEYBOARD_DISMISS_MODE = 'none';
