import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { flow } from './support/app';

/** Scrolls Home down to a section: those further down aren't there before. */
async function scrollTo(page: Page, title: string) {
  const heading = page.getByRole('heading', { name: title, exact: true });
  await page.getByText('Today on Orvo').waitFor();
  await page.mouse.move(200, 500);
  for (let turns = 0; turns < 50 && !(await heading.count()); turns++) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(100);
  }
  await heading.evaluate((element) => element.scrollIntoView({ block: 'start' }));
}

/** Waits until a work fills the card; the works stand in a row. */
async function waitForWork(story: Locator, place: number) {
  const card = await story.elementHandle();
  await story.page().waitForFunction(
    ({ card, index }) => {
      const { clientWidth: width } = card!;
      const row = Array.from(card!.querySelectorAll('div')).find((part) => part.scrollWidth > 2 * width);
      return row?.scrollLeft === index * width;
    },
    { card, index: place - 1 },
  );
}

flow(
  'a story leafs through its works in a circle and leads to the art tour',
  { signedIn: true },
  async ({ page }) => {
    await scrollTo(page, 'Stories');
    const press = (name: string) => page.getByRole('button', { name }).first().click();
    const story = page.getByRole('button', { name: 'Art Tour: Slow Mornings' });

    await waitForWork(story, 1);
    await press('Next artwork');
    await waitForWork(story, 2);
    await press('Previous artwork');
    await press('Previous artwork');
    await waitForWork(story, 10);
    await press('4 / 10');
    await waitForWork(story, 4);

    await story.click();
    await page.getByRole('heading', { name: 'ArtTour' }).waitFor();
    await press('Back');
    await waitForWork(story, 4);
  },
);

flow(
  'each carousel of Home loads for itself, and leads to a work or to all of them',
  {
    signedIn: true,
    prepare: ({ fault }) => fault({ path: '/artworks/getMarketArtworks', kind: 'notJson', times: 1 }),
  },
  async ({ page, service }) => {
    const search = page.getByRole('tab', { name: 'Search', selected: true });
    const works = page.getByRole('heading', { name: 'Just added' });
    await scrollTo(page, 'For rooms with people');
    assert.equal(await works.count(), 0);
    const asked = (await service.requests()).map(({ path, query }) => `${path} ${query.load}`);
    assert.ok(asked.some((request) => request.endsWith('/getFeaturedChannels/12/0 2')));
    await page.getByRole('button', { name: 'Show All: For rooms with people' }).click();
    await search.waitFor();

    await page.reload();
    await scrollTo(page, 'Just added');
    await page.getByRole('button', { name: 'Gentle Chorus, Tess Nakai' }).click();
    await page.getByRole('button', { name: 'Saved Artwork' }).waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Show More' }).last().click();
    await search.waitFor();
  },
);
