import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono, type HonoRequest, type MiddlewareHandler } from 'hono';

import { readFields } from './fields';
import type { PushHub } from './push-hub';

/** Log entry of a request. */
export interface LoggedRequest {
  method: string;
  /** As it was sent: encoded, with any trailing slash. */
  path: string;
  query: Record<string, string>;
  /** In the order of the form; files by name. */
  fields: [name: string, value: string][];
  headers: Record<string, string>;
}

export interface Fault {
  /** Whole segments of a path, such as "/users/signIn"; "/" matches every request. */
  path: string;
  kind: 'drop' | 'notJson' | 'status' | 'delay' | 'late' | 'refuse';
  status?: number;
  ms?: number;
  text?: string;
  /** Number of requests that fail; all when absent. */
  times?: number;
  /** Only requests to this host name, such as "127.0.0.1", which stands for the second media host. */
  host?: string;
}

export interface Control {
  requests: LoggedRequest[];
  faults: Fault[];
  records: Map<string, unknown[]>;
  /** The TV's response when a phone signs somebody in on it. */
  tvAnswer: string;
}

export const createControl = (): Control => ({
  requests: [],
  faults: [],
  records: new Map(),
  tvAnswer: 'SUCCESS',
});

const LOGGED = /^\/(Server|api|published|storage)(\/|$)/;
/** Too many to log, but they can fail. */
const MEDIA = /^\/(clips|pictures)\//;
const KEPT_REQUESTS = 5000;

const pathOf = (url: string) => new URL(url).pathname;

/** Pictures and films fail only if the fault names their folder. */
const meets = (fault: Fault, path: string) =>
  MEDIA.test(path)
    ? MEDIA.test(`${fault.path}/`) && path.startsWith(fault.path)
    : `${path}/`.includes(`${fault.path.replace(/\/$/, '')}/`);

function takeFault({ faults }: Control, url: string) {
  const { pathname, hostname } = new URL(url);
  const index = faults.findIndex((fault) => meets(fault, pathname) && (fault.host ?? hostname) === hostname);
  const fault = faults[index];
  if (fault?.times !== undefined && --fault.times <= 0) faults.splice(index, 1);
  return fault;
}

async function writeDown({ requests }: Control, path: string, request: HonoRequest) {
  requests.push({
    method: request.method,
    path,
    query: request.query(),
    fields: (await readFields(request.raw.clone())).map(([name, value]) => [
      name,
      typeof value === 'string' ? value : value.name,
    ]),
    headers: request.header(),
  });
  if (requests.length > KEPT_REQUESTS) requests.shift();
}

/** Logs the app's requests and applies the faults that a test has set. */
export function logAndBreak(switches: Control): MiddlewareHandler<{ Bindings: HttpBindings }> {
  return async (c, next) => {
    const path = pathOf(c.req.url);
    const isLogged = LOGGED.test(path);
    if (!isLogged && !MEDIA.test(path)) return next();
    if (isLogged) await writeDown(switches, path, c.req);

    const fault = takeFault(switches, c.req.url);
    if (!fault) return next();
    const { kind, status = 500, ms = 1000, text = 'The service refused this call.' } = fault;
    if (kind === 'delay') {
      await new Promise((resolve) => setTimeout(resolve, ms));
      return next();
    }
    if (kind === 'late') {
      await next();
      return void (await new Promise((resolve) => setTimeout(resolve, ms)));
    }
    if (kind === 'drop') {
      c.env.incoming.socket.destroy();
      return RESPONSE_ALREADY_SENT;
    }
    if (kind === 'notJson') return c.html('<html><body>Bad gateway</body></html>');
    const refusal = { message: { type: 'error', text }, errors: text };
    return c.json(refusal, kind === 'refuse' ? 200 : (status as 500));
  };
}

/** The switches of a running service, for tests and flows. */
export function control(switches: Control, hub: PushHub, resetWorld: () => void) {
  const app = new Hono();
  const done = { done: true };

  app.post('/test/reset', (c) => {
    Object.assign(switches, createControl());
    resetWorld();
    return c.json(done);
  });
  app.get('/test/requests', (c) => c.json(switches.requests));
  app.delete('/test/requests', (c) => {
    switches.requests = [];
    return c.json(done);
  });
  app.post('/test/faults', async (c) => {
    switches.faults.push(await c.req.json<Fault>());
    return c.json(done);
  });
  app.delete('/test/faults', (c) => {
    switches.faults = [];
    return c.json(done);
  });
  app.post('/test/push', async (c) => {
    hub.push(await c.req.json<object>());
    return c.json({ heardBy: hub.size });
  });

  // Stands in for a TV in the local network, since browsers can't open TCP connections: responds with `tvAnswer`.
  app.post('/tcp', async (c) => {
    const exchange = await c.req.json<{ host: string; port: number; text: string }>();
    switches.records.set('tcp', (switches.records.get('tcp') ?? []).concat(exchange));
    return c.text(switches.tvAnswer);
  });
  app.post('/test/tv-answer', async (c) => {
    switches.tvAnswer = await c.req.text();
    return c.json(done);
  });

  // Records what the browser versions of third-party SDKs would have sent.
  app.post('/records/:kind', async (c) => {
    const kind = c.req.param('kind');
    // One record or a batch.
    const sent: unknown = JSON.parse(await c.req.text());
    switches.records.set(kind, (switches.records.get(kind) ?? []).concat(sent));
    return c.json(done);
  });
  app.get('/test/records/:kind', (c) => c.json(switches.records.get(c.req.param('kind')) ?? []));
  app.delete('/test/records/:kind', (c) => {
    switches.records.delete(c.req.param('kind'));
    return c.json(done);
  });
  return app;
}
