// Draws the rosette that marks printed certificates: node scripts/pictures/printing-mark.mjs
import { Buffer } from 'node:buffer';
import { join } from 'node:path';

import sharp from 'sharp';

import { root } from '../setup.mjs';

const SIZE = 72;
const TURNS = 6;

/** Rounded squares, rotated around a common centre. */
const ring = (side, corner) =>
  Array.from(
    { length: TURNS },
    (_, turn) =>
      `<rect x="${36 - side / 2}" y="${36 - side / 2}" width="${side}" height="${side}" rx="${corner}"
        transform="rotate(${(turn * 90) / TURNS} 36 36)"/>`,
  ).join('');

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 72 72">
  <g fill="none" stroke="#AE8946" stroke-width=".6">
    ${ring(44, 5)}${ring(26, 3)}
    <circle cx="36" cy="36" r="34" stroke-width="1.2"/>
  </g>
  <circle cx="36" cy="36" r="4.5" fill="#AE8946"/>
</svg>`;

for (const scale of [1, 2, 3]) {
  const suffix = scale === 1 ? '' : `@${scale}x`;
  await sharp(Buffer.from(drawing), { density: 72 * 4 })
    .resize(SIZE * scale, SIZE * scale)
    .png({ compressionLevel: 9 })
    .toFile(join(root, `src/assets/orvo-printing${suffix}.png`));
}
