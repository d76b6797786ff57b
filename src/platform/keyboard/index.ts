/** The height of the on-screen keyboard, from the lower edge of the window. */
import { useEffect, useState, useSyncExternalStore } from 'react';

/** `onDismiss` is called when the user closes the keyboard; browsers have no event for it. */
export function useKeyboardHeight(_onDismiss?: () => void): number {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const viewport = window.visualViewport;
    if (!viewport) return;
    const measure = () => {
      // Zooming in makes the viewport smaller, too.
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

/** Whether a text field has the focus: a window that opens now would receive the next keys. */
export const useIsTyping = () =>
  useSyncExternalStore(followFocus, () =>
    Boolean(document.activeElement?.matches('input:not([type=range]), textarea')),
  );

/** React Native Web takes every scroll for a drag: a field would lose the focus while it is scrolled into view. */
export const KEYBOARD_DISMISS_MODE = 'none';

/** Browsers scroll to the focused field by themselves. */
export function showFocusedField(_heightBelow?: number) {}
