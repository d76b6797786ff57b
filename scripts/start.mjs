// npm start: the local service and the app behind it, on one address.
import { spawn } from 'node:child_process';

import { ensurePackages, root } from './setup.mjs';

const PORT = process.env.PORT ?? '4000';
const BUNDLER_PORT = process.env.BUNDLER_PORT ?? '8081';

ensurePackages();

const children = [
  spawn('npx', ['expo', 'start', '--port', BUNDLER_PORT], { cwd: root, stdio: 'inherit' }),
  spawn('npx', ['tsx', 'watch', '--clear-screen=false', 'service/main.ts'], {
    cwd: root,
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
`);
