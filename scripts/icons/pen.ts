import { readFileSync } from 'node:fs';

import type { CanvasKit, Path, PathOp } from 'canvaskit-wasm';
import type { SimpleIcon } from 'simple-icons';

/** Every icon is drawn on a square of this many units, with lines of one width. */
export const GRID = 24;
const LINE_WIDTH = 1.75;
/** The gap around a drawing in front of another one. */
const GAP = 1;

/** The lines of a lucide icon, as path data. */
function readShapes(name: string): string[] {
  const drawing = readFileSync(require.resolve(`lucide-static/icons/${name}.svg`), 'utf8');
  return [...drawing.matchAll(/<(\w+) ([^<]*)\/>/g)].map(([, tag, attributes]) =>
    toPathData(
      tag,
      Object.fromEntries(
        [...attributes.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]),
      ),
    ),
  );
}

function toPathData(tag: string, a: Record<string, string>): string {
  const n = (name: string) => Number(a[name] ?? 0);
  const ellipse = (cx: number, cy: number, rx: number, ry: number) =>
    `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;
  switch (tag) {
    case 'path':
      return a.d;
    case 'line':
      return `M${a.x1} ${a.y1}L${a.x2} ${a.y2}`;
    case 'polyline':
      return `M${a.points}`;
    case 'circle':
      return ellipse(n('cx'), n('cy'), n('r'), n('r'));
    case 'ellipse':
      return ellipse(n('cx'), n('cy'), n('rx'), n('ry'));
    case 'rect': {
      const r = Number(a.rx ?? a.ry ?? 0);
      const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
      const [w, h] = [n('width') - 2 * r, n('height') - 2 * r];
      return `M${n('x') + r} ${a.y}h${w}${corner(r, r)}v${h}${corner(-r, r)}h${-w}${corner(-r, -r)}v${-h}${corner(r, -r)}z`;
    }
    default:
      throw new Error(`No drawing of a ${tag}`);
  }
}

export type Pen = ReturnType<typeof createPen>;

/** Draws outlines, as fonts support only filled areas, no strokes. */
export function createPen({ Path, PathBuilder, PathOp: Op, StrokeCap, StrokeJoin }: CanvasKit) {
  const parse = (data: string): Path => {
    const path = Path.MakeFromSVGString(data);
    if (!path) throw new Error(`Unreadable path: ${data}`);
    return path;
  };
  const combine = (one: Path, two: Path, operation: PathOp): Path => {
    const path = Path.MakeFromOp(one, two, operation);
    if (!path) throw new Error('These outlines cannot be combined');
    return path;
  };
  const stroke = (path: Path, width: number): Path => {
    const outline = path.makeStroked({ width, cap: StrokeCap.Round, join: StrokeJoin.Round });
    if (!outline) throw new Error('This path cannot be drawn');
    return outline;
  };

  const join = (...paths: Path[]) => paths.reduce((all, path) => combine(all, path, Op.Union), parse('M0 0'));
  const cut = (path: Path, hole: Path) => combine(path, hole, Op.Difference);

  const line = (data: string, width = LINE_WIDTH) => stroke(parse(data), width);
  const area = (data: string) => join(parse(data), line(data));
  const icon = (name: string) => join(...readShapes(name).map((data) => line(data)));
  const move = (path: Path, scale: number, x: number, y: number): Path =>
    new PathBuilder().addPath(path, scale, 0, x, 0, scale, y, 0, 0, 1)!.detachAndDelete();

  /** Puts a drawing in front of another, with a gap around it. */
  const over = (back: Path, front: Path) => join(cut(back, join(front, stroke(front, 2 * GAP))), front);

  return {
    join,
    cut,
    line,
    area,
    move,
    over,
    icon,
    /** The icon, filled. */
    solid: (name: string) => join(...readShapes(name).map(area)),
    /** The first shape filled, the others cut out of it. */
    inverse: (name: string) => {
      const [ground, ...marks] = readShapes(name);
      return cut(area(ground), join(...marks.map((data) => line(data))));
    },
    off: (name: string) => over(icon(name), line('M3 3L21 21')),
    brand: ({ path }: SimpleIcon) => move(join(parse(path)), 0.88, 1.44, 1.44),
    /** A brand's mark on the screen of a television. */
    television: ({ path }: SimpleIcon, size = 8) =>
      join(icon('monitor'), move(join(parse(path)), size / GRID, 12 - size / 2, 10 - size / 2)),
  };
}
