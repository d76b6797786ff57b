// Draws the TV that waits to be paired: node scripts/pictures/display-with-qr.mjs
import { Buffer } from 'node:buffer';
import { join } from 'node:path';

import sharp from 'sharp';

import { root } from '../setup.mjs';

const WIDTH = 840;
const HEIGHT = 480;
/**
 * Counted in modules, not in units of the drawing: 25 modules of 7 units make a code 175 units
 * wide.
 */
const MODULES = 25;
const MODULE = 7;

/** Looks like a code and means nothing. */
const isDark = (x, y) => ((x * 7919 + y * 104729 + x * y * 31) >> 3) % 5 < 2;
/**
 * Left and top module of each corner square, which is 7 modules wide: the second one covers
 * columns 18 to 24.
 */
const CORNERS = [
  [0, 0],
  [MODULES - 7, 0],
  [0, MODULES - 7],
];
/**
 * Includes a margin of one module, so that no dark module touches a corner square: for the one at
 * column 18, this begins at column 17.
 */
const isInCorner = (x, y) =>
  CORNERS.some(([left, top]) => x >= left - 1 && x <= left + 7 && y >= top - 1 && y <= top + 7);

/**
 * Takes its position and size in modules and scales them to units.
 */
const square = (x, y, size, colour) =>
  `<rect x="${x * MODULE}" y="${y * MODULE}" width="${size * MODULE}" height="${size * MODULE}" fill="${colour}"/>`;
/**
 * Goes row by row: place 27 is column 2 of row 1.
 */
const places = Array.from({ length: MODULES ** 2 }, (_, place) => [
  place % MODULES,
  Math.floor(place / MODULES),
]);
/**
 * Later shapes cover earlier ones, so each corner must be drawn from its largest square to its
 * smallest.
 */
const code = [
  ...places.filter(([x, y]) => !isInCorner(x, y) && isDark(x, y)).map(([x, y]) => square(x, y, 1, '#191919')),
  ...CORNERS.flatMap(([x, y]) => [
    square(x, y, 7, '#191919'),
    square(x + 1, y + 1, 5, '#fff'),
    square(x + 2, y + 2, 3, '#FC3D03'),
  ]),
].join('');

/**
 * The screen's centre is at 420, 213 (160 + 520 / 2, 64 + 298 / 2). Moving the screen means
 * changing these two numbers too.
 */
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">
  <defs>
    <linearGradient id="wall" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="#d9d4cb"/><stop offset="1" stop-color="#b9b2a6"/>
    </linearGradient>
    <linearGradient id="art" x1="0" y1="0" x2="1" y2="1">
      <stop offset="0" stop-color="#22304a"/><stop offset=".55" stop-color="#a8486a"/><stop offset="1" stop-color="#f29a4b"/>
    </linearGradient>
  </defs>
  <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#wall)"/>
  <rect x="156" y="64" width="540" height="318" rx="12" fill="#000" opacity=".18"/>
  <rect x="150" y="54" width="540" height="318" rx="12" fill="#191919"/>
  <rect x="160" y="64" width="520" height="298" rx="5" fill="url(#art)"/>
  <path d="M160 270 C260 190 340 260 430 220 S600 170 680 230 V357 a5 5 0 0 1 -5 5 H165 a5 5 0 0 1 -5 -5Z" fill="#fff" opacity=".12"/>
  <g transform="translate(${420 - (MODULES * MODULE) / 2} ${213 - (MODULES * MODULE) / 2})">
    <rect x="-16" y="-16" width="${MODULES * MODULE + 32}" height="${MODULES * MODULE + 32}" rx="12" fill="#fff"/>
    ${code}
  </g>
  <rect x="0" y="430" width="${WIDTH}" height="50" fill="#8d8477"/>
</svg>`;

await sharp(Buffer.from(drawing), { density: 72 })
  .png({ compressionLevel: 9, palette: true })
  .toFile(join(root, 'src/assets/display-with-qr.png'));
