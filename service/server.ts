/*
 * Puts the whole service together on one HTTP server and returns its address and a way to stop it.
 * Requests pass the routes in the order in which they are registered: cross-origin headers, test
 * controls, the log with its faults, the service's own routes, and last the app. The world can be
 * swapped while the server runs, so routes and clocks get a function that returns the present one.
 */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { serve, type HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { api } from './api';
import { startPlayerClock } from './displays/player-clock';
import { displaySwitches } from './displays/switches';
import { startTvClock } from './displays/tv-clock';
import { appFiles, appProxy, noApp, tunnelUpgrades } from './http/app-host';
import { control, createControl, logAndBreak } from './http/control';
import { events, PushHub } from './http/push-hub';
import { media } from './media/media';
import { storage } from './media/storage';
import { pages } from './pages/pages';
import { published } from './published/published';
import { createWorld } from './world/create-world';

export interface ServiceOptions {
  /** 0 takes any free port. */
  port?: number;
  /** A bundler that serves the app. */
  appUrl?: string;
  /** The folder of a built app. */
  appDir?: string;
  /** Older players move on to the next work by timer; off in tests, which need a stable state. */
  isLively?: boolean;
}

export interface RunningService {
  url: string;
  close(): Promise<void>;
}

/** One service with a world of its own; any number can run side by side. */
export async function startService(options: ServiceOptions = {}): Promise<RunningService> {
  const hub = new PushHub();
  const switches = createControl();
  let world = createWorld();
  let endpoints = api(world, hub);
  // Both have to be replaced together, because the endpoints hold on to the world they were made
  // with. The hub and the switches live on.
  const reset = () => {
    world = createWorld();
    endpoints = api(world, hub);
  };

  // Without strict mode a path with a slash at its end meets the same route as one without.
  const app = new Hono<{ Bindings: HttpBindings }>({ strict: false });
  app.use(
    cors({
      origin: '*',
      allowMethods: ['GET', 'POST', 'OPTIONS'],
      allowHeaders: [
        'X-MyApiTokenHeader',
        'X-MyApiTokenHeaderPublic',
        'Content-Type',
        'Cache-Control',
        'Pragma',
      ],
      // By it the app judges how long ago a display was in contact.
      exposeHeaders: ['Date'],
    }),
  );
  // Registered ahead of logAndBreak, so that the test controls are neither logged nor hit by the
  // faults they set.
  app.route('/', control(switches, hub, reset));
  app.route(
    '/',
    displaySwitches(() => world, hub),
  );
  app.use(logAndBreak(switches));
  app.route('/', events(hub));
  // The arrow function looks up endpoints for each request; passing endpoints.fetch itself would
  // keep serving the old world after a reset.
  app.all('/Server/*', (c) => endpoints.fetch(c.req.raw, c.env));
  app.route('/', published());
  app.route(
    '/',
    media(() => world),
  );
  app.route(
    '/',
    storage(() => world),
  );
  app.route(
    '/',
    pages(() => world),
  );
  // Catches whatever is left, so it has to stay the last route. A bundler wins over a built folder
  // if both are given.
  if (options.appUrl) app.all('*', appProxy(options.appUrl));
  else app.get('*', options.appDir ? appFiles(options.appDir) : noApp);
  app.onError((error, c) => {
    console.error(`${c.req.method} ${c.req.path}:`, error);
    return c.json({ message: { type: 'error', text: error.message } }, 500);
  });

  const server = await new Promise<Server>((resolve, reject) => {
    const started = serve({ fetch: app.fetch, port: options.port ?? 0 }, () => resolve(started)) as Server;
    // A port that is already in use is reported by this event and not by serve, and without it the
    // caller would wait forever.
    started.once('error', reject);
  });
  if (options.appUrl) tunnelUpgrades(server, options.appUrl);
  const stopTvClock = startTvClock(() => world, hub);
  const stopPlayerClock = options.isLively ? startPlayerClock(() => world, hub) : undefined;

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    // The clocks stop first. server.close waits for open connections, and event streams stay open
    // by design, so these have to be cut for the promise to resolve.
    close: () =>
      new Promise((resolve) => {
        stopTvClock();
        stopPlayerClock?.();
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
