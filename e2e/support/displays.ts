import type { Page } from 'playwright-core';

import { until } from './until';

/**
 * Opens the remote of a display from the list of all. The button that leads there folds itself after a while, perhaps
 * under the finger.
 */
export async function openDisplay(page: Page, name: string) {
  const all = page.getByRole('button', { name: /^My displays: \d+$/ });
  const folded = page.getByRole('button', { name: /, Click to Control$/ });
  const row = page.getByRole('button', { name: new RegExp(`^${name}, #`) }).last();
  await all.or(folded).first().waitFor();
  await until(`the row of ${name}`, async () => {
    if (await row.isVisible()) return true;
    const next = (await all.isVisible()) ? all : folded;
    await next.dispatchEvent('click', undefined, { timeout: 1000 }).catch(() => undefined);
    await page.waitForTimeout(500);
    return row.isVisible();
  });
  await row.click();
}
