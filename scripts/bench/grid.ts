import { spawn } from 'node:child_process';

import { chromium, type Page } from 'playwright-core';

import { startGallery } from '../../e2e/gallery/serve';
import { findBrowser } from '../setup.mjs';

const BUNDLER_PORT = 8097;

/** Serves the gallery's code as a production bundle. */
async function startBundler() {
  const url = `http://localhost:${BUNDLER_PORT}`;
  const args = ['node_modules/expo/bin/cli', 'start', '--no-dev', '--minify', '--port', String(BUNDLER_PORT)];
  const bundler = spawn('node', args, { env: { ...process.env, CI: '1' }, stdio: 'ignore' });
  while (!(await fetch(`${url}/status`).catch(() => undefined))?.ok) {
    if (bundler.exitCode !== null) throw new Error('The bundler did not start.');
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
  return { url, stop: () => bundler.kill() };
}

/**
 * Scrolls by `step` points every frame, and counts the frames with a missing card. It runs in the page, so it can't
 * contain named functions: the compiler's helper for them doesn't exist there.
 */
async function scroll({ step, frames }: { step: number; frames: number }) {
  const list = document.querySelector<HTMLElement>('[data-testid="grid"]')!;
  const { left, right, top, bottom } = list.getBoundingClientRect();
  let holes = 0;
  for (let frame = 0; frame < frames; frame++) {
    list.scrollTop += step;
    await new Promise(requestAnimationFrame);
    let hasHole = false;
    for (let x = left + 100; x < right - 60; x += 246) {
      for (let y = top + 10; y < bottom; y += 80) {
        // Where a card is missing, this finds the list's container, which has the pictures of all cards.
        const hit = document.elementFromPoint(x, y);
        if (!hit || hit.querySelectorAll('img').length > 4) hasHole = true;
      }
    }
    if (hasHole) holes += 1;
  }
  return holes;
}

async function measureMemory(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  const elements = await page.evaluate(() => document.querySelectorAll('*').length);
  await session.detach();
  return `${Math.round(usedSize / 1e6)} MB and ${elements} elements`;
}

/** Measures a grid of 10,000 works: a fast fling, then scrolling through all of it twice. */
export async function benchGrid(): Promise<string[]> {
  const bundler = await startBundler();
  const gallery = await startGallery(bundler.url);
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const page = await browser.newPage({ viewport: { width: 1024, height: 768 } });
    await page.goto(`${gallery.url}/?group=grid`, { timeout: 300_000 });
    await page.getByTestId('grid').locator('img').first().waitFor({ timeout: 300_000 });
    await page.waitForTimeout(1000);

    const fling = { step: 100, frames: 600 };
    const holes = await page.evaluate(scroll, fling);
    const through = { step: 1000, frames: 500 };
    await page.evaluate(scroll, through);
    const once = await measureMemory(page);
    await page.evaluate(scroll, { ...through, step: -through.step });
    await page.evaluate(scroll, through);
    const twice = await measureMemory(page);
    return [
      `10,000 artworks, flung by 6,000 points a second: ${holes} of ${fling.frames} frames with a blank cell`,
      `  scrolled through once: ${once}; three times: ${twice}`,
    ];
  } finally {
    await browser.close();
    await gallery.close();
    bundler.stop();
  }
}

if (require.main === module) void benchGrid().then((lines) => console.log(lines.join('\n')));
