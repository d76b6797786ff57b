import { readFile } from 'node:fs/promises';
import type { Server } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import type { Context, Handler } from 'hono';
import { proxy } from 'hono/proxy';
import { getMimeType } from 'hono/utils/mime';
import { tryDecodeURIComponent } from 'hono/utils/url';

const COMPRESSIBLE = /^(text\/|application\/(javascript|json|manifest|wasm)|image\/svg|font\/(ttf|otf))/;

const packers = {
  br: (body: Buffer) =>
    promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }) as Promise<Buffer>,
  gzip: (body: Buffer) => promisify(gzip)(body) as Promise<Buffer>,
};

type Packing = keyof typeof packers | 'none';

function choosePacking(type: string, accepted: string): Packing {
  if (!COMPRESSIBLE.test(type)) return 'none';
  return (['br', 'gzip'] as const).find((name) => accepted.includes(name)) ?? 'none';
}

/** The files of a built app; a path that names no file is a page of the app. */
export function appFiles(folder: string): Handler {
  const packed = new Map<string, Promise<Buffer>>();

  const read = (file: string, packing: Packing) => {
    const key = `${packing}:${file}`;
    let body = packed.get(key);
    if (!body) {
      body = readFile(file).then((plain) => (packing === 'none' ? plain : packers[packing](plain)));
      packed.set(key, body);
      body.catch(() => packed.delete(key));
    }
    return body;
  };

  const root = normalize(folder + sep);

  const send = async (c: Context, path: string, cacheControl: string) => {
    const file = join(root, path);
    if (!file.startsWith(root)) return undefined;
    const type = getMimeType(file) ?? 'application/octet-stream';
    const packing = choosePacking(type, c.req.header('Accept-Encoding') ?? '');
    const body = await read(file, packing).catch(() => undefined);
    if (!body) return undefined;
    return c.body(new Uint8Array(body), 200, {
      'Content-Type': type,
      Vary: 'Accept-Encoding',
      'Cache-Control': cacheControl,
      ...(packing !== 'none' && { 'Content-Encoding': packing }),
    });
  };

  return async (c) => {
    const path = tryDecodeURIComponent(new URL(c.req.url).pathname);
    // Built files have a content hash in their names, so they can be cached for good.
    const file = extname(path) && (await send(c, path, 'public, max-age=31536000, immutable'));
    if (file) return file;
    const isPage = !extname(path) || c.req.header('Accept')?.includes('text/html');
    return (isPage && (await send(c, 'index.html', 'no-cache'))) || c.notFound();
  };
}

/** Forwards requests that the service has no route for to the bundler. */
export function appProxy(appUrl: string): Handler {
  return async (c) => {
    const { pathname, search } = new URL(c.req.url);
    const headers = { ...c.req.header(), host: undefined, origin: undefined, 'accept-encoding': 'identity' };
    try {
      return await proxy(appUrl.replace(/\/$/, '') + pathname + search, {
        method: c.req.method,
        headers,
        body: ['GET', 'HEAD'].includes(c.req.method) ? undefined : c.req.raw.body,
      });
    } catch {
      return c.text(`The bundler at ${appUrl} does not answer yet. Try again in a moment.`, 502);
    }
  };
}

/** Tunnels web sockets to the bundler, for its hot reload. */
export function tunnelUpgrades(server: Server, appUrl: string) {
  const { hostname, port, host, origin } = new URL(appUrl);
  server.on('upgrade', (request, socket, head) => {
    const bundler = connect(Number(port || 80), hostname, () => {
      const headers = { ...request.headers, host, ...(request.headers.origin && { origin }) };
      const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}`);
      bundler.write([`GET ${request.url} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
      bundler.write(head);
      bundler.pipe(socket).pipe(bundler);
    });
    bundler.on('error', () => socket.destroy());
    socket.on('error', () => bundler.destroy());
    socket.on('close', () => bundler.destroy());
  });
}

export const noApp = (c: Context) =>
  c.text('The service runs. Start it with APP_URL or APP_DIR to see the app here.');
