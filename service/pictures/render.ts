import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

import sharp from 'sharp';

import { drawSvg, type Recipe } from './draw';

// Shared by all services on this machine: a drawing is always the same, and its text names its file.
const CACHE = join(__dirname, '../../node_modules/.cache/pictures');

/** A fine grain, which keeps soft gradients from showing steps. */
const grain = {
  input: {
    create: {
      width: 256,
      height: 256,
      channels: 3 as const,
      background: '#808080',
      noise: { type: 'gaussian' as const, mean: 128, sigma: 6 },
    },
  },
  tile: true,
  blend: 'soft-light' as const,
};

const QUALITY = 90;

/** The picture as JPEG. */
export async function render(recipe: Recipe): Promise<Buffer> {
  const svg = drawSvg(recipe);
  const file = join(CACHE, `${createHash('sha1').update(svg).digest('hex')}-${QUALITY}.jpg`);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;

  const picture = await sharp(Buffer.from(svg))
    .composite([grain])
    .jpeg({ quality: QUALITY })
    .toBuffer();
  await mkdir(CACHE, { recursive: true });
  const unfinished = `${file}.${process.pid}-${Math.random()}`;
  await writeFile(unfinished, picture);
  await rename(unfinished, file);
  return picture;
}
