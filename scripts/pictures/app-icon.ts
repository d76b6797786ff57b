// Draws the app's icons and its splash: npx tsx scripts/pictures/app-icon.ts
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

import { LOGO } from '../icons/logo';
import { root } from '../setup.mjs';

const FOLDER = join(root, 'src/assets/app-icon');
const SIDE = 1024;

interface Colours {
  ring: string;
  dot: string;
}
const WHITE: Colours = { ring: '#FFFFFF', dot: '#FFFFFF' };

/** The logo in the centre of the square; `part` is its share of the square's width. */
function logo(part: number, { ring, dot }: Colours) {
  const scale = (SIDE * part) / LOGO.width;
  return `<g transform="translate(${SIDE / 2} ${SIDE / 2}) scale(${scale}) translate(-12 -12)">
    <path d="${LOGO.ring}" fill="none" stroke="${ring}" stroke-width="${LOGO.ringWidth}" stroke-linecap="round"/>
    <circle cx="${LOGO.dot.x}" cy="${LOGO.dot.y}" r="${LOGO.dot.radius}" fill="${dot}"/>
  </g>`;
}

/** The evening light of the landing page, around the colour of the app. */
const evening = `<defs>
    <linearGradient id="sky" x1=".15" y1="0" x2=".7" y2="1">
      <stop offset="0" stop-color="#FF7A1F"/><stop offset=".5" stop-color="#FC3D03"/><stop offset="1" stop-color="#B3124F"/>
    </linearGradient>
    <radialGradient id="sun" cx=".78" cy=".16" r=".62">
      <stop offset="0" stop-color="#FFC24D" stop-opacity=".95"/><stop offset="1" stop-color="#FFC24D" stop-opacity="0"/>
    </radialGradient>
    <radialGradient id="dusk" cx=".1" cy="1" r=".75">
      <stop offset="0" stop-color="#5B1E7A" stop-opacity=".85"/><stop offset="1" stop-color="#5B1E7A" stop-opacity="0"/>
    </radialGradient>
  </defs>
  ${['sky', 'dusk', 'sun'].map((light) => `<rect width="${SIDE}" height="${SIDE}" fill="url(#${light})"/>`).join('')}`;

const PICTURES: Record<string, string> = {
  icon: evening + logo(0.6, WHITE),
  // iOS adds its own background to the dark icon, and colours the bright parts of the tinted one.
  'icon-dark': logo(0.6, { ring: '#FF5A1F', dot: '#FFC24D' }),
  'icon-tinted': `<rect width="${SIDE}" height="${SIDE}"/>${logo(0.6, WHITE)}`,
  // Android crops these to a shape within the middle two thirds.
  'android-background': evening,
  'android-foreground': logo(0.42, WHITE),
  splash: logo(0.96, { ring: '#FFFFFF', dot: '#FC3D03' }),
  favicon: `<clipPath id="round"><rect width="${SIDE}" height="${SIDE}" rx="230"/></clipPath>
    <g clip-path="url(#round)">${evening}</g>${logo(0.7, WHITE)}`,
};
const SIDES: Record<string, number> = { favicon: 192, splash: 600 };

/** Android uses only the shape, in its own colour. */
const { dot, ring, ringWidth } = LOGO;
const notificationIcon = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp" android:height="24dp" android:viewportWidth="24" android:viewportHeight="24">
  <path android:pathData="${ring}" android:strokeColor="#FFFFFF" android:strokeWidth="${ringWidth}" android:strokeLineCap="round"/>
  <path android:pathData="M${dot.x - dot.radius},${dot.y}a${dot.radius},${dot.radius} 0 1 0 ${2 * dot.radius},0a${dot.radius},${dot.radius} 0 1 0 ${-2 * dot.radius},0z" android:fillColor="#FFFFFF"/>
</vector>
`;

mkdirSync(FOLDER, { recursive: true });
writeFileSync(join(FOLDER, 'ic_notification.xml'), notificationIcon);

async function draw(name: string, drawing: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SIDE} ${SIDE}" width="${SIDE}" height="${SIDE}">${drawing}</svg>`;
  await sharp(Buffer.from(svg))
    .resize(SIDES[name] ?? SIDE)
    .png({ compressionLevel: 9 })
    .toFile(join(FOLDER, `${name}.png`));
}

void Promise.all(Object.entries(PICTURES).map(([name, drawing]) => draw(name, drawing)));
