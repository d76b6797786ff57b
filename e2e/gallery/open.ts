/**
 * The gallery of controls, over a running bundler (APP_URL, else port 8081):
 *   npx tsx e2e/gallery/open.ts                 serves it
 *   npx tsx e2e/gallery/open.ts buttons form    takes pictures of these groups into test-results/gallery
 */
import { mkdir } from 'node:fs/promises';

import { chromium } from 'playwright-core';

import { findBrowser } from '../../scripts/setup.mjs';
import { SIZES } from '../support/app';
import { startGallery } from './serve';

const PICTURES = 'test-results/gallery';

/**
 * Takes one picture for each group, size and theme. A context serves one size and theme and is
 * reused for all groups.
 */
async function takePictures(url: string, groups: string[]) {
  await mkdir(PICTURES, { recursive: true });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  for (const theme of ['light', 'dark'] as const) {
    for (const size of ['phone', 'tablet'] as const) {
      const context = await browser.newContext({ viewport: SIZES[size], hasTouch: true, colorScheme: theme });
      // Runs before the scripts of each page, so the theme is already stored when the app first
      // reads it. The value is stored as JSON, with its quotes.
      await context.addInitScript((mode) => localStorage.setItem('theme', JSON.stringify(mode)), theme);
      const page = await context.newPage();
      page.on('pageerror', (error) => console.error(error));
      for (const group of groups) {
        await page.goto(`${url}/?group=${group}`);
        // The mark is an empty view and never counts as visible, so being attached has to do. The
        // long limit leaves the bundler time to build.
        await page.getByTestId('ready').waitFor({ state: 'attached', timeout: 120_000 });
        await page.evaluate(() => document.fonts.ready);
        // The content scrolls inside an element, so the window's own height wouldn't tell its
        // length.
        const height = await page.evaluate(() =>
          Math.max(...Array.from(document.querySelectorAll('div'), (element) => element.scrollHeight)),
        );
        // Never lower than the device and never above 4000: content of 5200 is cut at 4000.
        await page.setViewportSize({
          ...SIZES[size],
          height: Math.min(Math.max(height, SIZES[size].height), 4000),
        });
        await page.waitForTimeout(600);
        const file = `${PICTURES}/${group}-${size}-${theme}.png`;
        await page.screenshot({ path: file });
        console.log(file);
        // Back to the device's size, or the next group would be measured in the tall window and
        // come out too high.
        await page.setViewportSize(SIZES[size]);
      }
      await context.close();
    }
  }
  await browser.close();
}

async function main() {
  const { url } = await startGallery(process.env.APP_URL ?? 'http://localhost:8081');
  const groups = process.argv.slice(2);
  if (!groups.length) return console.log(url);
  await takePictures(url, groups);
  // The gallery's server would otherwise keep the process running, as it is meant to when no
  // groups are given.
  process.exit();
}

main();
