import type { Page } from 'playwright-core';

/** A finger that pulls a list down to refresh it; `top` lies within the list. */
export async function pullDown(page: Page, top = 150) {
  const touches = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    touches.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  await touch('touchStart', top);
  for (let moved = 10; moved <= 150; moved += 20) await touch('touchMove', top + moved);
  await touch('touchEnd');
}
