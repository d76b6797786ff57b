// Draws the picture for hidden accounts: node scripts/pictures/hidden-account.mjs
import { Buffer } from 'node:buffer';
import { join } from 'node:path';

import sharp from 'sharp';

import { root } from '../setup.mjs';
import { strokes } from './lucide.mjs';

const SIZE = 130;

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 130 130">
  <circle cx="65" cy="65" r="65" fill="#FFE2D5"/>
  <g fill="none" stroke="#FC3D03" stroke-linecap="round" stroke-linejoin="round">
    <g transform="translate(25 20) scale(3.2)" stroke-width="1.2">${strokes('user-round')}</g>
    <circle cx="94" cy="92" r="22" fill="#FC3D03" stroke="#FFE2D5" stroke-width="4"/>
    <g transform="translate(80.800 78.800) scale(1.1)" stroke="#fff" stroke-width="2">${strokes('eye-off')}</g>
  </g>
</svg>`;

for (const scale of [1, 2, 3]) {
  const suffix = scale === 1 ? '' : `@${scale}x`;
  await sharp(Buffer.from(drawing), { density: 72 * 5 })
    .resize(SIZE * scale, SIZE * scale)
    .png({ compressionLevel: 9 })
    .toFile(join(root, `src/assets/hidden-account${suffix}.png`));
}
