import type { Locator } from 'playwright-core';

/** Presses like people who press everything twice: the second press meets what has come with the first. */
export async function tapTwice(target: Locator) {
  await target.click();
  const page = target.page();
  await page.waitForTimeout(150);
  await page.mouse.down();
  await page.mouse.up();
}
