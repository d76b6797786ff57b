// npm start: the local service and the app behind it, on one address.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';

import { ensurePackages, root } from './setup.mjs';

const PORT = process.env.PORT ?? '4000';
const BUNDLER_PORT = process.env.BUNDLER_PORT ?? '8081';

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(Number(port), () => probe.close(() => resolve(true)));
  });

for (const [name, port] of Object.entries({ PORT, BUNDLER_PORT })) {
  if (await isFree(port)) continue;
  console.error(`Port ${port} is taken. Choose another one: ${name}=${Number(port) + 100} npm start`);
  process.exit(1);
}

ensurePackages();

/** Runs the program directly: npx or a shell wouldn't forward the signal that ends it. */
const run = (program, args, options) =>
  spawn(process.execPath, [join(root, 'node_modules', program), ...args], { cwd: root, ...options });

const children = [
  run('expo/bin/cli', ['start', '--port', BUNDLER_PORT], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_PUBLIC_LOCAL_SERVICE_PORT: PORT },
  }),
  run('tsx/dist/cli.mjs', ['watch', '--clear-screen=false', 'service/main.ts'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, PORT, APP_URL: `http://localhost:${BUNDLER_PORT}` },
  }),
];

const stop = (code = 0) => {
  children.forEach((child) => child.kill());
  process.exit(code);
};
children.forEach((child) => child.on('exit', (code) => stop(code ?? 0)));
process.on('SIGINT', () => stop());
process.on('SIGTERM', () => stop());

async function isUp(address) {
  return fetch(address).then(
    () => true,
    () => false,
  );
}

while (
  !(await isUp(`http://localhost:${PORT}/`)) ||
  !(await isUp(`http://localhost:${BUNDLER_PORT}/status`))
) {
  await new Promise((resolve) => setTimeout(resolve, 300));
}
console.log(`
  Orvo runs at      http://localhost:${PORT}
  Sign in with      demo@orvo.test  /  orvo1234

  The bundler's own page (port ${BUNDLER_PORT}) has no service behind it.
`);
