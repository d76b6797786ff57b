import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow, SIZES } from './support/app';

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, exact: true });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** The page's own button, not the dialog's. */
const goBack = (page: Page) =>
  page
    .getByRole('main')
    .getByRole('button', { name: /^(Back|Search)$/ })
    .click();

flow(
  'the search dialog finds while people type, and is back with its hits when they come back',
  { signedIn: true },
  async ({ page, service }) => {
    const dialog = page.getByRole('dialog');
    const field = dialog.getByRole('textbox');
    const hit = dialog.getByRole('button', { name: /^Night Gardens/ });
    const openDialog = () => button(page, 'Search Artworks, Genres, Members…').click();

    await tab(page, 'Search').click();
    await openDialog();
    await dialog.getByRole('button', { name: 'night', exact: true }).click();
    await hit.click();
    await heading(page, 'Night Gardens').waitFor();
    await goBack(page);
    assert.equal(await field.inputValue(), 'night');

    // Whoever turns the phone types on.
    await field.focus();
    await page.setViewportSize({ width: SIZES.phone.height, height: SIZES.phone.width });
    await page.waitForTimeout(500);
    assert.ok(await field.evaluate((element) => element === document.activeElement));
    await page.setViewportSize(SIZES.phone);

    await dialog.getByRole('button', { name: 'Clear text' }).click();
    await heading(page, 'Recent searches').waitFor();
    await dialog.getByRole('button', { name: 'Remove: Night Gardens' }).click();
    await heading(page, 'Recent searches').waitFor({ state: 'detached' });

    for (const path of ['/users/searchUsers', '/artworks/searchArtworks']) {
      await service.fault({ path, kind: 'notJson', times: 1 });
    }
    await field.fill('night');
    await dialog.getByRole('button', { name: 'Show All Results' }).click();
    // After a failed request the tab shows no count and can still be opened.
    await tab(page, 'Members').click();
    await page.getByText('Nothing found').waitFor();
    await tab(page, 'Artcasts (8+)').click();
    await button(page, /^Night Gardens/).click();
    await heading(page, 'Night Gardens').waitFor();
    await goBack(page);
    await tab(page, /^Artworks/).click();
    await button(page, 'Portrait').click();
    await goBack(page);
    await hit.waitFor();

    await field.press('Enter');
    await heading(page, 'Search Results').waitFor();
    await dialog.waitFor({ state: 'detached' });
    await tab(page, 'Search').click();
    await heading(page, 'Search').waitFor();
    await openDialog();
    await dialog.getByRole('button', { name: 'Clear text' }).click();
    await field.fill('night');
    // While the hits are still on their way.
    await field.press('Enter');
    await heading(page, 'Search Results').waitFor();
    await goBack(page);
    await field.waitFor();
    await page.keyboard.press('Escape');
    await dialog.waitFor({ state: 'detached' });
  },
);

interface Work {
  title: string;
  status: string;
  artist: { display_name: string };
}

async function readMarket(url: string, fields: Record<string, string> = {}): Promise<Work[]> {
  const form = new FormData();
  Object.entries(fields).forEach(([name, value]) => form.append(name, value));
  const reply = await fetch(`${url}/Server/artworks/getMarketArtworks/15/0`, { method: 'POST', body: form });
  return (await reply.json()).data.artworks;
}

flow(
  'the artworks of Search follow the chips, whatever still loads, and lead to the pager',
  {
    signedIn: true,
    prepare: ({ fault }) => fault({ path: '/artworks/getMarketArtworks', kind: 'notJson' }),
  },
  async ({ page, service }) => {
    // Carousels of other tabs and sections contain some of these works, too.
    const tile = ({ title, artist }: Work) => button(page, `${title}, ${artist.display_name}`).last();
    const path = '/artworks/getMarketArtworks';
    await tab(page, 'Search').click();
    await tab(page, 'Artworks').click();
    await button(page, 'Try Again').waitFor();
    await service.mendFaults();
    await button(page, 'Try Again').click();

    const works = await readMarket(service.url);
    await tile(works[0]).waitFor();
    const inTheMaking = works.find(({ status }) => status === 'PENDING');
    assert.ok(inTheMaking);
    await tile(inTheMaking).click();
    await page.getByText('Artwork will be available once processing is complete.').waitFor();
    await page.keyboard.press('Escape');

    // The late response belongs to the chip that was selected before.
    const [[wide], [upright]] = await Promise.all(
      ['false', 'true'].map((portrait) => readMarket(service.url, { portrait })),
    );
    await service.fault({ path, kind: 'delay', ms: 2000, times: 1 });
    await button(page, 'Landscape').click();
    await button(page, 'Landscape').click();
    await button(page, 'Portrait').click();
    await tile(upright).waitFor();
    await page.waitForTimeout(2500);
    assert.equal(await tile(wide).count(), 0);

    await tile(upright).click();
    await page.getByRole('heading', { name: upright.title }).first().waitFor();
    await goBack(page);

    // Hidden tabs keep their selection, too, while another page is open.
    await tab(page, 'Artcasts').click();
    await button(page, 'Landscape').waitFor();
    await button(page, 'Collect').click();
    await heading(page, 'Collect Art').waitFor();
    await goBack(page);
    await tab(page, 'Artworks').click();
    await button(page, 'Portrait').and(page.locator('[aria-pressed=true]')).waitFor();
  },
);

flow(
  'a published file decides what the overview of Search shows',
  { signedIn: true },
  async ({ page, service }) => {
    const title = (en: string) => ({ title: { en }, subtitle: { en } });
    const sections = [
      { type: 'members-list', ...title('People') },
      { type: 'of-tomorrow', ...title('Unknown') },
      { type: 'media-types-list', ...title('Kinds') },
      { type: 'themes-list', ...title('Subjects') },
    ];
    await service.fault({ path: '/search-overview.json', kind: 'notJson', times: 1 });
    await tab(page, 'Search').click();
    await button(page, 'Try Again').waitFor();
    await page.route('**/search-overview.json', (route) => route.fulfill({ json: { sections } }));
    await button(page, 'Try Again').click();

    for (const name of ['People', 'Subjects']) await heading(page, name).waitFor();
    const titles = await page.getByRole('main').getByRole('heading', { level: 2 }).allInnerTexts();
    assert.deepEqual(titles, ['People', 'Kinds', 'Subjects']);

    await button(page, 'Show All: Subjects').click();
    await tab(page, 'Artworks').and(page.locator('[aria-selected=true]')).waitFor();
    await tab(page, 'Overview').click();
    await button(page, 'Show All: People').click();
    await button(page, 'More: Priya Ibarra').click();
    await button(page, 'Follow Member').click();
    await button(page, 'More: Priya Ibarra').click();
    await button(page, 'Following').waitFor();
  },
);
