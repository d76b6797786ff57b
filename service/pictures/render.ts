import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

import sharp from 'sharp';

import { drawSvg, type Recipe } from './draw';

// Shared by all services on this machine: a recipe always gives the same picture, until this folder changes.
const CACHE = join(__dirname, '../../node_modules/.cache/pictures');

const edition = createHash('sha1');
readdirSync(__dirname).forEach((file) => edition.update(readFileSync(join(__dirname, file))));
const EDITION = edition.digest('hex');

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

/** The picture as JPEG. */
export async function render(recipe: Recipe): Promise<Buffer> {
  const name = createHash('sha1').update(EDITION + JSON.stringify(recipe));
  const file = join(CACHE, `${name.digest('hex')}.jpg`);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;

  const picture = await sharp(Buffer.from(drawSvg(recipe)))
    .composite([grain])
    .jpeg({ quality: 90 })
    .toBuffer();
  await mkdir(CACHE, { recursive: true });
  const unfinished = `${file}.${process.pid}-${Math.random()}`;
  await writeFile(unfinished, picture);
  await rename(unfinished, file);
  return picture;
}
