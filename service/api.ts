import { Hono } from 'hono';

import { Call, Refusal, refusal, type Endpoints, type Service } from './http/call';
import { readFields } from './http/fields';
import type { PushHub } from './http/push-hub';
import { account } from './resources/account';
import { browsing } from './resources/browsing';
import { content } from './resources/content';
import { credits } from './resources/credits';
import { displays } from './resources/displays';
import { editing } from './resources/editing';
import { favorites } from './resources/favorites';
import { ownLists } from './resources/own-lists';
import { profile } from './resources/profile';
import { transfers } from './resources/transfers';
import { webPages } from './resources/web-pages';
import { withHost } from './world/media-address';
import { accountOfToken } from './world/sessions';
import type { World } from './world/world';

const RESOURCES: ((service: Service) => Endpoints)[] = [
  account,
  profile,
  content,
  ownLists,
  favorites,
  editing,
  browsing,
  displays,
  transfers,
  credits,
  webPages,
];

/** Every endpoint of the service over one world. */
export function api(world: World, hub: PushHub) {
  const app = new Hono({ strict: false }).basePath('/Server');
  const service: Service = { world, hub };

  RESOURCES.forEach((resource) =>
    Object.entries(resource(service)).forEach(([route, answer]) => {
      const [method, path] = route.split(' ');
      app.on(method, path, async (c) => {
        const token = c.req.header('X-MyApiTokenHeader');
        const owner = accountOfToken(world, token);
        if (token && !owner) throw new Refusal('This session is over.', 401);
        const reply = await answer(new Call(c, await readFields(c.req.raw), owner));
        const host = c.req.header('Host') ?? new URL(c.req.url).host;
        return c.body(withHost(JSON.stringify(reply), host), 200, { 'Content-Type': 'application/json' });
      });
    }),
  );

  app.notFound((c) => c.json(refusal(`${c.req.method} ${c.req.path} is not known here.`), 404));
  app.onError((error, c) => {
    if (!(error instanceof Refusal)) console.error(`${c.req.method} ${c.req.path}:`, error);
    const status = error instanceof Refusal ? error.status : 500;
    return c.json({ ...refusal(error.message), errors: error.message }, status as 500);
  });
  return app;
}
