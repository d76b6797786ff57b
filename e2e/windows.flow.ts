import assert from 'node:assert/strict';

import type { Locator } from 'playwright-core';

import { flow, sessionOf } from './support/app';
import { swipe } from './support/drag';
import { middleInReach } from './support/in-reach';
import { until } from './support/until';

async function dragWithMouse(target: Locator, right: number) {
  const { mouse } = target.page();
  const { x, y } = await middleInReach(target);
  await mouse.move(x, y);
  await mouse.down();
  await mouse.move(x + right, y, { steps: 10 });
  // What is dragged comes under the mouse a moment later.
  await target.page().waitForTimeout(200);
  await mouse.up();
}

/** The width of a work, if it is in view. */
async function widthInView(work: Locator) {
  const window = work.page().viewportSize();
  const box = (await work.count()) ? await work.boundingBox() : null;
  return window && box && box.y + box.height > 0 && box.y < window.height ? box.width : undefined;
}

flow(
  'a turned tablet keeps its place, mouse and finger drag rows, and a tab follows the session of another one',
  { signedIn: true, size: 'tablet' },
  async ({ page, service }) => {
    await page.getByRole('tab', { name: 'Search' }).click();
    await page.getByRole('tab', { name: 'Artworks' }).click();

    // Dragging with the mouse doesn't press the button under it.
    const filter = page.getByRole('button', { name: 'Minimalism', exact: true });
    const start = await middleInReach(filter);
    await dragWithMouse(filter, -300);
    await until('the strip at another place', async () => (await middleInReach(filter)).x < start.x - 200);
    assert.notEqual(await filter.getAttribute('aria-pressed'), 'true');
    // Nor does a finger on them turn to the tab beside this one, whose works would be others.
    await swipe(page, { x: 800, y: start.y }, { x: -600 });

    const work = page.getByRole('button', { name: 'Open Light, Jun Kovar' }).last();
    await page.mouse.move(500, 500);
    await until('a work further down', async () => {
      await page.mouse.wheel(0, 300);
      return (await widthInView(work)) !== undefined;
    });
    // The list keeps its first works in view, and a work at the lower edge may have no room after the turn.
    await work.evaluate((element) => element.scrollIntoView({ block: 'start' }));
    for (const [width, height] of [
      [768, 1024],
      [1024, 768],
    ]) {
      const before = await widthInView(work);
      await page.setViewportSize({ width, height });
      await until('the same work in view, in other columns', async () => {
        const now = await widthInView(work);
        return now !== undefined && now !== before;
      });
    }

    const session = await sessionOf({ email: 'business@orvo.test', password: 'orvo1234' }, service);
    const otherTab = await page.context().newPage();
    await otherTab.goto(`${service.url}/mail`);
    const restart = page.waitForEvent('load');
    await otherTab.evaluate(
      (entries) => Object.entries(entries).forEach(([key, value]) => localStorage.setItem(key, value)),
      session,
    );
    await restart;
    await page.getByRole('tab', { name: 'Search' }).waitFor();
  },
);

flow('a mouse that turns a tab presses no card', { signedIn: true }, async ({ page, service }) => {
  await page.getByRole('tab', { name: 'Search' }).click();
  await page.getByRole('tab', { name: 'Artworks' }).click();
  await dragWithMouse(page.getByText('Folded Orchard, 2021').last(), -250);
  await page.getByRole('tab', { name: 'Artcasts', selected: true }).waitFor();
  // The work's page would have opened for a moment.
  const paths = (await service.requests()).map(({ path }) => path);
  assert.ok(!paths.some((path) => path.includes('getArtworkData')));
});
