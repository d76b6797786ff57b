/**
 * Builds SVG markup as plain strings: path data from points, elements from attribute records, and
 * gradient definitions. The outline functions return only the value of a `d` attribute, which
 * `path` wraps into an element.
 */
export type Point = readonly [x: number, y: number];

const short = (value: number) => Math.round(value * 10) / 10;

/**
 * The first point moves the pen and later ones draw lines: (0, 0) and (10, 5.26) give `M0 0L10
 * 5.3`. An empty list gives an empty string.
 */
export const polyline = (points: readonly Point[]) =>
  points.map(([x, y], index) => `${index ? 'L' : 'M'}${short(x)} ${short(y)}`).join('');

export const polygon = (points: readonly Point[]) => `${polyline(points)}Z`;

/** A closed curve that passes softly by the points. */
export function blob(points: readonly Point[]) {
  const middle = (a: Point, b: Point): Point => [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
  // The last curve ends at this same midpoint, so the outline closes without a corner. At least
  // one point is needed.
  const start = middle(points[points.length - 1], points[0]);
  // Each point only pulls its curve, which ends halfway to the next. A square from (0, 0) to (10,
  // 0), (10, 10) and (0, 10) starts `M0 5Q0 0 5 0`.
  const curves = points.map((point, index) => {
    const [x, y] = middle(point, points[(index + 1) % points.length]);
    return `Q${short(point[0])} ${short(point[1])} ${short(x)} ${short(y)}`;
  });
  return `M${short(start[0])} ${short(start[1])}${curves.join('')}Z`;
}

export function path(d: string, attributes: Record<string, string | number>) {
  return `<path d="${d}"${write(attributes)}/>`;
}

export function shape(
  name: 'rect' | 'circle' | 'ellipse' | 'line',
  attributes: Record<string, string | number>,
) {
  return `<${name}${write(attributes)}/>`;
}

function write(attributes: Record<string, string | number>) {
  return Object.entries(attributes)
    .map(
      ([name, value]) => ` ${name}="${typeof value === 'number' ? Math.round(value * 1000) / 1000 : value}"`,
    )
    .join('');
}

/**
 * Spreads the colors evenly: three get offsets 0, 0.5 and 1. It takes two or more, since one would
 * divide by zero.
 */
const stops = (colors: readonly string[]) =>
  colors
    .map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`)
    .join('');

/** From top to bottom, or in the direction of the given angle in degrees. */
export const linear = (id: string, colors: readonly string[], angle = 0) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1" gradientTransform="rotate(${angle} .5 .5)">${stops(colors)}</linearGradient>`;

/** A glow that fades out towards its edge. */
export const glow = (id: string, color: string, strength = 1) =>
  `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity="${strength}"/><stop offset=".45" stop-color="${color}" stop-opacity="${strength * 0.55}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;
