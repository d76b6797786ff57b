/*
 * Serves JSON files that lie beside this module, passing each text through `withHost` with the
 * requested host, and answers a fixed list of two endpoints at the request's own origin.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import { Hono } from 'hono';

import { withHost } from '../world/media-address';

/** Configuration files for the content of some screens; the same for every environment. */
export function published() {
  return new Hono()
    .get('/published/:file{[\\w-]+\\.json}', async (c) => {
      // `home_pre.json` and `home_dev.json` both become `home`, so they read the same file as
      // `home.json`.
      const name = c.req.param('file').replace(/(_pre|_dev)?\.json$/, '');
      // A failed read becomes `undefined` and ends as a 404.
      const text = await readFile(join(__dirname, `${name}.json`), 'utf8').catch(() => undefined);
      if (!text) return c.notFound();
      const host = c.req.header('Host') ?? new URL(c.req.url).host;
      return c.body(withHost(text, host), 200, {
        'Content-Type': 'application/json',
        'Cache-Control': 'no-cache',
      });
    })
    .get('/api/get-endpoints', (c) =>
      c.json([
        { url: `${new URL(c.req.url).origin}/`, env: 'dev', branch: 'local' },
        { url: `${new URL(c.req.url).origin}/`, env: 'pre', branch: 'preview' },
      ]),
    );
}
