/** Draws the icon font and its table of names: npx tsx scripts/icons/build.ts */
import { copyFile, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import CanvasKitInit from 'canvaskit-wasm';
import svgtofont from 'svgtofont';

import { drawGlyphs } from './glyphs';
import { createPen, GRID } from './pen';
import { toFontOutline } from './winding';

/**
 * The table of codes sits next to the font, and a build reads it before it writes either of them.
 */
const FONTS = join(__dirname, '../../src/assets/fonts');
const TABLE = join(FONTS, 'icomoon.json');
const EM = 1024;
/**
 * New codes start here, within Unicode's private use area, so that no icon takes the place of a
 * real character.
 */
const FIRST_CODE = 0xe900;

/** An icon keeps its code for good: fonts of earlier versions may still be cached. */
async function assignCodes(names: string[]) {
  const earlier: Record<string, number> = JSON.parse(await readFile(TABLE, 'utf8'));
  let next = FIRST_CODE;
  const taken = new Set(Object.values(earlier));
  const freeCode = () => {
    // With 0xe900 and 0xe901 taken, the first new name gets 0xe902, and adding that to the set
    // keeps it from the next name.
    while (taken.has(next)) next += 1;
    taken.add(next);
    return next;
  };
  return Object.fromEntries(names.map((name) => [name, earlier[name] ?? freeCode()]));
}

async function build() {
  const canvasKit = await CanvasKitInit();
  const pen = createPen(canvasKit);
  const glyphs = drawGlyphs(pen);
  // New names get their codes in this order, so the fixed locale gives the same codes on machines
  // set to other languages.
  const names = Object.keys(glyphs).sort((one, other) => one.localeCompare(other, 'en'));
  const codes = await assignCodes(names);

  const folder = await mkdtemp(join(tmpdir(), 'icons-'));
  for (const name of names) {
    const outline = pen.move(glyphs[name], EM / GRID, 0, 0);
    // Only wordmarks are wider than the grid.
    const right = outline.getBounds()[2];
    // The full wordmark ends near 48.75 grid units, which is 2080 font units, so its width is 2080
    // + 42.7, rounded up to 2123.
    const width = right > EM ? Math.ceil(right + EM / GRID) : EM;
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${EM}"><path d="${toFontOutline(canvasKit, outline)}"/></svg>`;
    await writeFile(join(folder, `${name}.svg`), svg);
  }

  await svgtofont({
    src: folder,
    dist: join(folder, 'font'),
    fontName: 'icomoon',
    css: false,
    log: false,
    excludeFormat: ['eot', 'woff', 'woff2', 'svg', 'symbol.svg'],
    svgicons2svgfont: { fontHeight: EM, descent: EM / 16, normalize: true },
    getIconUnicode: (name) => [String.fromCodePoint(codes[name]), 0],
  });
  // An error before this step leaves the old font and the old table in place, still matching each
  // other.
  await copyFile(join(folder, 'font/icomoon.ttf'), join(FONTS, 'icomoon.ttf'));
  await writeFile(TABLE, `${JSON.stringify(codes, null, 2)}\n`);
  await rm(folder, { recursive: true });
  console.log(`${names.length} icons`);
}

build();
