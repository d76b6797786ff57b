/*
 * Draws a room with a phone, a television or a framed picture in it, each showing a work in one of
 * the styles. The function scene makes the wall, the floor and the words, and leaves the thing
 * itself to the callback it is given. The results take a canvas and return markup just as styles
 * do, so draw.ts can treat both alike. Ids here begin with "scene-" because ids hold for the whole
 * SVG and the styles bring their own, such as "shadow" and "ground".
 */
import { drawLine } from './caption';
import { mix } from './palettes';
import { STYLES, type Canvas, type StyleName } from './styles';
import { linear, shape } from './svg';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A work of art inside the picture. */
function art(canvas: Canvas, style: StyleName, { x, y, width, height }: Box) {
  // The style is told the size of the box and composes for it, instead of being shrunk. The nested
  // svg gives it an origin of its own and cuts off what it draws past its edges.
  const work = STYLES[style]({ ...canvas, width, height });
  return `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${work}</svg>`;
}

/**
 * Moves the corner out by the amount and adds it twice to the size, so the middle stays where it
 * is: a box 100 wide grown by 10 is 120 wide.
 */
const grown = ({ x, y, width, height }: Box, by: number): Box => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});

const frame = (box: Box, by: number, fill: string, rx = 0) => shape('rect', { ...grown(box, by), rx, fill });

/** Under a thing that stands or hangs in front of the wall. */
const shadow = (box: Box, by: number) =>
  `<g filter="url(#scene-soft)" transform="translate(0 ${by})">${frame(box, by, '#00000066', by)}</g>`;

/** Things are drawn as high as the picture; they stand smaller in it, as the landing screen writes below them. */
const SCALE = 0.74;
/**
 * Shares of the height: where the scaled thing's area begins, and where the floor lies inside that
 * area.
 */
const TOP = 0.085;
const FLOOR = 0.78;

/** A room with a thing in its middle, which also a phone's narrow cut of the picture shows whole. */
const scene =
  (words: string, draw: (canvas: Canvas, middle: number) => string) =>
  (canvas: Canvas): string => {
    const { width, height, colors } = canvas;
    const wall = mix(colors[1], '#141418', 0.4);
    // The floor has to follow the scaling of the thing or that would float. At a height of 1000 it
    // begins at 85 + 780 * 0.74, about 662.
    const floor = height * (TOP + FLOOR * SCALE);
    // The shift to the right is half of what the scaling frees, so the middle stays the middle: at
    // a width of 1600 it is 208, and 208 + 800 * 0.74 is 800 again.
    const place = `translate(${(width * (1 - SCALE)) / 2} ${height * TOP}) scale(${SCALE})`;
    return [
      '<filter id="scene-soft" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="22"/></filter>',
      linear('scene-wall', [mix(wall, '#ffffff', 0.2), wall]),
      linear('scene-floor', [mix(wall, '#000000', 0.35), mix(wall, '#000000', 0.7)]),
      shape('rect', { width, height, fill: 'url(#scene-wall)' }),
      shape('rect', { y: floor, width, height: height - floor, fill: 'url(#scene-floor)' }),
      `<g transform="${place}">${draw(canvas, width / 2)}</g>`,
      drawLine(words, { x: width / 2, y: height * 0.155, size: height * 0.036 }),
    ].join('');
  };

/** What the app does, for people who have never seen it. */
export const SCENES = {
  phone: scene('Find art on your phone', (canvas, middle) => {
    // The sizes are fixed numbers that suit the tour's 1600 by 1000. There the phone reaches from
    // 170 to 770, and its frame of 12 ends at 782, next to the floor line at 780.
    const screen = { x: middle - 145, y: canvas.height * 0.17, width: 290, height: 600 };
    return [
      shadow(screen, 18),
      frame(screen, 12, '#0c0c0e', 46),
      '<clipPath id="scene-screen">',
      frame(screen, 0, '#000', 34),
      `</clipPath><g clip-path="url(#scene-screen)">${art(canvas, 'papercut', screen)}</g>`,
      shape('rect', { x: middle - 44, y: screen.y + 14, width: 88, height: 22, rx: 11, fill: '#0c0c0e' }),
    ].join('');
  }),
  tv: scene('Play it on your TV', (canvas, middle) => {
    // At a height of 1000 the screen ends at 620, the foot spans 626 to 702 and so just overlaps
    // the board, which begins at 700.
    const screen = { x: middle - 285, y: canvas.height * 0.3, width: 570, height: 320 };
    const board = { x: middle - 330, y: canvas.height * 0.7, width: 660, height: 84 };
    const wood = mix(canvas.colors[4], '#5a3a24', 0.6);
    return [
      shadow(screen, 14),
      frame(screen, 10, '#0c0c0e', 8),
      art(canvas, 'dusk', screen),
      shape('rect', { x: middle - 45, y: screen.y + 326, width: 90, height: 76, fill: '#0c0c0e' }),
      shadow(board, 10),
      shape('rect', { ...board, rx: 8, fill: wood }),
      ...[-1, 1].map((side) =>
        shape('rect', {
          x: middle + side * 280 - 8,
          y: board.y + 84,
          width: 16,
          height: 40,
          fill: mix(wood, '#000000', 0.4),
        }),
      ),
      shape('line', {
        x1: middle,
        x2: middle,
        y1: board.y + 10,
        y2: board.y + 74,
        stroke: '#00000040',
        'stroke-width': 3,
      }),
    ].join('');
  }),
  wall: scene('Live with it on your wall', (canvas, middle) => {
    // Hangs from 180 to 600 at a height of 1000, which leaves room for its frame above the seat at
    // 660.
    const work = { x: middle - 170, y: canvas.height * 0.18, width: 340, height: 420 };
    const seat = mix(canvas.colors[3], '#2a2a30', 0.45);
    const cushion = (x: number, width: number) =>
      shape('rect', {
        x,
        y: canvas.height * 0.69,
        width,
        height: 78,
        rx: 22,
        fill: mix(seat, '#ffffff', 0.12),
      });
    // Painted from back to front. Of the outer frame a rim of 4 stays visible around the lighter
    // mount. The front of the seat comes last, as it has to cover the lower edge of the cushions:
    // they end at 768, it begins at 755.
    return [
      shadow(work, 26),
      frame(work, 34, '#e9e4da'),
      frame(work, 30, '#f8f5ee'),
      art(canvas, 'auras', work),
      shape('rect', {
        x: middle - 320,
        y: canvas.height * 0.66,
        width: 640,
        height: 130,
        rx: 34,
        fill: seat,
      }),
      cushion(middle - 272, 266),
      cushion(middle + 6, 266),
      shape('rect', {
        x: middle - 330,
        y: canvas.height * 0.755,
        width: 660,
        height: 62,
        rx: 26,
        fill: mix(seat, '#000000', 0.18),
      }),
    ].join('');
  }),
};
