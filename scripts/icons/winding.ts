import type { CanvasKit, Path } from 'canvaskit-wasm';

type Point = [x: number, y: number];
/** A contour's points, each with the control points of the curve that leads to it. */
type Contour = { point: Point; controls: Point[] }[];

function parseContour(data: string): Contour {
  return [...data.matchAll(/[MLQC]([^MLQCZ]*)/g)].map(([, text]) => {
    const numbers = text
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    const points = Array.from({ length: numbers.length / 2 }, (_, i): Point => [
      numbers[2 * i],
      numbers[2 * i + 1],
    ]);
    return { point: points.at(-1)!, controls: points.slice(0, -1) };
  });
}

function writeContour([start, ...steps]: Contour): string {
  const write = ({ point, controls }: Contour[number]) =>
    'LQC'[controls.length] + [...controls, point].flat().join(' ');
  return `M${start.point.join(' ')}${steps.map(write).join('')}Z`;
}

function reverse(contour: Contour): Contour {
  return contour
    .map(({ point }, index) => ({ point, controls: contour[index + 1]?.controls.toReversed() ?? [] }))
    .reverse();
}

function isClockwise(contour: Contour): boolean {
  const corners = contour.flatMap(({ point, controls }) => [...controls, point]);
  const area = corners.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = corners[(index + 1) % corners.length];
    return sum + x * nextY - nextX * y;
  }, 0);
  return area > 0;
}

/**
 * Path operations rely on the even-odd rule for holes, which fonts don't support: there, the direction of a
 * contour decides whether it is filled or a hole.
 */
export function toFontOutline({ Path: Paths }: CanvasKit, path: Path): string {
  const contours = path
    .toSVGString()
    .split(/(?=M)/)
    .map((data) => ({ contour: parseContour(data), shape: Paths.MakeFromSVGString(data)! }));

  return contours
    .map(({ contour, shape }) => {
      const [{ point: from }, { point: to }] = contour;
      const [x, y] = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
      const depth = contours.filter((other) => other.shape !== shape && other.shape.contains(x, y)).length;
      const isFull = depth % 2 === 0;
      return writeContour(isClockwise(contour) === isFull ? contour : reverse(contour));
    })
    .join('');
}
