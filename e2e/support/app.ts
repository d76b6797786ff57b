import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { test } from 'node:test';

import { chromium, type Page } from 'playwright-core';

import { findBrowser } from '../../scripts/setup.mjs';
import { startService } from '../../service/server';
import { showToCamera } from './camera';
import { pressLikePeople } from './press-like-people';
import { serviceControl, type ServiceControl } from './service-control';
import { DEMO_MEMBER } from './sign-in';

/** The window sizes that every screen must support. */
export const SIZES = {
  phone: { width: 414, height: 896 },
  tablet: { width: 1024, height: 768 },
  desktop: { width: 1440, height: 900 },
} as const;

export interface AppOptions {
  size?: keyof typeof SIZES;
  theme?: 'light' | 'dark';
  /** Starts with a session: the demo member's, or that of the given member. */
  signedIn?: boolean | typeof DEMO_MEMBER;
  /** The page's path, as a link into the app would have it. */
  path?: string;
  /** Entries of localStorage before the app starts. */
  storage?: Record<string, string>;
  /** The text of the QR code that the camera shows. */
  codeBeforeCamera?: string;
  /** Runs before the page opens, e.g. to set faults for the start. */
  prepare?: (service: ServiceControl) => Promise<unknown>;
}

export interface OpenedApp {
  page: Page;
  service: ServiceControl;
  uncaught: Error[];
  close(): Promise<void>;
}

/** Slows down the browser's CPU by this factor, to simulate old phones. */
const SLOWDOWN = Number(process.env.SLOWDOWN ?? 1);

/** What the app stores after a sign-in; the persisted store holds each field as JSON. */
export async function sessionOf(member: typeof DEMO_MEMBER, service: ServiceControl) {
  const { token, titles, ...rest } = await service.signIn(member);
  const user = { ...rest, token, titles, title: titles[0] };
  const fields = Object.entries(user).map(([name, value]) => [name, JSON.stringify(value)]);
  return {
    token,
    userData: JSON.stringify(user),
    'persist:userDataReducer': JSON.stringify(Object.fromEntries(fields)),
  };
}

const BUILD = 'dist/web';

/** Opens the browser build with its own local service; with APP_URL set, the app from the bundler there. */
export async function openApp(options: AppOptions = {}): Promise<OpenedApp> {
  const appUrl = process.env.APP_URL;
  if (!appUrl && !existsSync(BUILD)) {
    throw new Error('There is no build to open. Run "npm start", and set APP_URL=http://localhost:8081.');
  }
  const running = await startService({
    port: 0,
    ...(appUrl ? { appUrl } : { appDir: BUILD }),
  });
  const service = serviceControl(running.url);
  const { signedIn } = options;
  const storage: Record<string, string> = {
    ...(options.theme && { theme: JSON.stringify(options.theme) }),
    ...(signedIn && (await sessionOf(signedIn === true ? DEMO_MEMBER : signedIn, service))),
    ...options.storage,
  };
  await options.prepare?.(service);

  const browser = await chromium.launch({
    executablePath: findBrowser(),
    // People's browsers show scroll bars.
    ignoreDefaultArgs: ['--hide-scrollbars'],
    args: options.codeBeforeCamera ? await showToCamera(options.codeBeforeCamera) : [],
  });
  const context = await browser.newContext({
    viewport: SIZES[options.size ?? 'phone'],
    hasTouch: options.size !== 'desktop',
    colorScheme: options.theme ?? 'dark',
  });
  // A bundler would reload the page whenever a file changes.
  if (appUrl) await context.routeWebSocket(/\/hot/, () => {});
  await context.addInitScript((entries: Record<string, string>) => {
    // Frames inside the app have their own storage, or none.
    if (window !== window.top || sessionStorage.getItem('seeded')) return;
    sessionStorage.setItem('seeded', 'yes');
    Object.entries(entries).forEach(([key, value]) => localStorage.setItem(key, value));
  }, storage);
  const page = await context.newPage();
  pressLikePeople(page);
  if (SLOWDOWN > 1) {
    const browserControl = await context.newCDPSession(page);
    await browserControl.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  }
  const uncaught: Error[] = [];
  page.on('pageerror', (error) => uncaught.push(error));
  await page.goto(running.url + (options.path ?? '/'));

  return {
    page,
    service,
    uncaught,
    close: async () => {
      await browser.close();
      await running.close();
    },
  };
}

/** Longer timeouts for a bundler, which serves unminified code and rebuilds it after each edit. */
const PATIENCE = process.env.APP_URL || SLOWDOWN > 1 ? 3 : 1;

/** A test in the running app. On failure, a screenshot is saved in test-results. */
export function flow(name: string, options: AppOptions, walk: (app: OpenedApp) => Promise<void>) {
  test(name, { timeout: 180_000 * PATIENCE }, async ({ signal }) => {
    const app = await openApp(options);
    // On a timeout, closing the app ends all pending waits.
    signal.addEventListener('abort', () => void app.close());
    app.page.setDefaultTimeout(30_000 * PATIENCE);
    try {
      await walk(app);
      assert.deepEqual(app.uncaught, []);
    } catch (error) {
      await mkdir('test-results', { recursive: true });
      await app.page.screenshot({ path: `test-results/${name.replace(/\W+/g, '-')}.png` }).catch(() => {});
      throw error;
    } finally {
      await app.close();
    }
  });
}
