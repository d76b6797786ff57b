import type { NativeElement } from './elements';
import type { Box } from './layout/lay-out';

/** A box after all those around it, from the window inwards. */
export type Path = Box[];

/** A box and all that is in it. */
export const flatten = (box: Box): Box[] => [box, ...box.children.flatMap(flatten)];

const scrolled = new WeakMap<NativeElement, number>();

/** How far the app has scrolled a list. */
export const scrolledBy = ({ element }: Box) => scrolled.get(element) ?? 0;

export const scroll = ({ element }: Box, offset: number) => void scrolled.set(element, offset);

export const isList = ({ element }: Box) => element.type === 'RCTScrollView' && !element.props.horizontal;

/** From the top of the window. */
export const topOf = (path: Path) =>
  path.reduce((top, { y }, depth) => top + y - (depth ? scrolledBy(path[depth - 1]) : 0), 0);

/** The way to the last of these boxes, which lies above the others. */
export function findLastPath(boxes: Box[], matches: (box: Box) => boolean): Path | undefined {
  for (const box of boxes.toReversed()) {
    const inner = findLastPath(box.children, matches);
    if (inner) return [box, ...inner];
    if (matches(box)) return [box];
  }
}
