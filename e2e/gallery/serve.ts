/*
 * Puts a small site before a local service and the bundler: the start page is the bundler's own
 * with the gallery's script in place of the app's, and all else is passed on.
 */
import type { Server } from 'node:http';

import { serve } from '@hono/node-server';
import { Hono } from 'hono';

import { appProxy, tunnelUpgrades } from '../../service/http/app-host';
import { startService } from '../../service/server';

/** Serves the gallery from a running bundler, with its own local service. */
export async function startGallery(bundler: string) {
  const service = await startService({ port: 0, appUrl: bundler });
  const site = new Hono();
  // Registered before the catch-all route, which would otherwise answer for the start page too.
  site.get('/', async (c) => {
    const page = await fetch(bundler).then((reply) => reply.text());
    return c.html(page.replace('/index.ts.bundle', '/e2e/gallery/index.tsx.bundle'));
  });
  site.all('*', appProxy(service.url));
  return new Promise<{ url: string; close: () => Promise<void> }>((resolve) => {
    // Without PORT the system picks a free port, so the address is known, and the promise
    // resolved, only once the server listens.
    const server = serve({ fetch: site.fetch, port: Number(process.env.PORT ?? 0) }, ({ port }) =>
      resolve({
        url: `http://localhost:${port}`,
        close: async () => {
          server.close();
          await service.close();
        },
      }),
    );
    // Upgraded connections don't pass through the routes above, so they are tunnelled to the
    // bundler separately.
    tunnelUpgrades(server as Server, bundler);
  });
}
