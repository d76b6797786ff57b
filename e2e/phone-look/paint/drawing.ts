/** Draws what the SVG library gives its native elements: QR codes are made of it. */
import type { NativeElement } from '../elements';
import type { Box } from '../layout/lay-out';
import { colorOf, FILL, type Rules, tag } from './html';

/** A plain colour has type 0; others refer to gradients, which no code has. */
interface Brush {
  type: number;
  payload: number;
}

interface ShapeProps {
  fill?: Brush;
  stroke?: Brush;
  strokeWidth?: number;
  d?: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
}

const SHAPES: Record<string, string> = { RNSVGGroup: 'g', RNSVGPath: 'path', RNSVGRect: 'rect' };

function drawShape({ type, props, children }: NativeElement): string {
  const shape = SHAPES[type];
  if (!shape) return '';
  const { fill, stroke, strokeWidth, d, x, y, width, height } = props as ShapeProps;
  const colors = { fill: colorOf(fill?.payload), stroke: colorOf(stroke?.payload) };
  return tag(shape, {}, drawShapes(children), {
    ...colors,
    ...{ 'stroke-width': strokeWidth, d, x, y, width, height },
  });
}

const drawShapes = (children: NativeElement['children']): string =>
  children.map((child) => (child.tag === 'INSTANCE' ? drawShape(child) : '')).join('');

export function drawing({ element }: Box) {
  const { vbWidth, vbHeight } = element.props as { vbWidth: number; vbHeight: number };
  const rules: Rules = { ...FILL };
  return tag('svg', rules, drawShapes(element.children), { viewBox: `0 0 ${vbWidth} ${vbHeight}` });
}
