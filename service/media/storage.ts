/*
 * Takes a form with a key, a file and a signature, and keeps the file in the uploads of the
 * current world, from where the GET route reads it back. Nothing goes to disk, and a second upload
 * under the same key replaces the first.
 */
import { Hono } from 'hono';

import { readFields } from '../http/fields';
import type { World } from '../world/world';

/** Accepts picture uploads like a storage bucket, and serves them. */
export function storage(getWorld: () => World) {
  return new Hono()
    .post('/storage/:bucket', async (c) => {
      const fields = new Map(await readFields(c.req.raw));
      const [key, file] = [fields.get('key'), fields.get('file')];
      if (typeof key !== 'string' || !(file instanceof File))
        return c.text('A key and a file are needed.', 400);
      if (!fields.get('signature')) return c.text('This upload is not signed.', 403);
      getWorld().uploads.set(key, file);
      return c.body(null, 204);
    })
    .get('/storage/:bucket/:key{.+}', async (c) => {
      // The pattern .+ lets a key contain slashes, so "a/b.jpg" arrives whole.
      const file = getWorld().uploads.get(c.req.param('key'));
      if (!file) return c.notFound();
      return c.body(await file.arrayBuffer(), 200, { 'Content-Type': file.type || 'image/jpeg' });
    });
}
