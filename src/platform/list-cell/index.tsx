import { type RefObject, useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';

/** Milliseconds without a reused cell after which lists count as resting. */
const REST = 200;

const indexes = new WeakMap<Element, number>();
const unsorted = new Set<Element>();
let rest: ReturnType<typeof setTimeout> | undefined;

/** `moveBefore`, where browsers have it, restarts no animation and keeps what was scrolled inside. */
function move(cell: Element, next: Element | null) {
  const list = cell.parentElement as HTMLElement & { moveBefore?: HTMLElement['insertBefore'] };
  if (list.moveBefore) list.moveBefore(cell, next);
  else list.insertBefore(cell, next);
}

function sort(list: Element) {
  const cells = Array.from(list.children).sort((a, b) => indexes.get(a)! - indexes.get(b)!);
  // An element that moves can lose the focus, so the others move around it.
  const fixed = Math.max(
    cells.findIndex((cell) => cell.contains(document.activeElement)),
    0,
  );
  for (let at = fixed - 1; at >= 0; at--) {
    if (cells[at].nextElementSibling !== cells[at + 1]) move(cells[at], cells[at + 1]);
  }
  for (let at = fixed + 1; at < cells.length; at++) {
    if (cells[at].previousElementSibling !== cells[at - 1]) move(cells[at], cells[at - 1].nextElementSibling);
  }
}

function sortAll() {
  unsorted.forEach(sort);
  unsorted.clear();
}

function sortAtRest() {
  clearTimeout(rest);
  rest = setTimeout(() => {
    // A click on an element that moves between press and release is lost.
    if (document.body.matches(':active')) sortAtRest();
    else sortAll();
  }, REST);
}

const sortBeforeTab = ({ key }: KeyboardEvent) => {
  if (key === 'Tab') sortAll();
};

interface ListCellProps extends ViewProps {
  ref: RefObject<View | null>;
  index: number;
}

/**
 * Browsers only, for FlashList's `CellRendererComponent`: the list reuses its cells wherever they are in the DOM, but
 * the tab key and screen readers go through them in the DOM's order. React doesn't mind when the children of an
 * element change places among themselves.
 */
export function ListCell({ index, ...props }: ListCellProps) {
  const { ref } = props;
  useLayoutEffect(() => {
    const cell = ref.current as unknown as HTMLElement;
    indexes.set(cell, index);
    unsorted.add(cell.parentElement!);
    sortAtRest();
    document.addEventListener('keydown', sortBeforeTab, true);
  }, [ref, index]);
  return <View {...props} />;
}
