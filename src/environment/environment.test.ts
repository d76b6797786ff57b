import { setItem } from '@/platform/storage';

/** The environment is module state, so each test loads the modules anew. */
async function start() {
  jest.resetModules();
  return {
    ...(await import('./environment')),
    ...(await import('./media-address')),
    ...(await import('./web-links')),
  };
}

const answers = (app: Awaited<ReturnType<typeof start>>) => ({
  api: app.getAPI(),
  url: app.getURL(),
  small: app.getSmallUrl(),
  isProd: app.getIsProd(),
  env: app.getENV(),
  key: app.getBranchENV(),
  version: app.getAPIVersion(),
});

const BRANCH = { url: 'https://new-player.orvo.example/', env: 'dev', branch: 'new-player' };

beforeEach(() => window.localStorage.clear());

it('starts in production', async () => {
  expect(answers(await start())).toEqual({
    api: 'http://localhost/Server',
    url: 'http://localhost',
    small: 'localhost',
    isProd: true,
    env: 'prod',
    key: 'prod',
    version: 'v1.14.11(3)',
  });
});

it('switches once the choice is stored, and finds it again at the next start', async () => {
  const app = await start();
  const isSwitched = app.setEnv(BRANCH);
  expect(app.getIsProd()).toBe(true);
  await isSwitched;
  const expected = {
    api: 'https://new-player.orvo.example/Server',
    url: 'https://new-player.orvo.example',
    small: 'new-player.orvo.example',
    isProd: false,
    env: 'dev new-player',
    key: 'dev',
    version: 'v1.14.11(3) new-player',
  };
  expect(answers(app)).toEqual(expected);
  expect(app.toMediaAddress('//host/a.jpg')).toBe('https://host/a.jpg');

  const next = await start();
  expect(await next.applyStoredEnv()).toBe(JSON.stringify(BRANCH));
  expect(answers(next)).toEqual(expected);

  await next.setEnv(next.PRE_API);
  expect(answers(next)).toMatchObject({ env: 'pre', key: 'pre', version: 'v1.14.11(3) pre', isProd: false });
});

it('takes a stored address that nothing else is known of for a typed one', async () => {
  await setItem('API', 'http://10.0.0.5:4000/Server');
  const app = await start();
  await app.applyStoredEnv();
  expect(answers(app)).toMatchObject({
    env: 'dynamic 10.0.0.5:4000',
    key: 'dynamic',
    version: 'v1.14.11(3) 10.0.0.5:4000',
  });
  expect(app.toMediaAddress('//10.0.0.5:4000/a.jpg')).toBe('http://10.0.0.5:4000/a.jpg');
});

it('loads the list of deployments once, and again only after a failure', async () => {
  const app = await start();
  const reply = jest.fn().mockRejectedValueOnce(new TypeError('offline')).mockResolvedValue([BRANCH]);
  globalThis.fetch = jest.fn(async () => ({ ok: true, json: reply })) as unknown as typeof fetch;

  expect(app.isOwnWebLink(`${BRANCH.url}artwork/4`)).toBe(false);
  for (let call = 0; call < 3; call++) await app.applyEnvsList();
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(app.getDynamicEnvs()).toEqual([BRANCH]);
  expect(app.isOwnWebLink(`${BRANCH.url}artwork/4`)).toBe(true);
  expect(app.isOwnWebLink('https://localhost.example/artwork/4')).toBe(false);
});
