import type { Page } from 'playwright-core';

/** Beside the cards: on a slow machine the finger would rest on one long enough to open its menu. */
const LEFT = 8;

/** A finger that pulls a list down to refresh it; `top` lies within the list. */
export async function pullDown(page: Page, top = 150) {
  // A screen that has just come takes no touches yet.
  await page.waitForTimeout(600);
  const touches = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    touches.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: LEFT, y }] : [] });
  await touch('touchStart', top);
  for (let moved = 10; moved <= 150; moved += 20) await touch('touchMove', top + moved);
  await touch('touchEnd');
}
