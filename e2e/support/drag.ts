import type { Locator, Page } from 'playwright-core';

import { middleInReach, type Point, untilInReach } from './in-reach';

const STEPS = 12;
const FRAME_MS = 16;

/** Swipes with one finger. */
export async function swipe(page: Page, from: Point, by: Partial<Point>) {
  await untilInReach(page, from);
  const browser = await page.context().newCDPSession(page);
  const { x: right = 0, y: down = 0 } = by;
  const touch = (type: 'touchStart' | 'touchMove', part: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: from.x + right * part, y: from.y + down * part }],
    });
  await touch('touchStart', 0);
  for (let step = 1; step <= STEPS; step += 1) {
    await touch('touchMove', step / STEPS);
    await page.waitForTimeout(FRAME_MS);
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** Left of the cards: on a slow machine, a touch on a card could become a long press and open its menu. */
const BESIDE_CARDS = 8;

/** Pulls a list down to refresh it; `top` lies within the list. */
export const pullDown = (page: Page, top = 150) => swipe(page, { x: BESIDE_CARDS, y: top }, { y: 150 });

/** Drags a row by its handle with the mouse. */
export async function dragRow(handle: Locator, down: number) {
  const page = handle.page();
  await handle.scrollIntoViewIfNeeded();
  const { x, y } = await middleInReach(handle);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + down, { steps: 10 });
  await page.waitForTimeout(200);
  await page.mouse.up();
}
