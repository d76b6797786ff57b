// Draws what the pairing screens show: node scripts/pictures/pairing.mjs
import { Buffer } from 'node:buffer';
import { join } from 'node:path';

import sharp from 'sharp';

import { root } from '../setup.mjs';

const WIDTH = 840;
const HEIGHT = 480;
const MODULES = 25;
const MODULE = 7;

/** The pattern of a fake QR code. */
const isDark = (x, y) => ((x * 7919 + y * 104729 + x * y * 31) >> 3) % 5 < 2;
const CORNERS = [
  [0, 0],
  [MODULES - 7, 0],
  [0, MODULES - 7],
];
const isInCorner = (x, y) =>
  CORNERS.some(([left, top]) => x >= left - 1 && x <= left + 7 && y >= top - 1 && y <= top + 7);

const square = (x, y, size, colour) =>
  `<rect x="${x * MODULE}" y="${y * MODULE}" width="${size * MODULE}" height="${size * MODULE}" fill="${colour}"/>`;
const places = Array.from({ length: MODULES ** 2 }, (_, place) => [
  place % MODULES,
  Math.floor(place / MODULES),
]);
const code = [
  ...places.filter(([x, y]) => !isInCorner(x, y) && isDark(x, y)).map(([x, y]) => square(x, y, 1, '#191919')),
  ...CORNERS.flatMap(([x, y]) => [
    square(x, y, 7, '#191919'),
    square(x + 1, y + 1, 5, '#fff'),
    square(x + 2, y + 2, 3, '#FC3D03'),
  ]),
].join('');

/** A room with a TV on its wall; the centre of its screen is at 420, 213. */
const room = (onScreen) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">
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
  ${onScreen}
  <rect x="0" y="430" width="${WIDTH}" height="50" fill="#8d8477"/>
</svg>`;

const qrCode = `<g transform="translate(${420 - (MODULES * MODULE) / 2} ${213 - (MODULES * MODULE) / 2})">
  <rect x="-16" y="-16" width="${MODULES * MODULE + 32}" height="${MODULES * MODULE + 32}" rx="12" fill="#fff"/>
  ${code}
</g>`;

const field = (y, label, value) => `
  <text x="300" y="${y}" font-family="sans-serif" font-size="19" fill="#777">${label}</text>
  <rect x="300" y="${y + 10}" width="240" height="46" rx="8" fill="#f1f1ef"/>
  <text x="318" y="${y + 41}" font-family="sans-serif" font-size="25" font-weight="bold" letter-spacing="5" fill="#191919">${value}</text>`;
const idAndCode = `<rect x="272" y="104" width="296" height="218" rx="12" fill="#fff"/>
  ${field(145, 'Display ID', '48 207')}${field(228, 'Code', '6193')}`;

const phone = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 248 400">
  <rect x="4" y="4" width="240" height="392" rx="34" fill="#191919"/>
  <rect x="14" y="14" width="220" height="372" rx="26" fill="#2d2d33"/>
  <g transform="translate(37 112)"><rect x="-8" y="-8" width="191" height="191" rx="12" fill="#fff"/>${code}</g>
  <path d="M24 140 V104 a10 10 0 0 1 10 -10 H70 M178 94 H214 a10 10 0 0 1 10 10 V140 M224 256 V292 a10 10 0 0 1 -10 10 H178 M70 302 H34 a10 10 0 0 1 -10 -10 V256"
    fill="none" stroke="#FC3D03" stroke-width="6" stroke-linecap="round"/>
</svg>`;

const camera = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 240">
  <circle cx="180" cy="120" r="112" fill="#FC3D03" opacity=".1"/>
  <g fill="none" stroke="#8a8a8a" stroke-width="9" stroke-linecap="round" stroke-linejoin="round">
    <path d="M104 92 H138 L152 70 H208 L222 92 H256 a12 12 0 0 1 12 12 V170 a12 12 0 0 1 -12 12 H104 a12 12 0 0 1 -12 -12 V104 a12 12 0 0 1 12 -12Z"/>
    <circle cx="180" cy="134" r="27"/><path d="M88 52 L272 196" stroke="#FC3D03"/>
  </g>
</svg>`;

const CONFETTI_COLOURS = ['#FC3D03', '#F2B84B', '#7EA1FA', '#58B98A', '#E77BA4'];
const confetti = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 828 800">
  ${Array.from({ length: 90 }, (_, index) => {
    const x = (index * 347) % 828;
    const y = (index * index * 53) % 760;
    const size = 8 + ((index * 7) % 9);
    return `<rect x="${x}" y="${y}" width="${size}" height="${size / 2}" rx="2" transform="rotate(${(index * 47) % 180} ${x} ${y})"
      fill="${CONFETTI_COLOURS[index % CONFETTI_COLOURS.length]}" opacity="${(0.85 * (1 - y / 800)).toFixed(2)}"/>`;
  }).join('')}
</svg>`;

/** A phone that controls a TV, in the app's accent colour. */
const success = (accent) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 560">
  <defs><linearGradient id="art" x1="0" y1="0" x2="1" y2="1">
    <stop offset="0" stop-color="#16233c"/><stop offset=".6" stop-color="${accent}"/><stop offset="1" stop-color="#f7e3c4"/>
  </linearGradient></defs>
  <rect x="50" y="60" width="560" height="330" rx="14" fill="#3a3a3d"/>
  <rect x="61" y="71" width="538" height="308" rx="6" fill="url(#art)"/>
  <path d="M61 280 C170 190 250 270 350 225 S520 180 599 240 V373 a6 6 0 0 1 -6 6 H67 a6 6 0 0 1 -6 -6Z" fill="#fff" opacity=".16"/>
  <path d="M330 390 V440 M230 440 H430" stroke="#3a3a3d" stroke-width="14" stroke-linecap="round"/>
  <rect x="500" y="210" width="170" height="320" rx="26" fill="#000"/><rect x="505" y="215" width="160" height="310" rx="22" fill="#2d2d33"/>
  <circle cx="585" cy="370" r="52" fill="${accent}"/>
  <path d="M562 371 L579 389 L611 353" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;

const PICTURES = {
  'display-with-qr': room(qrCode),
  'display-with-inputs': room(idAndCode),
  'phone-with-qr': phone,
  'camera-permission': camera,
  confetti,
  'pairing-success-orange': success('#FC3D03'),
  'pairing-success-gold': success('#AE8946'),
  'pairing-success-blue': success('#7EA1FA'),
};

for (const [name, drawing] of Object.entries(PICTURES)) {
  await sharp(Buffer.from(drawing), { density: 72 })
    .png({ compressionLevel: 9, palette: true })
    .toFile(join(root, `src/assets/${name}.png`));
}
