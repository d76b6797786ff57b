/**
 * Draws screens of the app as phones lay them out, and names what is plainly wrong with them:
 *   npm run phone-look -- [options] SCREEN…
 *
 *   --os android       an iPhone otherwise
 *   --size 360x640     in points; tablets from 600 on
 *   --theme light
 *   --keyboard         types in the last field, and tells whether that and the button that goes on are in sight
 *   --below 1000       shows so many points more of what one scrolls to
 *   --end              shows lists scrolled to their end
 *   --out FOLDER       test-results/phone-look otherwise
 *
 * A SCREEN is a name (all are listed without one), or a file of the project that leads elsewhere:
 *   export default async (app: App) => { await app.open('Settings'); await app.press('My Displays'); };
 */
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';

import { findBrowser } from '../../scripts/setup.mjs';
import type { Order } from './order';
import { createPhone, type Phone } from './phone';
import { SIGNED_IN, SIGNED_OUT } from './screens';

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    os: { type: 'string', default: 'ios' },
    size: { type: 'string' },
    theme: { type: 'string', default: 'dark' },
    keyboard: { type: 'boolean', default: false },
    below: { type: 'string', default: '0' },
    end: { type: 'boolean', default: false },
    out: { type: 'string', default: 'test-results/phone-look' },
  },
});

const known = Object.keys({ ...SIGNED_OUT, ...SIGNED_IN });
if (!positionals.length) {
  console.log(known.join('\n'));
  process.exit();
}
const screens = positionals.map((screen) => (known.includes(screen) ? screen : resolve(screen)));
const missing = screens.filter((screen) => !known.includes(screen) && !existsSync(screen));
if (missing.length) {
  console.error(`Neither a screen nor a file: ${missing.join(', ')}`);
  process.exit(1);
}

const folder = resolve(options.out);
mkdirSync(folder, { recursive: true });
const order: Order = {
  phone: createPhone({
    os: options.os as Phone['os'],
    size: options.size,
    theme: options.theme as Phone['theme'],
  }),
  screens,
  pictures: { folder, browser: findBrowser() },
  view: { isAtEnd: options.end, isTyping: options.keyboard, below: Number(options.below) },
};
const PROJECTS = { ios: 'iOS', android: 'Android' };

spawn(
  process.execPath,
  [
    'node_modules/jest/bin/jest.js',
    ...['--runTestsByPath', 'e2e/phone-look/screens.look.tsx', '--selectProjects', PROJECTS[order.phone.os]],
    ...['--runInBand', '--silent'],
  ],
  { env: { ...process.env, PHONE_LOOK: JSON.stringify(order) }, stdio: 'inherit' },
).on('close', (code) => process.exit(code ?? 1));
