import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { pullDown } from './support/drag';
import type { ServiceControl } from './support/service-control';
import { until } from './support/until';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').first().click();

/** The last match belongs to the page on top. */
const goBack = (page: Page) => page.getByRole('button', { name: 'Back', exact: true }).last().click();

const answer = (page: Page, title: string | RegExp) =>
  page.getByRole('alertdialog', { name: title }).getByRole('button', { name: 'OK' }).click();

/** The analytics events of info pages: the origin of each visit, and what ended it. */
async function visits(service: ServiceControl) {
  const events = await service.records<{ event?: string; properties: { Origin?: string } }>('analytics');
  return events.flatMap(({ event = '', properties }) =>
    event.endsWith('Info Page') ? [`${event.split(' ')[0]}: ${properties.Origin}`] : [],
  );
}

const setVisibility = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((visibilityState) => {
    Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

const WORK = /^[^:]+, [A-Z][a-z-]+ [A-Z][a-z]+$/;

flow(
  'an artcast is saved from its card, and every place knows',
  { signedIn: true },
  async ({ page, service }) => {
    await page.getByRole('tab', { name: 'Search' }).click();
    await page.getByRole('tab', { name: 'Artcasts' }).click();
    const card = page.getByRole('button', { name: 'Blue Hour, By Hotel Solberg' });
    const savedChip = card.locator('..').getByText('Saved', { exact: true });

    await service.fault({ path: '/channels/getChannelData', kind: 'refuse', times: 1 });
    await card.click();
    await answer(page, 'This content is not available');
    await press(page, 'More: Blue Hour');
    await press(page, 'Save Devozor to My Area');
    await page.getByText('Added to Saved in My Area!').waitFor();
    await press(page, 'Close');
    await savedChip.waitFor();

    await service.forgetRecords('analytics');
    await card.click();
    await press(page, 'Saved Devozor to My Area');
    await service.fault({
      path: '/channelSubscriptions/unsubscribeToChannel',
      kind: 'refuse',
      text: 'Not now',
      times: 1,
    });
    await press(page, 'Yes');
    await answer(page, 'Not now');
    await press(page, 'Saved Devozor to My Area');
    await press(page, 'Yes');
    await page.getByRole('button', { name: 'Save Devozor to My Area' }).waitFor();

    await setVisibility(page, 'hidden');
    await setVisibility(page, 'visible');
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 500);
    await press(page, WORK);
    await page.getByRole('heading', { name: 'More from Blue Hour' }).waitFor();
    await goBack(page);
    await goBack(page);
    await savedChip.waitFor({ state: 'detached' });
    const expected = [
      'View: Search - Artcasts',
      'Leave: Close App',
      'View: Open App',
      'Leave: Artwork List',
      // The work's page.
      'View: Search - Artcasts',
      'Leave: Back',
      'View: Back',
      'Leave: Back',
    ];
    // A closing page reports its end only after its animation.
    await until('all visits', async () => (await visits(service)).length >= expected.length);
    assert.deepEqual(await visits(service), expected);
  },
);

flow('what private links bring is accepted, or looked at', { signedIn: true }, async ({ page, service }) => {
  const open = (path: string) => page.goto(`${service.url}/channel/${path}`);

  await open('3002-editions-under-200?share=demo-catalog');
  const path = '/channelSubscriptions/subscribeToChannel';
  await service.fault({ path, kind: 'notJson', times: 1 });
  await press(page, 'Add Catalog');
  await answer(page, 'Oops');
  await press(page, 'Add Catalog');
  await page.getByText(/You have successfully added/).waitFor();
  await press(page, 'Got It!');
  const { fields } = (await service.requests()).findLast((request) => request.path.endsWith(path))!;
  assert.equal(Object.fromEntries(fields).publishUniqueSeq, 'demo-catalog');

  // Its creator has hidden it from everybody else.
  await open('2029-common-ground?share=demo-hidden');
  await press(page, 'Accept');
  await page
    .getByText(/^Loaded (\d+) of \1 Artcasts$/)
    .first()
    .waitFor();
  await pullDown(page, 400);
  await page.getByRole('button', { name: /^Botanica, / }).click();
  await page.getByRole('button', { name: 'Play on Screen' }).waitFor();

  await open('2087-thin-places?share=demo-empty');
  await page.getByText('Sorry, no content is available.').waitFor();
  await page.getByRole('button', { name: 'Accept' }).waitFor();

  await open('2004-rooms-without-corners?share=demo-preview');
  await page.getByRole('heading', { name: 'Rooms Without Corners' }).waitFor();
  await page.getByRole('button', { name: WORK }).first().waitFor();
  for (const name of ['Accept', 'Share']) {
    assert.equal(await page.getByRole('button', { name, exact: true }).count(), 0);
  }
});
