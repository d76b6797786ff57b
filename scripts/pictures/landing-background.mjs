// Draws the background of the password screen: node scripts/pictures/landing-background.mjs
import { Buffer } from 'node:buffer';
import { join } from 'node:path';

import sharp from 'sharp';

import { root } from '../setup.mjs';

const [WIDTH, HEIGHT] = [540, 960];

const LIGHTS = [
  [120, 210, 300, '#FC3D03'],
  [470, 380, 260, '#F3D27A'],
  [90, 620, 280, '#5B4FC4'],
  [430, 820, 320, '#1C658D'],
];

const light = ([x, y, radius, color], index) => `
  <radialGradient id="light${index}"><stop offset="0" stop-color="${color}"/>
    <stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>
  <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#light${index})"/>`;

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">
  <rect width="${WIDTH}" height="${HEIGHT}" fill="#231F20"/>${LIGHTS.map(light).join('')}
</svg>`;

await sharp(Buffer.from(drawing))
  .png({ compressionLevel: 9, palette: true })
  .toFile(join(root, 'src/assets/landing-background.png'));
