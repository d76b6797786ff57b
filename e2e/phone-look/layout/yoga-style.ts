/** Gives a style to a node of Yoga, the phones' layout engine. */
import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

import type { Style } from '../elements';

type Length = number | `${number}%`;
/**
 * `never` lets setters that take different values share one record; setStyle casts the value when
 * it calls them.
 */
type Setter = (node: Node, value: never) => void;

/** "space-between" is `SpaceBetween` in Yoga. */
function choose<Choices extends object>(choices: Choices, word: string) {
  // The match includes the hyphen, and `at(-1)` keeps only the letter after it: "row-reverse"
  // gives "RowReverse".
  const name = word.replace(/(^|-)\w/g, (start) => start.at(-1)!.toUpperCase());
  return choices[name as keyof Choices];
}

/**
 * The keys are the middle parts of style names, and the empty one stands for names without a side,
 * such as `margin`.
 */
const EDGES: Record<string, Edge> = {
  ...{ '': Edge.All, Horizontal: Edge.Horizontal, Vertical: Edge.Vertical, Start: Edge.Start, End: Edge.End },
  ...{ Top: Edge.Top, Right: Edge.Right, Bottom: Edge.Bottom, Left: Edge.Left },
};

/**
 * Makes four setters for each edge: Top gives `top`, `marginTop`, `paddingTop` and
 * `borderTopWidth`, and the empty side gives `inset`, `margin`, `padding` and `borderWidth`.
 */
const EDGE_SETTERS = Object.entries(EDGES).flatMap(([side, edge]): [string, Setter][] => [
  [side ? side.toLowerCase() : 'inset', (node, value: Length) => node.setPosition(edge, value)],
  [`margin${side}`, (node, value: Length | 'auto') => node.setMargin(edge, value)],
  [`padding${side}`, (node, value: Length) => node.setPadding(edge, value)],
  [`border${side}Width`, (node, value: number) => node.setBorder(edge, value)],
]);

const SETTERS: Record<string, Setter> = {
  ...Object.fromEntries(EDGE_SETTERS),
  alignContent: (node, word: string) => node.setAlignContent(choose(Align, word)),
  alignItems: (node, word: string) => node.setAlignItems(choose(Align, word)),
  alignSelf: (node, word: string) => node.setAlignSelf(choose(Align, word)),
  aspectRatio(node, ratio: number | string) {
    // Takes numbers and fractions alike: "16/9" is split into 16 and 9, while 1.5 has no second
    // part and is divided by 1.
    const [width, height = 1] = String(ratio).split('/').map(Number);
    node.setAspectRatio(width / height);
  },
  columnGap: (node, value: Length) => node.setGap(Gutter.Column, value),
  display: (node, word: string) => node.setDisplay(choose(Display, word)),
  flex: (node, value: number) => node.setFlex(value),
  flexBasis: (node, value: Length | 'auto') => node.setFlexBasis(value),
  flexDirection: (node, word: string) => node.setFlexDirection(choose(FlexDirection, word)),
  flexGrow: (node, value: number) => node.setFlexGrow(value),
  flexShrink: (node, value: number) => node.setFlexShrink(value),
  // "nowrap" has no hyphen, so `choose` would look for `Nowrap`, but Yoga's name is `NoWrap`.
  flexWrap: (node, word: string) => node.setFlexWrap(word === 'nowrap' ? Wrap.NoWrap : choose(Wrap, word)),
  gap: (node, value: Length) => node.setGap(Gutter.All, value),
  height: (node, value: Length | 'auto') => node.setHeight(value),
  justifyContent: (node, word: string) => node.setJustifyContent(choose(Justify, word)),
  maxHeight: (node, value: Length) => node.setMaxHeight(value),
  maxWidth: (node, value: Length) => node.setMaxWidth(value),
  minHeight: (node, value: Length) => node.setMinHeight(value),
  minWidth: (node, value: Length) => node.setMinWidth(value),
  overflow: (node, word: string) => node.setOverflow(choose(Overflow, word)),
  position: (node, word: string) => node.setPositionType(choose(PositionType, word)),
  rowGap: (node, value: Length) => node.setGap(Gutter.Row, value),
  width: (node, value: Length | 'auto') => node.setWidth(value),
};

/**
 * Names without a setter, such as colours and fonts, are skipped, as they don't go to Yoga as
 * styles. The order of the edges doesn't matter: Yoga stores each one separately and prefers the
 * more specific, so `paddingTop` beats `padding` wherever it stands.
 */
export function setStyle(node: Node, style: Style) {
  for (const [name, value] of Object.entries(style)) {
    // Null counts as not set, like undefined, and leaves Yoga's default in place.
    if (value !== undefined && value !== null) SETTERS[name]?.(node, value as never);
  }
}
