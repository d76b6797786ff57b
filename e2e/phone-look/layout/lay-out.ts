/** Lays out the app's elements with Yoga, as React Native does. */
import { StyleSheet } from 'react-native';
import { Direction, Edge, Errata, loadYoga, MeasureMode, type Node } from 'yoga-layout/load';

import type { NativeElement, Style } from '../elements';
import { PIXELS_PER_POINT, type Phone } from '../phone';
import { nativeStyleOf } from './native-styles';
import { runsOf, runsOfField } from './runs';
import { heightOf, type Run, type Typesetter } from './typesetter';
import { setStyle } from './yoga-style';

/**
 * Lengths in points, as Yoga computed them for the border or the padding of one element.
 */
export interface Sides {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** An element with its place inside the one around it. */
export interface Box {
  element: NativeElement;
  style: Style;
  x: number;
  y: number;
  width: number;
  height: number;
  border: Sides;
  padding: Sides;
  /** Of texts and fields. */
  runs?: Run[];
  children: Box[];
}

/** These lie above the screen, in a window of their own. */
const isWindow = ({ type }: NativeElement) => /^Modal$|FullWindowOverlay/.test(type);
/**
 * Serves as a sort key in layOut, where boxes that match come last.
 */
const isOverlay = ({ element }: Box) => /Overlay/.test(element.type);

/**
 * The other children are bare strings, which only runsOf reads.
 */
const isElement = (child: NativeElement['children'][number]) => child.tag === 'INSTANCE';
/**
 * An activityState that is missing or not 0 counts as shown, as the comparison is strict.
 */
const isShown = ({ isHidden, type, props }: NativeElement) =>
  !isHidden && type !== 'RCTRefreshControl' && !(type === 'RNSScreen' && props.activityState === 0);

/**
 * A pager keeps only the page at initialPage, or its first. Hidden children are dropped before the
 * counting, so the index is one among the shown pages.
 */
function childrenOf({ type, props, children }: NativeElement) {
  const elements = children.filter(isElement).filter(isShown);
  const shown = props.initialPage ?? 0;
  return type === 'RNCViewPager' ? elements.slice(shown, shown + 1) : elements;
}

/**
 * Rounds up to a whole pixel, so that a box is not a fraction narrower than its text. With 2
 * pixels per point, 10.2 would become 21 / 2 = 10.5.
 */
const ceil = (points: number) => Math.ceil(points * PIXELS_PER_POINT) / PIXELS_PER_POINT;

/**
 * Without a limit (Undefined), `offered` holds no usable number, so the needed size is returned as
 * it is.
 */
function clamp(needed: number, offered: number, mode: MeasureMode) {
  if (mode === MeasureMode.Exactly) return offered;
  return mode === MeasureMode.AtMost ? Math.min(needed, offered) : needed;
}

/**
 * Yoga is loaded once, and the function returned can be called again and again. Calls share the
 * config and the `nodes` map, which is empty between windows.
 */
export async function createLayout(typesetter: Typesetter, phone: Phone) {
  const Yoga = await loadYoga();
  const config = Yoga.Config.create();
  config.setErrata(Errata.All);
  // Yoga rounds its frames to the same pixel grid as `ceil` does with the sizes of texts.
  config.setPointScaleFactor(PIXELS_PER_POINT);
  // Links each box to its Yoga node while a window is laid out, so that finished boxes hold no
  // reference to Yoga's memory.
  const nodes = new Map<Box, Node>();

  /** A text never takes more room than it is offered, even if its lines need more. */
  function measureText(node: Node, runs: Run[], maxLines: number | undefined, wraps: boolean) {
    // Yoga calls this during calculateLayout, perhaps several times with other offers. A node with
    // a measure function may not have children, which is why `build` returns early for texts and
    // fields.
    node.setMeasureFunc((width, widthMode, height, heightMode) => {
      const room = wraps && widthMode !== MeasureMode.Undefined ? width : Infinity;
      const lines = typesetter.breakLines(runs, room, maxLines);
      // One that wraps is as wide as it may be, not as its longest line.
      const longest =
        lines.length > 1 && room !== Infinity ? room : Math.max(0, ...lines.map((line) => line.width));
      return {
        width: clamp(ceil(longest), width, widthMode),
        height: clamp(ceil(heightOf(lines)), height, heightMode),
      };
    });
  }

  // Builds a box and its node together, children first. Sizes stay 0 until readFrames fills them
  // in, and windows met on the way are put into `windows` instead of the tree.
  function build(element: NativeElement, style: Style, windows: NativeElement[]): Box {
    const node = Yoga.Node.createWithConfig(config);
    setStyle(node, style);
    // One object can serve for both border and padding, as readFrames replaces them and changes
    // nothing inside.
    const none = { top: 0, right: 0, bottom: 0, left: 0 };
    const box: Box = {
      ...{ element, style, x: 0, y: 0, width: 0, height: 0, border: none, padding: none },
      children: [],
    };
    nodes.set(box, node);
    if (element.type === 'Text') {
      box.runs = runsOf(element);
      measureText(node, box.runs, element.props.numberOfLines, true);
      return box;
    }
    if (element.type === 'TextInput') {
      box.runs = runsOfField(element);
      measureText(node, box.runs, undefined, Boolean(element.props.multiline));
      return box;
    }
    for (const child of childrenOf(element)) {
      // A window takes no room in its parent: it gets a layout of its own, as large as the phone.
      if (isWindow(child)) {
        windows.push(child);
        continue;
      }
      const inner = build(child, styleInside(element, child), windows);
      // As windows are skipped in both lists, the count of boxes so far is also the right index
      // among the Yoga children.
      node.insertChild(nodes.get(inner)!, box.children.length);
      box.children.push(inner);
    }
    return box;
  }

  /** The single child of a list holds its content. */
  function styleInside({ type, props }: NativeElement, child: NativeElement): Style {
    const style = nativeStyleOf(child, phone);
    if (type !== 'RCTScrollView') return style;
    const direction: Style = props.horizontal ? { flexDirection: 'row' } : {};
    // Later spreads win: contentContainerStyle goes over the child's own style, and that over the
    // direction.
    return { ...direction, ...style, ...StyleSheet.flatten(props.contentContainerStyle) };
  }

  function readFrames(box: Box) {
    const node = nodes.get(box)!;
    const { left, top, width, height } = node.getComputedLayout();
    // The getters are handed over without their node, so `call` has to give it back to them as
    // `this`.
    const sides = (measure: (edge: Edge) => number): Sides => ({
      top: measure.call(node, Edge.Top),
      right: measure.call(node, Edge.Right),
      bottom: measure.call(node, Edge.Bottom),
      left: measure.call(node, Edge.Left),
    });
    // The place is relative to the parent, not to the screen.
    Object.assign(box, { x: left, y: top, width, height });
    box.border = sides(node.getComputedBorder);
    box.padding = sides(node.getComputedPadding);
    box.children.forEach(readFrames);
  }

  // The order matters: frames are copied into the boxes before the nodes are freed, as a freed
  // node can't be read.
  function layOutWindow(window: NativeElement, windows: NativeElement[]) {
    const { width, height } = phone;
    const box = build(window, { width, height }, windows);
    const node = nodes.get(box)!;
    node.calculateLayout(width, height, Direction.LTR);
    readFrames(box);
    // Yoga's nodes live in WebAssembly memory, which the garbage collector doesn't clear.
    node.freeRecursive();
    nodes.clear();
    return box;
  }

  /** The screen and the windows above it, from the lowest to the highest. */
  return function layOut(elements: NativeElement[]): Box[] {
    // A made-up root holds the app's elements, so that the screen is laid out like any other
    // window.
    const windows: NativeElement[] = [
      { tag: 'INSTANCE', type: 'Window', props: {}, children: elements, isHidden: false },
    ];
    const boxes: Box[] = [];
    // Windows are added while the one below them is laid out.
    for (const window of windows) boxes.push(layOutWindow(window, windows));
    // The sort is stable, so windows of the same kind stay in the order they were found: screen,
    // overlay, modal becomes screen, modal, overlay.
    return boxes.sort((one, other) => Number(isOverlay(one)) - Number(isOverlay(other)));
  };
}
