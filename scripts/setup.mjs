// Installs what a fresh clone lacks: the packages, and a browser for the flows. Run by itself, it does both.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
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

/** Ubuntu's `chromium-browser` may only ask for a snap. */
const isBrowser = (path) =>
  existsSync(path) && (!path.endsWith('chromium-browser') || spawnSync(path, ['--version']).status === 0);

/** The path of an installed Chrome or Chromium; the variable CHROMIUM takes precedence. */
export function findBrowser() {
  if (existsSync(process.env.CHROMIUM ?? '')) return process.env.CHROMIUM;
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => BROWSERS.map((name) => join(folder, name)));
  const installed = [...onPath, ...MAC_BROWSERS].find(isBrowser);
  if (installed) return installed;
  // Loaded late, as a fresh clone has no packages.
  const downloaded = createRequire(import.meta.url)('playwright-core').chromium.executablePath();
  return existsSync(downloaded) ? downloaded : undefined;
}

/** Installs a browser if there is none: the system's own, or else the one that playwright-core downloads. */
function ensureBrowser() {
  if (findBrowser()) return;
  console.log('Installing a browser for the flows …');
  const playwright = (...args) =>
    spawnSync(process.execPath, [join(root, 'node_modules/playwright-core/cli.js'), ...args, 'chromium'], {
      stdio: 'inherit',
    });

  if (spawnSync('apt-get', ['--version']).status === 0) {
    const [command, ...rest] = process.getuid?.() === 0 ? ['apt-get'] : ['sudo', 'apt-get'];
    const apt = (...args) =>
      spawnSync(command, [...rest, ...args], { stdio: ['ignore', 'ignore', 'inherit'] });
    const mayInstall = apt('update').status === 0;
    if (mayInstall) apt('install', '-y', 'chromium');
    if (findBrowser()) return;
    console.log('apt-get has installed none. Downloading one …');
    if (mayInstall) playwright('install-deps');
  }
  playwright('install');
  if (findBrowser()) return;
  console.error(
    'No browser could be installed. Install Chrome or Chromium, or set CHROMIUM to the path of one.',
  );
  process.exit(1);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  ensurePackages();
  ensureBrowser();
}
