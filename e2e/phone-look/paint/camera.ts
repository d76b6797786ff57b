import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

import { chromium } from 'playwright-core';

/** Takes pictures of pages, of this size in points. `browserPath` is an installed Chromium. */
export async function openCamera(size: { width: number; height: number }, browserPath?: string) {
  const browser = await chromium.launch({
    executablePath: browserPath,
    args: ['--allow-file-access-from-files'],
  });
  const page = await browser.newPage({ viewport: size, deviceScaleFactor: 2 });
  const folder = await mkdtemp(join(tmpdir(), 'phone-look-'));
  const file = join(folder, 'screen.html');
  return {
    async take(html: string, path: string) {
      // From a file, as only that may show the app's own pictures and fonts.
      await writeFile(file, html);
      await page.goto(pathToFileURL(file).href, { waitUntil: 'networkidle' });
      await page.screenshot({ path });
    },
    async close() {
      await browser.close();
      await rm(folder, { recursive: true });
    },
  };
}
