import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { View, ViewStyle } from 'react-native';

export function focusOn(view: View) {
  view.focus();
  // An element that moved and kept the focus isn't scrolled to.
  (view as unknown as HTMLElement).scrollIntoView({ block: 'nearest' });
}

/** Whether the focus was moved by keyboard; a click moves it too. */
export const isFocusVisible = () => document.activeElement?.matches(':focus-visible') ?? false;

/**
 * For the style of a list: keeps what gets the focus above a bar that covers the list's end, or above the screen's edge
 * where a header pushes the list down. Browsers scroll only as far as the list's own end.
 */
export const keepFocusAbove = (height: number) => ({ scrollPaddingBottom: height }) as ViewStyle;

/** Nothing has the focus, or an element that is inert. */
function isFocusLost() {
  const { activeElement } = document;
  return !activeElement || activeElement === document.body || activeElement.closest('[inert]') !== null;
}

/** Focusing a text field would open the on-screen keyboard. */
const opensKeyboard = (element: HTMLElement) =>
  element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches;

/** Restores the focus when a screen shows again after another one covered it. */
export function useKeptFocus(isShown: boolean): RefObject<View | null> {
  const screen = useRef<View>(null);
  const last = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const node = screen.current as unknown as HTMLElement | null;
    if (!node || !isShown) return;
    const holder = document.activeElement?.closest('main');
    // A screen that is being closed can still have the focus.
    const isFree = isFocusLost() || (holder && !holder.contains(node) && !node.contains(holder));
    if (isFree && last.current && !opensKeyboard(last.current)) last.current.focus({ preventScroll: true });

    const follow = ({ target }: FocusEvent) => {
      last.current = target as HTMLElement;
    };
    const forget = ({ relatedTarget }: FocusEvent) => {
      if (!relatedTarget && document.hasFocus()) last.current = undefined;
    };
    node.addEventListener('focusin', follow);
    node.addEventListener('focusout', forget);
    return () => {
      node.removeEventListener('focusin', follow);
      node.removeEventListener('focusout', forget);
    };
  }, [isShown]);
  return screen;
}

/** Moves the focus into a layer when it opens, and restores it when it closes. */
export function useFocusInside(isOpen: boolean): RefObject<View | null> {
  const layer = useRef<View>(null);
  useEffect(() => {
    const node = layer.current as unknown as HTMLElement | null;
    if (!node || !isOpen) return;
    const before = document.activeElement as HTMLElement | null;
    if (!node.contains(before)) node.focus({ preventScroll: true });
    return () => {
      if (!isFocusLost()) return;
      before?.focus({ preventScroll: true });
      // The element that had the focus no longer exists or is inert.
      if (isFocusLost()) node.focus({ preventScroll: true });
    };
  }, [isOpen]);
  return layer;
}
