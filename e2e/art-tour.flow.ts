import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import type { ServiceControl } from './support/service-control';

const front = (page: Page) => page.locator('main:not([inert])');
const press = (page: Page, name: string | RegExp) => front(page).getByRole('button', { name }).last().click();

/** The neighbours of the shown page are there too, out of reach. */
const isAtEnd = (page: Page) =>
  page
    .getByRole('heading', { name: 'Hashtag your way' })
    .evaluateAll(([heading]) => Boolean(heading && !heading.closest('[inert]')));

/** One finger over the work itself. */
async function swipeUp(page: Page) {
  const finger = await page.context().newCDPSession(page);
  const move = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 200, y }] });
  await move('touchStart', 600);
  for (let y = 550; y >= 50; y -= 50) await move('touchMove', y);
  await move('touchEnd');
}

async function tourEvents(service: ServiceControl, atLeast: number) {
  for (;;) {
    const records = await service.records<{ event?: string; properties: Record<string, unknown> }>(
      'analytics',
    );
    const events = records.filter(({ event }) => event?.includes('Art Tour'));
    if (events.length >= atLeast) return events;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

flow(
  'a tour through a keyword ends with ideas for the next one',
  { signedIn: true, path: '/artwork/1003' },
  async ({ page, service }) => {
    await front(page).getByRole('button', { name: '#comet' }).first().waitFor();
    await service.fault({ path: '/artworks/searchArtworks', kind: 'notJson', times: 1 });
    await press(page, '#comet');
    await press(page, 'Try Again');
    await front(page).getByRole('button', { name: 'Play on Screen' }).waitFor();

    // A turned device shows the same page: no view of its own, and no new start.
    await page.setViewportSize({ width: 896, height: 414 });
    await front(page).getByRole('button', { name: 'Play on Screen' }).waitFor({ state: 'hidden' });
    await page.setViewportSize({ width: 414, height: 896 });

    const first = front(page).getByRole('button', { name: 'Hollow', exact: true });
    await page.mouse.click(200, 200);
    await front(page).getByRole('button', { name: 'Speak' }).waitFor({ state: 'hidden' });
    await swipeUp(page);
    await first.waitFor({ state: 'hidden' });

    await page.mouse.move(200, 300);
    await page.mouse.wheel(0, 100);
    while (!(await isAtEnd(page))) {
      await page.keyboard.press('PageDown');
      await page.waitForTimeout(800);
    }

    await press(page, /^#/);
    await front(page).getByRole('button', { name: 'Play on Screen' }).waitFor();
    await page.waitForTimeout(1000);
    await front(page).getByRole('button', { name: 'Back' }).click();
    await front(page).getByRole('heading', { name: 'Hashtag your way to inspiration!' }).waitFor();

    const events = (await tourEvents(service, 13)).map(({ event, properties }) => [
      event,
      properties.Origin ?? properties['Number of Artworks Viewed'],
    ]);
    const leave = ['Leave Artwork Art Tour', undefined];
    assert.deepEqual(events.slice(0, 7), [
      ['Start Art Tour Mode Session', 'Hashtag'],
      ['View Artwork Art Tour', 'Hashtag'],
      ['Change Art Tour Mode', undefined],
      leave,
      ['View Artwork Art Tour', 'Next'],
      leave,
      ['View Artwork Art Tour', 'Next'],
    ]);
    // The second tour is over only once its work has been left.
    assert.deepEqual(events.slice(11, 13), [leave, ['End Art Tour Mode Session', 1]]);
  },
);
