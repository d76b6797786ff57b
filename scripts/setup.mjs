// Installs what a fresh clone lacks: the packages, and a browser for the flows.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

const changedAt = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

export function ensurePackages() {
  const installed = changedAt(join(root, 'node_modules/.package-lock.json'));
  if (installed >= changedAt(join(root, 'package-lock.json'))) return;
  console.log('Installing the packages …');
  execFileSync('npm', ['ci'], { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' });
}

const BROWSERS = ['chromium', 'google-chrome', 'google-chrome-stable', 'chromium-browser'];
const MAC_BROWSERS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

/** The path of an installed Chrome or Chromium; the variable CHROMIUM takes precedence. */
export function findBrowser() {
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => BROWSERS.map((name) => join(folder, name)));
  return [process.env.CHROMIUM, ...onPath, ...MAC_BROWSERS].find((path) => path && existsSync(path));
}

export async function ensureBrowser() {
  if (findBrowser()) return;
  console.log('Installing a browser for the flows …');
  if (spawnSync('apt-get', ['--version']).status === 0) {
    const sudo = process.getuid?.() === 0 ? [] : ['sudo'];
    for (const args of [['update'], ['install', '-y', 'chromium']]) {
      const [command, ...rest] = [...sudo, 'apt-get', ...args];
      execFileSync(command, rest, { stdio: ['ignore', 'ignore', 'inherit'] });
    }
    return;
  }
  execFileSync('npx', ['playwright-core', 'install', 'chromium'], { cwd: root, stdio: 'inherit' });
  const { chromium } = await import('playwright-core');
  process.env.CHROMIUM = chromium.executablePath();
}
