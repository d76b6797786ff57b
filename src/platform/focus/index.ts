import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { UIManager, type View, type ViewStyle } from 'react-native';

import { isCovered } from './is-covered';

// When a window closes, React Native Web gives the focus back with this, and browsers would scroll the page to it.
Object.assign(UIManager, {
  focus: (element: HTMLElement) => {
    // Nothing had the focus.
    if (element === document.body) return;
    // A page that kept the attribute would take the focus with each click beside a control.
    if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) takeFocus(element);
    else element.focus({ preventScroll: true });
  },
});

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

const SCROLL_KEYS = ['PageDown', 'PageUp', 'ArrowDown', 'ArrowUp', 'Home', 'End', ' '];

/** The list in the middle of a page. */
function findList(page: HTMLElement) {
  const { left, top, width, height } = page.getBoundingClientRect();
  return document
    .elementsFromPoint(left + width / 2, top + height / 2)
    .find(
      (element): element is HTMLElement =>
        page.contains(element) &&
        element.scrollHeight > element.clientHeight &&
        ['auto', 'scroll'].includes(getComputedStyle(element).overflowY),
    );
}

/**
 * Focuses what only code can focus, until the next press of the mouse: that would focus it, too, and the tab key would go
 * on from its start, not from the click.
 */
function takeFocus(element: HTMLElement) {
  element.tabIndex = -1;
  element.focus({ preventScroll: true });
  document.addEventListener('mousedown', () => element.removeAttribute('tabindex'), {
    capture: true,
    once: true,
  });
}

/** Whether anything has been pressed yet. Before that, the tab key begins with the tabs. */
let isInUse = false;
document.addEventListener(
  'click',
  () => {
    isInUse = true;
  },
  { capture: true, once: true },
);

/** Gives the focus to the screen in front, or to the layer that is open above it. */
let focusScreen = () => {};

/** `covered` had the focus last on the screen below the layer. */
let focusLayer: ((covered?: HTMLElement) => void) | undefined;

/** For the content of a window: what had the focus before it can be gone, or below another screen. */
export function FocusRestorer() {
  useEffect(
    () => () => {
      if (isFocusLost()) focusScreen();
    },
    [],
  );
  return null;
}

/**
 * A new screen takes the focus from the one that it covers. When the screen shows again after another one covered it, it
 * gets back the focus that it had.
 */
export function useKeptFocus(isShown: boolean): RefObject<View | null> {
  const screen = useRef<View>(null);
  const last = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const node = screen.current as unknown as HTMLElement | null;
    if (!node || !isShown) return;
    const claim = () => {
      const holder = document.activeElement?.closest('main');
      // A screen that is being closed can still have the focus.
      const isFree = isFocusLost() || (holder && !holder.contains(node) && !node.contains(holder));
      if (!isFree) return;
      if (last.current && !opensKeyboard(last.current)) last.current.focus({ preventScroll: true });
      // What had the focus can be gone, or disabled.
      if (isInUse && !node.contains(document.activeElement)) takeFocus(node);
    };
    claim();
    // Not the navigators around it.
    if (node.matches('main')) {
      focusScreen = () => {
        focusLayer?.(last.current);
        // The layer can lie below this screen: it is inert then, and takes no focus.
        claim();
      };
    }

    const follow = ({ target }: FocusEvent) => {
      last.current = target as HTMLElement;
      // Browsers don't scroll sideways to what they already show in part, such as the last tab.
      if (last.current.matches('[role=tab]:focus-visible')) {
        last.current.scrollIntoView({ block: 'nearest', inline: 'nearest' });
      }
    };
    const forget = ({ target, relatedTarget }: FocusEvent) => {
      // The focus also ends on what is covered or disabled.
      const isLeft = !(target as HTMLElement).matches('[inert] *, :disabled');
      if (isLeft && !relatedTarget && document.hasFocus()) last.current = undefined;
    };
    // With the focus on no control, browsers go by the last click, which may have been on a page below.
    const press = ({ key }: KeyboardEvent) => {
      if ((document.activeElement !== node && !isFocusLost()) || isCovered(node)) return;
      const list = SCROLL_KEYS.includes(key) && findList(node);
      if (list) takeFocus(list);
      else if (key === 'Tab') last.current?.focus({ preventScroll: true });
    };
    document.addEventListener('keydown', press);
    node.addEventListener('focusin', follow);
    node.addEventListener('focusout', forget);
    return () => {
      document.removeEventListener('keydown', press);
      node.removeEventListener('focusin', follow);
      node.removeEventListener('focusout', forget);
    };
  }, [isShown]);
  return screen;
}

/** The `id` of a button that opens the layer around it and is gone while that is open. */
export const LAYER_OPENER = 'layer-opener';

/** Moves the focus into a layer when it opens, and restores it when it closes. */
export function useFocusInside(isOpen: boolean): RefObject<View | null> {
  const layer = useRef<View>(null);
  // A ref, because the minifier would take a constant for `focusScreen` itself, which changes.
  const focusBelow = useRef(focusScreen);
  useEffect(() => {
    const node = layer.current as unknown as HTMLElement | null;
    if (!node || !isOpen) return;
    focusBelow.current = focusScreen;
    let before = document.activeElement as HTMLElement | null;
    if (!node.contains(before)) node.focus({ preventScroll: true });
    // After a click, the page gets the focus instead, to be scrolled by keyboard.
    const isOpenerGone = before === document.body && isFocusVisible();
    focusLayer = (covered) => {
      // It was in the menu that the layer was opened from: a menu keeps the focus until it has faded out.
      if (covered && !before?.isConnected) before = covered;
      node.focus({ preventScroll: true });
    };
    return () => {
      focusLayer = undefined;
      if (!isFocusLost() && !node.contains(document.activeElement)) return;
      if (isOpenerGone) before = node.querySelector(`#${LAYER_OPENER}`);
      (document.activeElement as HTMLElement | null)?.blur();
      // A page that the player's menu has opened gets it instead.
      if (focusScreen === focusBelow.current) before?.focus({ preventScroll: true });
      if (isFocusLost()) focusScreen();
    };
  }, [isOpen]);
  return layer;
}
