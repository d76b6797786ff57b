/*
 * Wanders through lists of works, themes and artcasts, and checks that headings, tabs and recorded
 * events follow what was chosen. Arrival on a page is proved by its heading or its selected tab
 * before the next tap. The helpers for buttons and tabs take the last match, while heading leaves
 * the choice to its caller, because waiting on several matches would fail.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last().click();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

async function scrollToEnd(page: Page, name: string) {
  // Wheel events go to whatever lies under the mouse, so it is placed over the list first.
  await page.mouse.move(200, 500);
  // The heading is looked for before the limit is checked, so up to 40 turns of the wheel count,
  // 300 ms apart, which makes at least twelve seconds for a list that grows as it is scrolled.
  for (let step = 0; !(await heading(page, name).last().isVisible()); step++) {
    assert.ok(step < 40, `no "${name}"`);
    await page.mouse.wheel(0, 3000);
    await page.waitForTimeout(300);
  }
}

flow(
  'the market shows what people choose, and says a thing once',
  { signedIn: true },
  async ({ page, service }) => {
    await openTab(page, 'Search');
    await press(page, 'Collect');
    await press(page, 'Got It!');
    // The view changes while its list still loads: the late response must be ignored.
    await service.fault({ path: '/artworks/getFeaturedArtworks', kind: 'delay', ms: 2000, times: 1 });
    for (const view of ['Featured', 'Latest']) {
      await press(page, 'Change View >');
      await page.getByRole('radio', { name: view }).click();
      await press(page, 'Apply');
      // The heading can appear before the delayed list has arrived, which lets the second round
      // choose Latest while Featured is still loading.
      await heading(page, `${view} Artworks`).waitFor();
    }
    await press(page, 'Portrait');
    await press(page, /^The Colour of Warmth, /);
    await heading(page, 'The Colour of Warmth, 2025').waitFor();
    await press(page, 'Back');

    await openTab(page, 'Catalogs');
    await page.getByText('Catalogues are collections for sale').waitFor();
    await press(page, 'Search');
    await press(page, 'Collect');
    await heading(page, 'All Artworks').waitFor();
    // The count looks once, so a hint that comes with some delay gets the time to appear.
    await page.waitForTimeout(1500);
    assert.equal(await page.getByText('Every work here can be yours').count(), 0);

    const events = await service.records<{ event?: string; properties: Record<string, string> }>('analytics');
    // The whole list is compared, so neither Portrait nor the second visit to Collect may have
    // recorded a change of this kind.
    assert.deepEqual(
      events
        .filter(({ event }) => event === 'Change Filter')
        .map(({ properties }) => `${properties['List Name']}: ${properties.From} to ${properties.To}`),
      ['Artworks: All to Featured', 'Artworks: Featured to Latest'],
    );
  },
);

flow('a theme keeps its heart, and its page turns to other themes', { signedIn: true }, async ({ page }) => {
  await openTab(page, 'Search');
  await press(page, /^Nature/);
  const heart = page.getByRole('button', { name: 'Add Genre to Saved' });
  // The theme may be saved already, so the test compares with the state before the tap and accepts
  // either message.
  const wasFollowed = await heart.getAttribute('aria-pressed');
  await heart.click();
  await page.getByText(/^Successfully (added to|removed from) saved$/).waitFor();
  assert.notEqual(await heart.getAttribute('aria-pressed'), wasFollowed);

  await openTab(page, 'Catalogs');
  await scrollToEnd(page, 'Explore more...');
  await press(page, 'Ocean');
  await heading(page, 'Ocean').waitFor();
  // The other theme opens at the tab from which it was chosen.
  await page.getByRole('tab', { name: 'Catalogs', selected: true }).waitFor();
  await press(page, 'Discover');
  await heading(page, 'Search').waitFor();
});

flow(
  'who comes from an artcast finds the artcasts of its genre first',
  { signedIn: true, path: '/channel/2003-the-long-exhale' },
  async ({ page }) => {
    await heading(page, 'Other Artcasts from Narrative').waitFor();
    // The last card of the second carousel; the first one shows the same artist.
    const more = page.getByRole('main').filter({ hasText: 'Other Artcasts from' }).getByText('Show More');
    // Counted from zero, this is the second carousel. The event is sent straight to the element,
    // so the card needn't be scrolled into view as for a real click.
    await more.nth(1).dispatchEvent('click');
    await heading(page, 'Narrative').waitFor();
    await page.getByRole('tab', { name: 'Artcasts', selected: true }).waitFor();
    // The heading and tab would show for an empty list as well; a button of an entry proves that
    // artcasts were found.
    await page
      .getByRole('button', { name: /^More: / })
      .last()
      .waitFor();
  },
);
