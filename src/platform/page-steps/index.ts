import type { ScrollView } from 'react-native';

import { isCovered } from '../focus/is-covered';

const KEYS: Partial<Record<string, number>> = { ArrowDown: 1, PageDown: 1, ArrowUp: -1, PageUp: -1 };
/** Milliseconds without a wheel event after which the next one counts as a new step. */
const WHEEL_REST = 180;

/**
 * Browsers only: the wheel and the keys move by whole pages. With scroll snapping alone, a few wheel notches snap
 * back and one long scroll skips several pages.
 */
export function followPageSteps(list: ScrollView, onStep: (step: 1 | -1) => void): () => void {
  const node = list.getScrollableNode() as HTMLElement;
  let rest: ReturnType<typeof setTimeout> | undefined;

  const turn = (event: WheelEvent) => {
    if (Math.abs(event.deltaY) <= Math.abs(event.deltaX) || event.ctrlKey) return;
    const isDown = event.deltaY > 0;
    // A scrollable text on the page scrolls first; once it is at its end, the wheel changes the page.
    const text = (event.target as HTMLElement).closest('[data-scrolls]');
    const hidden = text ? text.scrollHeight - text.clientHeight : 0;
    const isTextMoving = text && (isDown ? text.scrollTop < hidden - 1 : text.scrollTop > 0);
    if (!isTextMoving) {
      event.preventDefault();
      if (!rest) onStep(isDown ? 1 : -1);
    }
    clearTimeout(rest);
    rest = setTimeout(() => {
      rest = undefined;
    }, WHEEL_REST);
  };
  const press = (event: KeyboardEvent) => {
    const step = KEYS[event.key];
    const isTyping = event.target instanceof HTMLInputElement;
    if (!step || isTyping || isCovered(node)) return;
    event.preventDefault();
    onStep(step as 1 | -1);
  };

  node.addEventListener('wheel', turn, { passive: false });
  window.addEventListener('keydown', press);
  return () => {
    clearTimeout(rest);
    node.removeEventListener('wheel', turn);
    window.removeEventListener('keydown', press);
  };
}
