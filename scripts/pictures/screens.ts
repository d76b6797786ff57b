// Takes the picture at the top of the README from the running app: npx tsx scripts/pictures/screens.ts
// It shows the browser build in dist/web, or with APP_URL set the one that the bundler there serves.
import { join } from 'node:path';

import type { Page } from 'playwright-core';
import sharp from 'sharp';

import { openApp, SIZES } from '../../e2e/support/app';

const { width, height } = SIZES.phone;
const GAP = 28;
const CORNER = 34;
/** Relative to the screens' own size. */
const SCALE = 0.9;

/** Long enough for pictures to load and loading indicators to disappear. */
const SETTLING_MS = 6000;

type Walk = (page: Page) => Promise<unknown>;

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

const SCREENS: { theme: 'light' | 'dark'; walk: Walk }[] = [
  { theme: 'dark', walk: async () => undefined },
  { theme: 'light', walk: (page) => press(page, /^Blue Hour/) },
  {
    theme: 'dark',
    walk: async (page) => {
      await page.getByRole('tab', { name: 'My Area' }).click();
      await press(page, /^Living Room, Online/);
      // A hint covers the controls at first.
      await page.waitForTimeout(SETTLING_MS);
    },
  },
  { theme: 'light', walk: (page) => page.getByRole('tab', { name: 'Search' }).click() },
];

async function take({ theme, walk }: (typeof SCREENS)[number]) {
  const app = await openApp({ signedIn: true, theme });
  await app.page.getByRole('tab', { name: 'My Area' }).waitFor();
  await app.page.waitForTimeout(SETTLING_MS);
  await walk(app.page);
  await app.page.waitForTimeout(SETTLING_MS);
  const picture = await app.page.screenshot();
  await app.close();
  const mask = `<svg width="${width}" height="${height}"><rect width="${width}" height="${height}" rx="${CORNER}"/></svg>`;
  return sharp(picture)
    .composite([{ input: Buffer.from(mask), blend: 'dest-in' }])
    .png()
    .toBuffer();
}

async function main() {
  const pictures: Buffer[] = [];
  for (const screen of SCREENS) pictures.push(await take(screen));
  const whole = await sharp({
    create: {
      width: pictures.length * (width + GAP) - GAP,
      height,
      channels: 4,
      background: '#00000000',
    },
  })
    .composite(pictures.map((input, index) => ({ input, left: index * (width + GAP), top: 0 })))
    .png()
    .toBuffer();
  await sharp(whole)
    .resize({ height: Math.round(height * SCALE) })
    .webp({ quality: 82 })
    .toFile(join(__dirname, '../../screens.webp'));
}

void main().then(() => process.exit(0));
