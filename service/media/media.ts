/*
 * Serves JPEG pictures, drawn when they are asked for, and mp4 or mp3 files from the folder of
 * this module. A picture's address is looked up as a recipe in the current world and handed to
 * render; a clip goes through sendPart, which streams the whole file or one byte range. Both may
 * be cached for a day.
 */
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { join } from 'node:path';
import { Readable } from 'node:stream';

import { Hono, type Context } from 'hono';
import { getMimeType } from 'hono/utils/mime';

import { findRecipe } from '../pictures/recipes';
import { render } from '../pictures/render';
import type { World } from '../world/world';

const KEEP = 'public, max-age=86400';
/**
 * Allows no slash, and no dot but the one before the extension, so the joined path stays in this
 * folder.
 */
const FILE_NAME = /^[\w-]+\.(mp4|mp3)$/;

/** Responds to a range request, which players send when they seek. */
async function sendPart(c: Context, file: string) {
  const { size } = await stat(file);
  // A missing header, or one with several ranges, leaves both numbers undefined, and the whole
  // file goes out with 200.
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(c.req.header('Range') ?? '') ?? [];
  const isPart = Boolean(from || to);
  // Of 1000 bytes, "bytes=900-" and "bytes=-100" both give 900 to 999; in the second, the number
  // counts from the end.
  const start = from ? Number(from) : isPart ? Math.max(0, size - Number(to)) : 0;
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  // Reached when the range starts behind the last byte, as with "bytes=1000-" for 1000 bytes, and
  // for an empty file.
  if (start > end) return c.body(null, 416, { 'Content-Range': `bytes */${size}` });
  const body = Readable.toWeb(createReadStream(file, { start, end })) as ReadableStream;
  return c.body(body, isPart ? 206 : 200, {
    'Content-Type': getMimeType(file) ?? 'application/octet-stream',
    'Content-Length': String(end - start + 1),
    'Accept-Ranges': 'bytes',
    'Cache-Control': KEEP,
    ...(isPart && { 'Content-Range': `bytes ${start}-${end}/${size}` }),
  });
}

/** Pictures, rendered on request; films and sounds from this folder. */
export function media(getWorld: () => World) {
  return new Hono()
    .get('/pictures/:kind/:file', async (c) => {
      const { kind, file } = c.req.param();
      const recipe = findRecipe(getWorld(), kind, file.replace(/\.jpg$/, ''));
      if (!recipe) return c.notFound();
      const caption = c.req.query('text');
      return c.body(new Uint8Array(await render({ ...recipe, ...(caption && { caption }) })), 200, {
        'Content-Type': 'image/jpeg',
        'Cache-Control': KEEP,
      });
    })
    .get('/clips/:file', (c) => {
      const { file } = c.req.param();
      // A file that does not exist makes stat reject, which turns into a 404 here.
      return FILE_NAME.test(file)
        ? sendPart(c, join(__dirname, file)).catch(() => c.notFound())
        : c.notFound();
    });
}
