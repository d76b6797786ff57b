import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

export const focusOn = (view: View) => view.focus();

/** Whether people move it with the keyboard; a press leaves it behind as well. */
export const isFocusVisible = () => document.activeElement?.matches(':focus-visible') ?? false;

/** Nowhere, or where nobody can reach it any more. */
function isFocusLost() {
  const { activeElement } = document;
  return !activeElement || activeElement === document.body || activeElement.closest('[inert]') !== null;
}

/** A phone's keyboard would come up with it. */
const opensKeyboard = (element: HTMLElement) =>
  element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches;

/** Gives the focus back to what had it when another screen came over this one. */
export function useKeptFocus(isShown: boolean): RefObject<View | null> {
  const screen = useRef<View>(null);
  const last = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const node = screen.current as unknown as HTMLElement | null;
    if (!node || !isShown) return;
    const holder = document.activeElement?.closest('main');
    // A screen that is on its way out still holds the focus.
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

/** Takes the focus into a layer that opens over everything, and gives it back when that closes. */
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
      // What it was is gone.
      if (isFocusLost()) node.focus({ preventScroll: true });
    };
  }, [isOpen]);
  return layer;
}
