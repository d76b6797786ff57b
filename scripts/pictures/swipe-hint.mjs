// Draws the hand that shows how a carousel moves: node scripts/pictures/swipe-hint.mjs
import { Buffer } from 'node:buffer';
import { join } from 'node:path';

import sharp from 'sharp';

import { root } from '../setup.mjs';
import { strokes } from './lucide.mjs';

const SIZE = 50;

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 30">
  <g fill="none" stroke="#fff" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round">
    <g transform="translate(7 9) scale(.85)">${strokes('pointer')}</g>
    <g transform="translate(4 -4) scale(.75)">${strokes('move-left')}</g>
  </g>
</svg>`;

for (const scale of [1, 2, 3]) {
  const suffix = scale === 1 ? '' : `@${scale}x`;
  await sharp(Buffer.from(drawing), { density: 72 * 5 })
    .resize(SIZE * scale, SIZE * scale)
    .png({ compressionLevel: 9 })
    .toFile(join(root, `src/assets/swipe-hint${suffix}.png`));
}
