// Draws the pictures that stand in for artworks that can't be shown: node scripts/pictures/draw.mjs
// The moving one is put together by FFmpeg.
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium } from 'playwright-core';

import { findBrowser, root } from '../setup.mjs';

const WIDTH = 720;
const HEIGHT = 480;
const ACCENT = '#FC3D03';

/** Soft paper hills, so that the placeholder fits into a gallery. */
const backdrop = `
  <defs>
    <linearGradient id="sky" x1="0" y1="0" x2="1" y2="1">
      <stop offset="0" stop-color="#3a3a3d"/><stop offset="1" stop-color="#1d1d1f"/>
    </linearGradient>
    <linearGradient id="light" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="#ffffff" stop-opacity=".10"/><stop offset="1" stop-color="#ffffff" stop-opacity="0"/>
    </linearGradient>
  </defs>
  <rect width="720" height="480" fill="url(#sky)"/>
  <path d="M0 330 C150 250 250 260 380 330 S620 400 720 310 V480 H0Z" fill="url(#light)"/>
  <path d="M0 390 C170 330 300 420 440 380 S640 340 720 390 V480 H0Z" fill="url(#light)"/>`;

const drawing = (inner) =>
  `<g fill="none" stroke="#ffffff" stroke-opacity=".82" stroke-width="9" stroke-linecap="round" stroke-linejoin="round" transform="translate(360 214)">${inner}</g>`;
const caption = (text) =>
  `<text x="360" y="346" text-anchor="middle" font-family="sans-serif" font-size="27" letter-spacing=".5" fill="#ffffff" fill-opacity=".78">${text}</text>`;

const frame = '<rect x="-78" y="-58" width="156" height="116" rx="10"/>';
const picture = `${frame}<path d="M-62 38 L-18 -6 L12 22 L34 2 L62 32"/><circle cx="32" cy="-26" r="11"/>`;
const cloud = '<path d="M-52 34 a38 38 0 0 1 4 -75 a50 50 0 0 1 94 14 a31 31 0 0 1 6 61 Z"/>';

const STILLS = {
  placeholder: drawing(picture),
  'discover-zip-image': drawing(
    '<path d="M0 -66 L60 -32 V36 L0 70 L-60 36 V-32 Z M0 2 V70 M0 2 L60 -32 M0 2 L-60 -32"/>',
  ),
  'aw-canceled-placeholder': drawing(`${cloud}<path d="M-14 -18 L14 12 M14 -18 L-14 12"/>`),
  'aw-failed-placeholder': drawing(
    `${cloud}<path d="M0 -24 V2"/><path d="M0 18 V18.5" stroke="${ACCENT}" stroke-opacity="1" stroke-width="12"/>`,
  ),
};

const FRAMES = 24;
const processingFrame = (index) => {
  const dots = [0, 1, 2].map((dot) => {
    const phase = (index / FRAMES) * Math.PI * 2 - dot * 0.9;
    const lift = Math.max(0, Math.sin(phase));
    return `<circle cx="${-42 + dot * 42}" cy="${-lift * 26}" r="13" fill="#ffffff" fill-opacity="${0.35 + lift * 0.6}" stroke="none"/>`;
  });
  return drawing(dots.join('')) + caption('Processing');
};

const editorsPick = (
  color,
) => `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">
  <circle cx="48" cy="48" r="44" fill="${color}"/>
  <path d="M48 23 l7.6 15.9 17.4 2.3 -12.7 12.2 3.1 17.3 L48 62.300 l-15.400 8.400 3.100 -17.300 L23 41.200 l17.400 -2.300 Z" fill="#fff"/>
</svg>`;

/** Eight calm faces without features, for members who have no picture of their own. */
const FACES = [
  ['#F4B393', '#FC3D03'],
  ['#8ED1C6', '#1C658D'],
  ['#F3D27A', '#AE8946'],
  ['#B9B4F2', '#5B4FC4'],
  ['#9ED08A', '#3E7D2B'],
  ['#F2A7B8', '#B8325A'],
  ['#A6C8F5', '#3B6FC9'],
  ['#C9C3B8', '#514C3E'],
];
const face = ([
  light,
  deep,
]) => `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">
  <rect width="200" height="200" fill="${light}"/>
  <circle cx="152" cy="46" r="74" fill="#fff" fill-opacity=".22"/>
  <circle cx="100" cy="82" r="34" fill="${deep}"/>
  <path d="M28 200 C30 150 62 130 100 130 S170 150 172 200 Z" fill="${deep}"/>
</svg>`;

const sheet = (inner) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 720 480">${backdrop}${inner}</svg>`;

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();

async function draw(svg, path, width = WIDTH, height = HEIGHT) {
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>*{margin:0;background:transparent}svg{display:block}</style>${svg}`);
  await page.screenshot({ path, omitBackground: true });
}

const asset = (name) => join(root, 'src/assets', name);
for (const [name, inner] of Object.entries(STILLS)) await draw(sheet(inner), asset(`${name}.png`));
mkdirSync(asset('default-profile-pics'), { recursive: true });
for (const [index, colors] of FACES.entries()) {
  await draw(face(colors), asset(`default-profile-pics/profile${index}.png`), 200, 200);
}
await draw(editorsPick(ACCENT), asset('editors-pick.png'), 96, 96);
await draw(editorsPick('#1C658D'), asset('turquoise-editors-pick.png'), 96, 96);

const folder = mkdtempSync(join(tmpdir(), 'frames-'));
for (let index = 0; index < FRAMES; index++) {
  await draw(sheet(processingFrame(index)), join(folder, `${String(index).padStart(2, '0')}.png`));
}
await browser.close();
execFileSync('ffmpeg', [
  ...['-y', '-loglevel', 'error', '-framerate', '16', '-i', join(folder, '%02d.png')],
  ...[
    '-vf',
    'scale=480:-1:flags=lanczos,split[a][b];[a]palettegen=max_colors=48[p];[b][p]paletteuse=dither=none',
  ],
  asset('aw-processing-placeholder.gif'),
]);
