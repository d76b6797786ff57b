import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { swipe } from './support/drag';
import { middleInReach } from './support/in-reach';
import type { ServiceControl } from './support/service-control';
import { until } from './support/until';

const front = (page: Page) => page.locator('main:not([inert])');
const press = (page: Page, name: string | RegExp) => front(page).getByRole('button', { name }).last().click();

/** The pages beside the shown one are rendered, too, but inert. */
const isAtEnd = (page: Page) =>
  page
    .getByRole('heading', { name: 'Hashtag your way' })
    .evaluateAll(([heading]) => Boolean(heading && !heading.closest('[inert]')));

/** The tours' events, once there are as many of the awaited kind. */
async function tourEvents(service: ServiceControl, atLeast: number, awaited = 'Art Tour') {
  const read = async () =>
    (await service.records<{ event?: string; properties: Record<string, unknown> }>('analytics')).filter(
      ({ event }) => event?.includes('Art Tour'),
    );
  await until(
    `${atLeast} events “${awaited}”`,
    async () => (await read()).filter(({ event }) => event?.includes(awaited)).length >= atLeast,
  );
  return read();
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

    // Rotating the device keeps the page: no new view event, and no new session.
    await page.setViewportSize({ width: 896, height: 414 });
    await front(page).getByRole('button', { name: 'Play on Screen' }).waitFor({ state: 'hidden' });
    await page.setViewportSize({ width: 414, height: 896 });

    const first = front(page).getByRole('button', { name: 'Hollow', exact: true });
    await page.mouse.click(200, 200);
    await front(page).getByRole('button', { name: 'Speak' }).waitFor({ state: 'hidden' });
    await swipe(page, { x: 200, y: 600 }, { y: -550 });
    await first.waitFor({ state: 'hidden' });

    await page.mouse.move(200, 300);
    await page.mouse.wheel(0, 100);
    // Only pages that people stay on count as viewed.
    await tourEvents(service, 7);
    await until('the end of the tour', async () => {
      await page.keyboard.press('PageDown');
      await page.waitForTimeout(800);
      return isAtEnd(page);
    });

    await press(page, /^#/);
    await front(page).getByRole('button', { name: 'Play on Screen' }).waitFor();
    // While the page slides in, a click would scroll the tour.
    const back = front(page).getByRole('button', { name: 'Back' });
    await middleInReach(back);
    await back.click();
    await front(page).getByRole('heading', { name: 'Hashtag your way to inspiration!' }).waitFor();

    const events = (await tourEvents(service, 2, 'End Art Tour')).map(({ event, properties }) => [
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
    // How many visits come before depends on the machine: a slow one stays longer on the pages leafed through.
    // The second tour's end is reported after the end of its last work's visit.
    const end = events.findLastIndex(([event]) => event === 'End Art Tour Mode Session');
    assert.deepEqual(events.slice(end - 1, end + 1), [leave, ['End Art Tour Mode Session', 1]]);
  },
);
