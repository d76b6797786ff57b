/*
 * Builds a face from a few random choices: skin, hair, clothes, glasses, beard and mouth. The
 * parts are written for a square of 100 units and scaled to the picture's width at the end, while
 * the wall behind is drawn at full size. Parts later in the list cover earlier ones, so their
 * order is as much a part of the drawing as their shapes.
 */
import type { Canvas } from './styles';
import { mix } from './palettes';
import { glow, linear, path, shape } from './svg';

/**
 * From light to dark; portrait relies on this order when it chooses the hair.
 */
const SKINS = ['#f6d5bd', '#eebf9c', '#d99f76', '#b97a52', '#8d5636', '#5f3a26'];
const HAIRS = ['#1d1715', '#3b2518', '#6e4224', '#a86a35', '#d9ad6a', '#b8b4ae', '#8e2f2a'];

/** A member's picture: a calm face in front of a coloured wall. */
export function portrait({ width, height, random, colors }: Canvas) {
  // The place in the list is drawn instead of the colour itself, because the hair depends on it:
  // the three lighter skins can have any of the hair colours, the three darker ones just the first
  // two.
  const tone = random.whole(0, SKINS.length - 1);
  const skin = SKINS[tone];
  const hair = random.pick(tone < 3 ? HAIRS : HAIRS.slice(0, 2));
  // Derived from the skin, so that neck, nose and mouth suit every tone.
  const shadow = mix(skin, '#3a1420', 0.28);
  const [wall, cloth] = random.some(colors.slice(1, 5), 2);
  const ink = mix(skin, '#120a0a', 0.82);

  // Everything stands in a square of 100; the face is 36 wide.
  const cuts = [
    // short
    '<path d="M30 44C27 22 40 15 51 16C66 16 73 26 70 44C67 36 62 32 55 31C45 33 36 33 33 36Z"/>',
    // long
    '<path d="M30 50C25 22 38 14 50 14C63 14 76 22 71 50C71 64 74 72 77 78H62V44C62 36 58 31 52 30C42 31 37 36 37 44V78H23C27 72 30 62 30 50Z"/>',
    // curls
    [
      [33, 36, 9],
      [37, 25, 10],
      [48, 19, 11],
      [60, 22, 10],
      [67, 32, 9],
      [70, 41, 6],
      [30, 44, 6],
    ]
      .map(([cx, cy, r]) => shape('circle', { cx, cy, r }))
      .join(''),
    // bun
    '<circle cx="50" cy="11" r="8"/><path d="M31 44C28 24 39 17 50 17C61 17 72 24 69 44C66 34 59 29 50 28C41 29 34 34 31 44Z"/>',
    // bob
    '<path d="M28 60C24 26 37 15 50 15C63 15 76 26 72 60C68 62 65 62 63 61L64 42C58 40 50 36 46 31C43 37 39 41 36 42L37 61C35 62 32 62 28 60Z"/>',
    // cropped
    '<path d="M32 38C32 24 40 18 50 18C60 18 68 24 68 38C65 30 60 26 50 26C40 26 35 30 32 38Z"/>',
  ];
  // Either the markup or an empty string, which leaves no trace when the parts are joined.
  const glasses = random.chance(0.3)
    ? `<g fill="none" stroke="${ink}" stroke-width="1.3"><circle cx="42.500" cy="45" r="5.600"/><circle cx="57.500" cy="45" r="5.600"/><path d="M48 44Q50 43 52 44"/></g>`
    : '';
  const beard = random.chance(0.2)
    ? `<path d="M33 50C34 68 42 72 50 72C58 72 66 68 67 50C63 58 58 56 50 56C42 56 37 58 33 50Z" fill="${hair}"/>`
    : '';
  // A smile, a fainter one and a straight line.
  const mouth = random.pick(['M45 58Q50 62 55 58', 'M45.5 59Q50 61 54.5 58.500', 'M46 59H54']);
  const isHairBehind = random.chance(0.5);
  // The cuts carry no colour of their own; they take it from the group that is put around them at
  // the end of the face.
  const cut = random.pick(cuts);

  // From back to front: hair behind the head, neck, clothes and collar, head and ears, beard,
  // eyes, lines of the face, cheeks, glasses and last the cut, whose fringe must lie over the
  // forehead.
  const face = [
    `<g fill="${mix(hair, '#000000', 0.18)}">${isHairBehind ? '<path d="M29 44C27 22 73 22 71 44L74 70H26Z"/>' : ''}</g>`,
    `<path d="M43 60H57V76Q50 82 43 76Z" fill="${shadow}"/>`,
    `<path d="M8 104C10 84 28 78 43 74Q50 82 57 74C72 78 90 84 92 104Z" fill="${cloth}"/>`,
    `<path d="M43 74Q50 84 57 74L60 75.500Q50 90 40 75.500Z" fill="${mix(cloth, '#ffffff', 0.35)}"/>`,
    shape('ellipse', { cx: 50, cy: 45, rx: 18, ry: 23, fill: skin }),
    shape('ellipse', { cx: 32, cy: 47, rx: 3, ry: 4.5, fill: skin }),
    shape('ellipse', { cx: 68, cy: 47, rx: 3, ry: 4.5, fill: skin }),
    beard,
    `<g fill="#ffffff" fill-opacity=".9"><ellipse cx="42.5" cy="45.5" rx="3.1" ry="2.2"/><ellipse cx="57.5" cy="45.5" rx="3.1" ry="2.2"/></g>`,
    `<g fill="${ink}"><circle cx="42.5" cy="45.5" r="1.7"/><circle cx="57.5" cy="45.5" r="1.7"/></g>`,
    `<g fill="none" stroke-linecap="round">${path('M39 40.500Q42.500 38.500 46 40.500M54 40.500Q57.500 38.500 61 40.500', { stroke: ink, 'stroke-width': 1.2 })}${path('M50 46Q48 51 50.500 52', { stroke: shadow, 'stroke-width': 1.3 })}${path(mouth, { stroke: mix(shadow, '#a3262a', 0.5), 'stroke-width': 1.6 })}</g>`,
    `<g fill="#e0665a" fill-opacity=".18"><circle cx="38.500" cy="53" r="3.600"/><circle cx="61.500" cy="53" r="3.600"/></g>`,
    glasses,
    `<g fill="${hair}">${cut}</g>`,
  ];
  // The scale follows the width alone: at 320 it is 3.2, and the face of 36 units becomes about
  // 115 wide. A picture lower than it is wide would lose the shoulders at its bottom.
  return [
    linear('wall', [mix(wall, '#ffffff', 0.35), wall], 20),
    glow('light', '#ffffff', 0.5),
    shape('rect', { width, height, fill: 'url(#wall)' }),
    shape('circle', { cx: width * 0.3, cy: height * 0.25, r: width * 0.5, fill: 'url(#light)' }),
    `<g transform="scale(${width / 100})">${face.join('')}</g>`,
  ].join('');
}
