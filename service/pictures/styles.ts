/*
 * Draws abstract pictures as SVG markup, one function per style, from a size, a palette, a source
 * of chance and a moment in a looping film. The helpers wave and surface turn a few random draws
 * into smooth functions, which many styles read for heights, directions or tones. Styles return
 * their parts in painting order, so later ones cover earlier ones. Movement comes from whole turns
 * of the moment, so that 1 looks like 0 again. The table at the end is what recipes and scenes
 * choose from.
 */
import type { Random } from '../world/random';
import { mix, shade } from './palettes';
import { blob, glow, linear, path, polygon, polyline, shape, type Point } from './svg';

/**
 * What a style may know of its picture. The size can be that of a screen within a scene, so styles
 * measure in shares of it rather than in fixed lengths.
 */
export interface Canvas {
  width: number;
  height: number;
  /**
   * Gives its values one after another, so the order of the draws belongs to the picture: one draw
   * more or less in a style changes what follows it under the same seed.
   */
  random: Random;
  /** From dark to light. */
  colors: readonly string[];
  /** The moment of a looping film, from 0 to 1; a still stands at 0. */
  moment: number;
}

/** Draws the inside of an SVG picture. */
type Style = (canvas: Canvas) => string;

/**
 * A full circle in radians.
 */
const TURN = Math.PI * 2;
/**
 * The numbers from 0 up to, but without, the count: range(4) is 0, 1, 2, 3.
 */
const range = (count: number) => Array.from({ length: count }, (_, index) => index);
const fill = ({ width, height }: Canvas, color: string) => shape('rect', { width, height, fill: color });

/** A smooth random curve that comes back to its start when the film does. */
function wave({ random, moment }: Canvas, roughness = 1) {
  // Four sine curves, each finer and weaker than the one before. The drift is one or two whole
  // turns over the film, forwards or backwards; a fraction of a turn would make the film jump
  // where it starts again.
  const parts = range(4).map((index) => ({
    pace: random.between(0.6, 1.4) * (index + 1) * roughness,
    shift: random.between(0, TURN),
    drift: random.pick([-1, 1]) * (index > 2 ? 2 : 1) * TURN * moment,
    size: 1 / (index + 1.5),
  }));
  // Makes no more draws, so it can be read at any number of places without disturbing the rest of
  // the picture. The sizes add up to about 1.575, which the division brings to little more than 1
  // on either side of 0.
  return (place: number) =>
    parts.reduce(
      (sum, { pace, shift, drift, size }) => sum + Math.sin(place * TURN * pace + shift + drift) * size,
      0,
    ) / 1.5;
}

/** The same over a surface; both places run from 0 to about 1. */
function surface({ random, moment }: Canvas, roughness = 1) {
  // Six plane waves in random directions. The moment shifts each of them to and fro by up to 0.75
  // instead of letting it run on, which also ends where it began.
  const parts = range(6).map(() => {
    const direction = random.between(0, TURN);
    const pace = random.between(0.4, 1.6) * roughness * TURN;
    return {
      across: Math.cos(direction) * pace,
      down: Math.sin(direction) * pace,
      shift: random.between(0, TURN) + Math.sin(random.between(0, TURN) + TURN * moment) * 0.75,
    };
  });
  // Results mostly stay between -1 and 1, but could reach 1.7 if all waves met. Callers that turn
  // them into colours rely on shade to limit them.
  return (x: number, y: number) =>
    parts.reduce((sum, { across, down, shift }) => sum + Math.sin(x * across + y * down + shift), 0) / 3.5;
}

/**
 * Ridges from far to near, each a curve filled down to the lower edge, so that the next one covers
 * its foot.
 */
const dunes: Style = (canvas) => {
  const { width, height, random, colors } = canvas;
  const sky = random.pick([
    [colors[1], colors[3], colors[5]],
    [colors[2], colors[4], colors[5]],
    [colors[5], colors[4], colors[3]],
  ]);
  // Stays in the upper part, so the nearer ridges, which begin lower, don't hide it.
  const sun = { x: random.between(0.2, 0.8) * width, y: random.between(0.18, 0.42) * height };
  const radius = Math.min(width, height) * random.between(0.06, 0.15);
  const layers = random.whole(6, 9);
  const ridges = range(layers).map((layer) => {
    // Runs from just above 0 for the farthest ridge to 1 for the nearest. With 8 layers the first
    // has 0.125, so its base is at 0.405 of the height, while the last one's is at 0.86.
    const depth = (layer + 1) / layers;
    const curve = wave(canvas, 0.5 + depth * 0.5);
    const base = height * (0.34 + depth * 0.52);
    const tops = range(61).map((step): Point => {
      const place = step / 60;
      return [place * width, base + curve(place * 0.9) * height * 0.075];
    });
    // Far ridges are light and take on up to a quarter of the sky's last colour, like haze; the
    // nearest is almost the darkest colour and gets none of it.
    const color = mix(shade(colors, 0.72 - depth * 0.68), sky[2], 0.25 * (1 - depth));
    return (
      linear(`r${layer}`, [mix(color, colors[5], 0.22), color]) +
      path(polygon([...tops, [width, height], [0, height]]), { fill: `url(#r${layer})` })
    );
  });
  return [
    linear('sky', sky),
    glow('halo', colors[5], 0.7),
    fill(canvas, 'url(#sky)'),
    shape('circle', { cx: sun.x, cy: sun.y, r: radius * 4, fill: 'url(#halo)' }),
    shape('circle', { cx: sun.x, cy: sun.y, r: radius, fill: mix(colors[5], '#ffffff', 0.4) }),
    ...ridges,
  ].join('');
};

/**
 * Many short lines that follow an invisible field of directions: flow gives the direction at a
 * place, tone the colour.
 */
const currents: Style = (canvas) => {
  const { width, height, random, colors } = canvas;
  const isDark = random.chance(0.6);
  const flow = surface(canvas, 0.55);
  const tone = surface(canvas, 0.8);
  // A hundredth of the shorter side. Lengths and line widths built on it keep their proportions at
  // any picture size.
  const unit = Math.min(width, height) / 100;
  const lines = range(620).map(() => {
    // Lines also start up to a tenth outside the picture, so the edges are as full as the middle.
    let x = random.between(-0.1, 1.1) * width;
    let y = random.between(-0.1, 1.1) * height;
    // Read before the walk changes x and y, so a line has one colour, that of its starting place.
    const color = shade(colors, 0.5 + tone(x / width, y / height) * 0.5 + random.between(-0.1, 0.1));
    const points = range(26).map((): Point => {
      // Every step asks for the direction anew where the line now is, which bends it. A value of
      // 0.5 is about 99 degrees.
      const angle = flow(x / width, y / height) * Math.PI * 1.1;
      x += Math.cos(angle) * unit * 1.6;
      y += Math.sin(angle) * unit * 1.6;
      return [x, y];
    });
    return path(polyline(points), { stroke: color, 'stroke-width': unit * random.between(0.25, 1.1) });
  });
  return [
    fill(canvas, isDark ? colors[0] : colors[5]),
    `<g fill="none" stroke-linecap="round" stroke-opacity=".85">${lines.join('')}</g>`,
  ].join('');
};

/**
 * A map of a random landscape. The heights are sampled on a grid, and for each level the squares
 * of the grid are searched for places where the land crosses it.
 */
const contours: Style = (canvas) => {
  const { width, height, random, colors } = canvas;
  const isDark = random.chance(0.5);
  const land = surface(canvas, 0.7);
  const step = Math.max(width, height) / 110;
  const columns = Math.ceil(width / step);
  const rows = Math.ceil(height / step);
  // One more row and column than there are squares, as every square needs its right and lower
  // corners as well.
  const heights = range(rows + 1).map((row) =>
    range(columns + 1).map((column) => land((column * step) / width, (row * step) / height)),
  );
  // From -1.4 to about 1.4, which covers nearly all that surface gives. Levels without any land
  // leave an empty path.
  const levels = range(34).map((index) => -1.4 + index * 0.085);
  const lines = levels.map((level, index) => {
    let d = '';
    const crossing = (a: Point, b: Point, from: number, to: number): Point => {
      // Where between two corners the level lies, as if the ground rose evenly. From 0.1 to 0.5,
      // the level 0.2 is at a quarter of the way. One end is below the level and the other isn't,
      // so the division can't be by zero.
      const share = (level - from) / (to - from);
      return [a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share];
    };
    for (let row = 0; row < rows; row++) {
      const [above, below] = [heights[row], heights[row + 1]];
      for (let column = 0; column < columns; column++) {
        const isLow = above[column] < level;
        // Here < binds more tightly than ===, so each line compares two answers to "is it below?".
        // If the four corners agree, no line passes through the square.
        const isLevel =
          isLow === above[column + 1] < level &&
          isLow === below[column] < level &&
          isLow === below[column + 1] < level;
        if (isLevel) continue;
        // In order around the square, so that each corner and the next one share a side.
        const corners: Point[] = [
          [column, row],
          [column + 1, row],
          [column + 1, row + 1],
          [column, row + 1],
        ];
        const values = corners.map(([x, y]) => heights[y][x]);
        const cuts: Point[] = [];
        corners.forEach((corner, side) => {
          const next = (side + 1) % 4;
          // True for a side whose ends lie on different sides of the level. Around a closed square
          // this happens twice or four times.
          if (values[side] < level !== values[next] < level) {
            cuts.push(crossing(corner, corners[next], values[side], values[next]));
          }
        });
        // Two cuts make one piece of line. Four occur when opposite corners are alike; they are
        // joined in the order of the sides and make two pieces.
        for (let cut = 0; cut + 1 < cuts.length; cut += 2) {
          // Turns grid places into picture places at the last moment; before this, corners also
          // serve as indexes into the heights.
          d += polyline([cuts[cut], cuts[cut + 1]].map(([x, y]): Point => [x * step, y * step]));
        }
      }
    }
    const tone = index / levels.length;
    return path(d, {
      stroke: shade(colors, isDark ? 0.35 + tone * 0.65 : 0.75 - tone * 0.7),
      'stroke-width': (Math.min(width, height) / 100) * (index % 5 === 2 ? 0.65 : 0.28),
    });
  });
  return [
    linear('ground', isDark ? [colors[0], colors[1]] : [colors[5], mix(colors[5], colors[4], 0.6)], 20),
    fill(canvas, 'url(#ground)'),
    `<g fill="none" stroke-linecap="round">${lines.join('')}</g>`,
  ].join('');
};

/**
 * Two or three blocks of colour stacked on a ground, with the soft edges of paint put on in
 * several coats.
 */
const fields: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  // Four tones are enough for the ground and up to three blocks; the ground takes the first, hence
  // index + 1 below.
  const tones = random.some(colors.slice(1), 4);
  const count = random.whole(2, 3);
  const margin = Math.min(width, height) * 0.06;
  const soft = margin * 0.12;
  // Over the film the blocks trade height among themselves. The swing of 0.12 is far below the
  // smallest share, so none can vanish.
  const shares = range(count).map(
    (index) => random.between(0.7, 1.7) + Math.sin(TURN * moment + index * 2) * 0.12,
  );
  const total = shares.reduce((sum, share) => sum + share, 0);
  let top = margin;
  const blocks = shares.map((share, index) => {
    // The blocks and the gaps below them fill the height inside the margins exactly. In a square
    // of 1000 the margin is 60; of shares 1 and 1.2 the first gets 400, which is a block of 379
    // and a gap of 21.
    const size = ((height - margin * 2) * share) / total - margin * 0.35;
    const tone = tones[index + 1];
    const brush = range(7).map((layer) => {
      // Thin coats that don't quite cover each other make a soft, uneven edge.
      const edge = wave(canvas, 2.2);
      // The coats run from 0.48 of a margin inside the block to as much outside it. Where all
      // seven lie on each other, only about 4 percent of the ground shows through.
      const reach = margin * 0.16 * (layer - 3);
      const across = range(25).map((step) => step / 24);
      const upper = across.map((place): Point => [
        margin - reach + place * (width - margin * 2 + reach * 2),
        top - reach + edge(place) * soft,
      ]);
      const lower = across.map((place): Point => [
        margin - reach + place * (width - margin * 2 + reach * 2),
        top + size + reach + edge(place + 2) * soft,
      ]);
      // The lower edge is walked back from right to left; otherwise the outline would cross
      // itself.
      return path(polygon([...upper, ...lower.reverse()]), { fill: `url(#f${index})`, 'fill-opacity': 0.36 });
    });
    top += size + margin * 0.35;
    return (
      linear(`f${index}`, [mix(tone, colors[5], 0.16), tone, mix(tone, colors[0], 0.18)], 15) + brush.join('')
    );
  });
  return [fill(canvas, mix(tones[0], colors[0], 0.25)), ...blocks].join('');
};

/** The part of a convex shape that lies nearer to one point than to another. */
function nearerPart(cell: Point[], own: Point, other: Point) {
  // Negative on the side of the own point, zero on the line halfway between the two and positive
  // beyond it.
  const side = ([x, y]: Point) =>
    (x - (own[0] + other[0]) / 2) * (other[0] - own[0]) + (y - (own[1] + other[1]) / 2) * (other[1] - own[1]);
  // Goes around the shape, keeps the corners on the own side and adds a point wherever the outline
  // crosses the line. The order of the corners survives, so the result can be cut again.
  return cell.flatMap((corner, index): Point[] => {
    const next = cell[(index + 1) % cell.length];
    const [here, there] = [side(corner), side(next)];
    // With -3 here and 1 there the crossing is at 0.75 of the way. If both are equal this is no
    // usable number, but then the two corners are on the same side and the cut is dropped.
    const share = here / (here - there);
    const cut: Point = [corner[0] + (next[0] - corner[0]) * share, corner[1] + (next[1] - corner[1]) * share];
    return [...(here <= 0 ? [corner] : []), ...(here <= 0 !== there <= 0 ? [cut] : [])];
  });
}

/**
 * Splits the picture among random points, so that each place belongs to the nearest one. Every
 * cell starts as the whole frame and is cut once against each other point, so the work grows with
 * the square of their number.
 */
const cells: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  const tone = surface(canvas, 0.8);
  const unit = Math.min(width, height) / 100;
  const seeds = range(random.whole(60, 130)).map((): Point => {
    const [x, y, swing, start] = [
      random.between(-0.05, 1.05),
      random.between(-0.05, 1.05),
      random.between(1, 4),
      random.between(0, TURN),
    ];
    // Each point travels once around a small circle in the film, and the cells change with it.
    return [
      x * width + Math.cos(start + TURN * moment) * swing * unit,
      y * height + Math.sin(start + TURN * moment) * swing * unit,
    ];
  });
  // A little larger than the picture, so the outlines along its border fall outside.
  const frame: Point[] = [
    [-9, -9],
    [width + 9, -9],
    [width + 9, height + 9],
    [-9, height + 9],
  ];
  const shapes = seeds.map((seed, index) => {
    const cell = seeds.reduce(
      (rest, other) => (other === seed ? rest : nearerPart(rest, seed, other)),
      frame,
    );
    // Nothing is left for a point outside the picture whose share of the frame is taken by its
    // neighbours.
    if (cell.length < 3) return '';
    const color = shade(colors, 0.55 + tone(seed[0] / width, seed[1] / height) * 0.45);
    return (
      linear(
        `c${index}`,
        [mix(color, '#ffffff', 0.16), color, mix(color, colors[0], 0.25)],
        random.whole(0, 360),
      ) + path(polygon(cell), { fill: `url(#c${index})` })
    );
  });
  return [
    fill(canvas, colors[0]),
    `<g stroke="${colors[0]}" stroke-width="${unit * 0.9}" stroke-linejoin="round">${shapes.join('')}</g>`,
  ].join('');
};

/**
 * A grid of squares, each with a random form in random colours and a random quarter turn.
 */
const tiles: Style = (canvas) => {
  const { width, height, random, colors } = canvas;
  const across = random.whole(4, 7);
  const size = width / across;
  // Rounded up, so the last row may reach past the lower edge but leaves no gap.
  const down = Math.ceil(height / size);
  const squares = range(across * down).map((index) => {
    const [ground, first, second] = random.some(colors, 3);
    // Written for a square of side 1, which the transform brings to its size and place.
    const forms = [
      `<path d="M0 0H1A1 1 0 0 1 0 1Z" fill="${first}"/>`,
      `<path d="M0 0H1A1 1 0 0 1 0 1Z" fill="${first}"/><path d="M0 0H.5A.5 .5 0 0 1 0 .5Z" fill="${second}"/>`,
      `<path d="M0 .5A.5 .5 0 0 1 1 .5Z" fill="${first}"/><path d="M0 1A.5 .5 0 0 1 1 1Z" fill="${second}"/>`,
      `<circle cx=".5" cy=".5" r=".5" fill="${first}"/><circle cx=".5" cy=".5" r=".22" fill="${second}"/>`,
      `<path d="M0 0L1 1H0Z" fill="${first}"/>`,
      `<path d="M0 .5A.5 .5 0 0 1 .5 0H1V.5A.5 .5 0 0 1 .5 1H0Z" fill="${first}"/>`,
      `<path d="M0 0H1V.25H0ZM0 .5H1V.75H0Z" fill="${first}"/>`,
    ];
    // With 5 across, number 7 is in column 2 of row 1. The extra 0.4 makes neighbours overlap,
    // which hides the hairlines between them, and the turn goes around the square's own middle.
    const place = `translate(${(index % across) * size} ${Math.floor(index / across) * size}) scale(${size + 0.4}) rotate(${random.whole(0, 3) * 90} .5 .5)`;
    return `<g transform="${place}"><rect width="1" height="1" fill="${ground}"/>${random.pick(forms)}</g>`;
  });
  return squares.join('');
};

/**
 * Broken rings around one centre, which turn in either direction at different speeds.
 */
const orbits: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  const unit = Math.min(width, height) / 100;
  const [x, y] = [width * random.between(0.3, 0.7), height * random.between(0.3, 0.7)];
  const isDark = random.chance(0.75);
  const rings = range(random.whole(16, 26)).map((index) => {
    const radius = unit * (5 + index * random.between(3, 3.6));
    const parts = random.whole(1, 5);
    // The length of one dash with its gap. The pattern fits the ring a whole number of times, so
    // there is no odd piece where the ring closes.
    const length = (TURN * radius) / parts;
    const drawn = random.between(0.3, 0.95);
    // Over the film a ring turns by just one of its equal parts: with 4 parts that is 90 degrees,
    // after which the dashes lie where they began.
    const turn = random.between(0, 360) + (random.pick([-360, 360]) / parts) * moment;
    const color = shade(colors, isDark ? random.between(0.35, 1) : random.between(0, 0.7));
    return shape('circle', {
      cx: x,
      cy: y,
      r: radius,
      stroke: color,
      'stroke-width': unit * random.pick([0.4, 0.8, 1.4, 2.2]),
      'stroke-dasharray': `${length * drawn} ${length * (1 - drawn)}`,
      transform: `rotate(${turn} ${x} ${y})`,
    });
  });
  return [
    linear('ground', isDark ? [colors[0], colors[1]] : [colors[5], colors[4]], 30),
    glow('heart', colors[4], 0.8),
    fill(canvas, 'url(#ground)'),
    shape('circle', { cx: x, cy: y, r: unit * 28, fill: 'url(#heart)' }),
    `<g fill="none" stroke-linecap="round">${rings.join('')}</g>`,
    shape('circle', { cx: x, cy: y, r: unit * 3, fill: colors[5] }),
  ].join('');
};

/**
 * Eight large soft ellipses that shine through each other on a dark ground.
 */
const auras: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  const size = Math.max(width, height);
  const lights = range(8).map((index) => {
    // Goes through the palette without its darkest colour and begins again after five lights.
    const color = colors[1 + (index % 5)];
    const [x, y, start, swing] = [
      random.between(0, 1),
      random.between(0, 1),
      random.between(0, TURN),
      random.between(0.03, 0.12),
    ];
    return (
      glow(`a${index}`, color, random.between(0.75, 1)) +
      shape('ellipse', {
        cx: x * width + Math.cos(start + TURN * moment) * swing * size,
        cy: y * height + Math.sin(start + TURN * moment) * swing * size,
        rx: size * random.between(0.3, 0.62),
        ry: size * random.between(0.25, 0.55),
        fill: `url(#a${index})`,
      })
    );
  });
  return [linear('ground', [colors[1], colors[0]]), fill(canvas, 'url(#ground)'), ...lights].join('');
};

/**
 * Bands stacked from top to bottom. Each is filled far below its upper edge and mostly covered by
 * the next one, so that a strip of it stays visible.
 */
const ribbons: Style = (canvas) => {
  const { width, height, random, colors } = canvas;
  const count = random.whole(16, 30);
  const [bend, tone] = [wave(canvas, 0.6), wave(canvas, 0.4)];
  const twist = random.between(0.2, 0.7);
  const lean = random.between(-18, 18);
  // The first band begins above the picture and the eight extra ones carry the stack past the
  // lower edge.
  const bands = range(count + 8).map((index) => {
    const depth = index / count;
    const points = range(49).map((step): Point => {
      const place = step / 48;
      return [
        (place * 1.4 - 0.2) * width,
        (depth * 1.25 - 0.3 + bend(place * 0.8 + depth * twist) * 0.16) * height,
      ];
    });
    const color = shade(colors, 0.5 + tone(depth * 1.3) * 0.55);
    return (
      linear(`b${index}`, [mix(color, '#ffffff', 0.2), color, mix(color, colors[0], 0.45)], 0) +
      path(polygon([...points, [width * 1.2, height * 1.5], [-width * 0.2, height * 1.5]]), {
        fill: `url(#b${index})`,
      })
    );
  });
  return [
    fill(canvas, colors[0]),
    `<g transform="rotate(${lean} ${width / 2} ${height / 2}) translate(${-width * 0.1} ${-height * 0.1}) scale(1.2)">${bands.join('')}</g>`,
  ].join('');
};

/**
 * A grid whose corners are pushed out of place; each of its squares is split into two triangles of
 * slightly different tone.
 */
const facets: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  const across = random.whole(7, 13);
  const size = width / across;
  const down = Math.ceil(height / size);
  const light = surface(canvas, 0.6);
  // The grid begins one square outside the picture and ends beyond it. A corner moves by less than
  // half a square, so the border stays covered.
  const corners = range(down + 3).map((row) =>
    range(across + 3).map((column): Point => {
      const [reach, start] = [random.between(0.1, 0.42) * size, random.between(0, TURN)];
      // The corners swing to and fro on an arc instead of going all the way around.
      const angle = start + Math.sin(TURN * moment) * 0.8;
      return [(column - 1) * size + Math.cos(angle) * reach, (row - 1) * size + Math.sin(angle) * reach];
    }),
  );
  const triangles = range((down + 2) * (across + 2)).map((index) => {
    const [column, row] = [index % (across + 2), Math.floor(index / (across + 2))];
    // Clockwise from the upper left. Neighbouring squares read the same corners, so no gaps open
    // between them.
    const [a, b, c, d] = [
      corners[row][column],
      corners[row][column + 1],
      corners[row + 1][column + 1],
      corners[row + 1][column],
    ];
    // The square is split along one diagonal or the other, which keeps the grid from showing.
    const halves = random.chance(0.5)
      ? [
          [a, b, c],
          [a, c, d],
        ]
      : [
          [a, b, d],
          [b, c, d],
        ];
    return halves
      .map((half) => {
        const tone =
          0.52 + light(half[0][0] / width, half[0][1] / height) * 0.42 + random.between(-0.09, 0.09);
        const color = shade(colors, tone);
        // The outline in the same colour closes the fine seam between neighbouring triangles.
        return path(polygon(half), { fill: color, stroke: color });
      })
      .join('');
  });
  return triangles.join('');
};

/**
 * Two sets of evenly spaced rings whose centres lie a little apart; the pattern comes from their
 * overlap.
 */
const moire: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  const unit = Math.min(width, height) / 100;
  const start = random.between(0, TURN);
  // The centres stand opposite each other, 9 units from the middle, and circle it once in the
  // film.
  const centres = [0, Math.PI].map((turn): Point => {
    const angle = start + turn + TURN * moment;
    return [width / 2 + Math.cos(angle) * unit * 9, height / 2 + Math.sin(angle) * unit * 9];
  });
  const gap = random.between(1.5, 2.3) * unit;
  // Enough rings to reach the corners. Eight more make up for the centres being off the middle:
  // they add at least 11 units where 9 are needed. In a square of 1000 with a gap of 20 that makes
  // 36 + 8 rings.
  const count = Math.ceil(Math.hypot(width, height) / 2 / gap) + 8;
  const sets = centres.map(([x, y], index) => {
    const rings = range(count).map((ring) => shape('circle', { cx: x, cy: y, r: (ring + 0.5) * gap }));
    return `<g stroke="${index ? colors[5] : colors[3]}" stroke-width="${gap * 0.42}">${rings.join('')}</g>`;
  });
  return [
    linear('ground', [colors[0], colors[1], colors[2]], random.whole(0, 180)),
    fill(canvas, 'url(#ground)'),
    `<g fill="none">${sets.join('')}</g>`,
  ].join('');
};

/**
 * Stems with leaves and some flowers in front of a large moon or sun. Later stems stand in front
 * of earlier ones.
 */
const garden: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  const isNight = random.chance(0.6);
  const unit = Math.min(width, height) / 100;
  const stems = range(random.whole(14, 22)).map((index, _, all) => {
    const depth = index / all.length;
    // At night the stems in front are lighter, by day they are darker, so that they stand out from
    // the ground in both cases.
    const color = shade(colors, isNight ? 0.2 + depth * 0.6 : 0.75 - depth * 0.6);
    const length = height * random.between(0.35, 0.85);
    const leaves = random.whole(7, 13);
    const lean = random.between(-0.35, 0.35) + Math.sin(TURN * moment + index) * 0.035;
    // Just below the lower edge, so that no stem ends in sight.
    const root: Point = [random.between(0.02, 0.98) * width, height * 1.02];
    // The place at a share of the stem's length, used for stalk, leaves and flower alike, so all
    // of them sway together. The sine grows with the share, which leaves the root in place and
    // bends the top most.
    const at = (share: number): Point => [
      root[0] + Math.sin(lean * share * 1.6) * length * share,
      root[1] - length * share,
    ];
    const reach = unit * random.between(7, 14);
    const slim = random.between(0.16, 0.42);
    const foliage = range(leaves * 2).map((leaf) => {
      // Two leaves have the same share and stand opposite each other. The lowest fifth of the stem
      // stays bare.
      const share = 0.2 + (Math.floor(leaf / 2) / leaves) * 0.78;
      const [x, y] = at(share);
      const size = reach * (1.15 - share * 0.8);
      // Leaves point outwards below and more upwards near the top: from about 56 degrees at a
      // share of 0.2 to 35 near the end, plus the lean of the stem.
      const turn = (leaf % 2 ? -1 : 1) * (62 - share * 28) + lean * 50;
      return `<path transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(1)})" d="M0 0Q${(size * slim).toFixed(1)} ${(-size * 0.5).toFixed(1)} 0 ${(-size).toFixed(1)}Q${(-size * slim).toFixed(1)} ${(-size * 0.5).toFixed(1)} 0 0Z"/>`;
    });
    const [x, y] = at(1);
    const flower = random.chance(0.45)
      ? range(7)
          .map(
            (petal) =>
              `<ellipse transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${petal * 51.4})" cx="0" cy="${(-unit * 3).toFixed(1)}" rx="${(unit * 1.3).toFixed(1)}" ry="${(unit * 3).toFixed(1)}" fill="${colors[random.whole(3, 4)]}"/>`,
          )
          .join('') + shape('circle', { cx: x, cy: y, r: unit * 1.3, fill: colors[5] })
      : '';
    const stalk = path(polyline(range(13).map((step) => at(step / 12))), {
      fill: 'none',
      stroke: color,
      'stroke-width': unit * 0.5,
    });
    return `<g fill="${color}">${stalk}${foliage.join('')}${flower}</g>`;
  });
  return [
    linear('ground', isNight ? [colors[1], colors[0]] : [colors[5], mix(colors[5], colors[4], 0.7)]),
    glow('moon', colors[5], isNight ? 0.55 : 0.9),
    fill(canvas, 'url(#ground)'),
    shape('circle', {
      cx: width * random.between(0.25, 0.75),
      cy: height * 0.28,
      r: unit * 34,
      fill: 'url(#moon)',
    }),
    ...stems,
  ].join('');
};

/**
 * A night sky of twinkling points and a few figures of linked stars, above a dark hill.
 */
const stars: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  const unit = Math.min(width, height) / 100;
  const dust = range(420).map(() => {
    // The third power makes small stars common and large ones rare: 0.5 becomes 0.125.
    const [start, size] = [random.between(0, TURN), random.next() ** 3];
    return shape('circle', {
      cx: random.between(0, width),
      cy: random.between(0, height),
      r: unit * (0.08 + size * 0.42),
      'fill-opacity': 0.55 + Math.sin(start + TURN * moment) * 0.4,
    });
  });
  const figures = range(random.whole(3, 6)).map(() => {
    let [x, y] = [random.between(0.1, 0.9) * width, random.between(0.08, 0.72) * height];
    let angle = random.between(0, TURN);
    const points = range(random.whole(4, 8)).map((): Point => {
      // A figure turns by no more than 63 degrees at each step, so it wanders on rather than
      // doubling back sharply.
      angle += random.between(-1.1, 1.1);
      x += Math.cos(angle) * unit * random.between(6, 15);
      y += Math.sin(angle) * unit * random.between(5, 11);
      return [x, y];
    });
    const line = path(polyline(points), {
      fill: 'none',
      stroke: colors[4],
      'stroke-width': unit * 0.16,
      'stroke-opacity': 0.6,
    });
    return (
      line +
      points
        .map(([cx, cy]) => shape('circle', { cx, cy, r: unit * random.between(0.5, 1), fill: colors[5] }))
        .join('')
    );
  });
  // The hill must stand still while the stars twinkle, so its curve is read at moment 0 throughout
  // the film.
  const ridge = wave({ ...canvas, moment: 0 }, 0.8);
  const hill = range(61).map((step): Point => [
    (step / 60) * width,
    height * (0.88 + ridge(step / 60) * 0.04),
  ]);
  return [
    linear('sky', [colors[0], colors[1], colors[2]]),
    glow('mist', colors[3], 0.5),
    fill(canvas, 'url(#sky)'),
    shape('ellipse', {
      cx: width * random.between(0.2, 0.8),
      cy: height * 0.92,
      rx: width * 0.8,
      ry: height * 0.4,
      fill: 'url(#mist)',
    }),
    `<g fill="${colors[5]}">${dust.join('')}</g>`,
    ...figures,
    path(polygon([...hill, [width, height], [0, height]]), { fill: mix(colors[0], '#000000', 0.35) }),
  ].join('');
};

/**
 * Threads over and under each other. At each crossing just the upper thread is drawn.
 */
const weave: Style = (canvas) => {
  const { width, height, random, colors } = canvas;
  const across = random.whole(9, 16);
  const size = width / across;
  const down = Math.ceil(height / size);
  const tone = () => shade(colors, random.next());
  // One colour for each upright thread and one for each lying thread, so a thread keeps its colour
  // across the whole picture.
  const [warp, weft] = [range(across).map(tone), range(down).map(tone)];
  const every = random.whole(2, 4);
  const crossings = range(across * down).map((index) => {
    const [column, row] = [index % across, Math.floor(index / across)];
    // With 2 the threads alternate like a chessboard. With 3 or 4 two neighbouring sums are
    // upright, which makes diagonal steps.
    const isUpright = (column + row) % every === 0 || (every > 2 && (column + row) % every === 1);
    const turn = isUpright ? ` rotate(90 .5 .5)` : '';
    // Each piece is a lying thread slightly longer than its square, so pieces of the same thread
    // join; upright ones are turned. The gradient darkens its ends, where it seems to dip under
    // its neighbours.
    return `<g transform="translate(${column * size} ${row * size}) scale(${size})${turn}"><rect x="-.02" y=".05" width="1.04" height=".9" fill="${isUpright ? warp[column] : weft[row]}"/><rect x="-.02" y=".05" width="1.04" height=".9" fill="url(#round)"/></g>`;
  });
  return [
    `<linearGradient id="round"><stop offset="0" stop-color="${colors[0]}" stop-opacity=".6"/><stop offset=".3" stop-color="#fff" stop-opacity=".1"/><stop offset=".7" stop-color="#fff" stop-opacity=".1"/><stop offset="1" stop-color="${colors[0]}" stop-opacity=".6"/></linearGradient>`,
    fill(canvas, colors[0]),
    ...crossings,
  ].join('');
};

/**
 * Nine sheets on top of each other, each smaller than the one below and with a soft shadow, which
 * together look like a deep hollow or a hill.
 */
const papercut: Style = (canvas) => {
  const { width, height, random, colors } = canvas;
  const unit = Math.min(width, height) / 100;
  const [x, y] = [width * random.between(0.4, 0.6), height * random.between(0.4, 0.6)];
  const isDeep = random.chance(0.7);
  const layers = 9;
  const sheets = range(layers).map((layer) => {
    const edge = wave(canvas, 1);
    // Shrinks from 1.18 for the lowest sheet to about 0.27 for the top one.
    const size = 1.18 - (layer / layers) * 1.02;
    const hole = range(40).map((step): Point => {
      const angle = (step / 40) * TURN;
      // Read along a circle, so that the edge closes.
      const bulge = 1 + (edge(Math.cos(angle) * 0.32) + edge(1 + Math.sin(angle) * 0.32)) * 0.13;
      return [
        x + Math.cos(angle) * width * 0.56 * size * bulge,
        y + Math.sin(angle) * height * 0.56 * size * bulge,
      ];
    });
    const depth = (layer + 1) / layers;
    // Towards the middle the colours go from light to dark, or the other way round; the ground
    // below continues the series at its outer end.
    const color = shade(colors, isDeep ? 1 - depth * 0.98 : depth * 0.95);
    return `<g filter="url(#shadow)"><path d="${blob(hole)}" fill="${color}"/></g>`;
  });
  // Blurs the shape's own outline, weakens it to 0.55 and puts the shape back on top.
  return [
    `<filter id="shadow" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur in="SourceAlpha" stdDeviation="${unit * 1.4}"/><feComponentTransfer><feFuncA type="linear" slope=".55"/></feComponentTransfer><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>`,
    fill(canvas, isDeep ? colors[5] : colors[0]),
    ...sheets,
  ].join('');
};

/**
 * Square tiles with two quarter circles each, turned at random, which join into long winding
 * bands.
 */
const truchet: Style = (canvas) => {
  const { width, height, random, colors } = canvas;
  const across = random.whole(6, 11);
  const size = width / across;
  const down = Math.ceil(height / size);
  const isDark = random.chance(0.5);
  const arcs = range(across * down).map((index) => {
    const place = `translate(${(index % across) * size} ${Math.floor(index / across) * size}) scale(${size}) rotate(${random.chance(0.5) ? 90 : 0} .5 .5)`;
    // The arcs end in the middle of the tile's sides whichever way it is turned, so they meet
    // those of the neighbours.
    return `<path transform="${place}" d="M.5 0A.5 .5 0 0 1 0 .5M1 .5A.5 .5 0 0 0 .5 1"/>`;
  });
  // Draws the same arcs again with another width, as a share of a tile. The calls below go from
  // wide to narrow, so each leaves a rim of the one before.
  const pass = (color: string, share: number) =>
    `<g stroke="${color}" stroke-width="${share}">${arcs.join('')}</g>`;
  return [
    linear('ground', isDark ? [colors[0], colors[2]] : [colors[5], colors[4]], random.whole(0, 90)),
    fill(canvas, 'url(#ground)'),
    '<g fill="none">',
    pass(isDark ? colors[3] : colors[1], 0.46),
    pass(isDark ? colors[4] : colors[2], 0.3),
    pass(isDark ? colors[5] : colors[3], 0.1),
    '</g>',
  ].join('');
};

/**
 * Three rows of houses against an evening sky, from the farthest and lightest to the nearest and
 * darkest.
 */
const dusk: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  const unit = Math.min(width, height) / 100;
  const rows = range(3).map((row) => {
    const color = shade(colors, 0.36 - row * 0.17);
    // The first house may begin outside the picture, so the rows don't all start flush at the left
    // edge.
    let left = -unit * random.between(0, 8);
    let houses = '';
    while (left < width) {
      const [wide, top] = [
        unit * random.between(9, 19),
        height * (0.3 + row * 0.16 + random.between(0, 0.24)),
      ];
      // As high as the whole picture, so it passes the lower edge wherever its top is.
      houses += shape('rect', { x: left, y: top, width: wide, height, fill: color });
      const [pane, gap] = [unit * 1.25, unit * 2.6];
      for (let y = top + gap; y < height - gap; y += gap * 1.25) {
        for (let x = left + gap * 0.7; x < left + wide - gap * 0.9; x += gap) {
          // Both values are drawn for dark windows too. Nearer rows have more light: 16, 28 and 40
          // percent of the windows.
          const [isLit, start] = [random.chance(0.16 + row * 0.12), random.between(0, TURN)];
          if (isLit)
            houses += shape('rect', {
              x,
              y,
              width: pane,
              height: pane * 1.5,
              fill: random.chance(0.8) ? colors[4] : colors[5],
              'fill-opacity': 0.72 + Math.sin(start + TURN * moment) * 0.24,
            });
        }
      }
      // Houses may overlap by a unit or leave a gap of up to three. The narrowest is 9 units wide,
      // so the loop moves on each time and ends.
      left += wide + unit * random.between(-1, 3);
    }
    return houses;
  });
  return [
    linear('sky', [colors[1], colors[2], colors[3], colors[4]]),
    glow('low', colors[5], 0.8),
    fill(canvas, 'url(#sky)'),
    shape('circle', {
      cx: width * random.between(0.2, 0.8),
      cy: height * 0.42,
      r: unit * 42,
      fill: 'url(#low)',
    }),
    ...rows,
  ].join('');
};

/**
 * A family of 34 looping curves, each a little smaller and further shifted than the last, which
 * together look like a folded net.
 */
const spiro: Style = (canvas) => {
  const { width, height, random, colors, moment } = canvas;
  const isDark = random.chance(0.65);
  const reach = Math.min(width, height) * 0.46;
  // Whole numbers, so that every curve closes after one turn.
  const [first, second, third] = [random.whole(2, 5), random.whole(3, 7), random.whole(5, 11)];
  const [start, size] = [random.between(0, TURN), random.between(0.2, 0.5)];
  const curves = range(34).map((index) => {
    const share = index / 34;
    const turn = start + share * 0.9 + Math.sin(TURN * moment) * 0.35;
    // One point per degree, and the last one falls on the first again.
    const points = range(361).map((step): Point => {
      const angle = (step / 360) * TURN;
      const swing = 1 - size * share;
      // The weights 0.7 and 0.3 add up to 1, so the curve stays within reach, which is 460 from
      // the middle in a square of 1000.
      return [
        width / 2 + reach * swing * (Math.sin(first * angle + turn) * 0.7 + Math.sin(third * angle) * 0.3),
        height / 2 + reach * swing * (Math.cos(second * angle) * 0.7 + Math.cos(third * angle + turn) * 0.3),
      ];
    });
    return path(polyline(points), { stroke: shade(colors, isDark ? 0.4 + share * 0.6 : 0.7 - share * 0.6) });
  });
  return [
    linear('ground', isDark ? [colors[0], colors[1]] : [colors[5], mix(colors[5], colors[4], 0.5)]),
    fill(canvas, 'url(#ground)'),
    `<g fill="none" stroke-width="${reach * 0.005}" stroke-opacity=".8">${curves.join('')}</g>`,
  ].join('');
};

/**
 * The keys are the names that recipes use, so renaming one breaks the recipes that hold it.
 */
export const STYLES = {
  dunes,
  currents,
  contours,
  fields,
  cells,
  tiles,
  orbits,
  auras,
  ribbons,
  facets,
  moire,
  garden,
  stars,
  weave,
  papercut,
  truchet,
  dusk,
  spiro,
};

export type StyleName = keyof typeof STYLES;

/**
 * Numbered recipes take a style by its place here and divide by the length of this list, which is
 * now 18. A style added or moved therefore changes many of their pictures.
 */
export const STYLE_NAMES = Object.keys(STYLES) as StyleName[];
