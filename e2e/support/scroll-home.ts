import type { Page } from 'playwright-core';

/** Scrolls Home down to a section: sections are rendered only when they come near. */
export async function scrollHomeTo(page: Page, title: string) {
  const heading = page.getByRole('heading', { name: title, exact: true }).first();
  await page.getByText('Today on Orvo').waitFor();
  await page.mouse.move(200, 500);
  for (let turns = 0; turns < 50 && !(await heading.count()); turns++) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(100);
  }
  await heading.evaluate((element) => element.scrollIntoView({ block: 'start' }));
}
