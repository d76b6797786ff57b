import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { tapTwice } from './support/tap-twice';

const front = (page: Page) => page.locator('main:not([inert])');
const press = (page: Page, name: string | RegExp) =>
  front(page).getByRole('button', { name, exact: true }).last().click();
const says = (page: Page, text: RegExp) => front(page).getByText(text).last().waitFor();
const confirm = (page: Page, title: string, answer: string) =>
  page.getByRole('alertdialog', { name: title }).getByRole('button', { name: answer }).click();

/** My Area renders its sections as they come into view. */
async function openSection(page: Page, title: string) {
  const more = front(page).getByRole('button', { name: `Show All: ${title}` });
  await front(page).getByRole('heading', { name: 'My Portfolio' }).waitFor();
  await page.mouse.move(200, 600);
  for (let step = 0; !(await more.isVisible()); step++) {
    assert.ok(step < 60, `${title} never came`);
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(150);
  }
  await more.click();
}

flow('what people save and follow is theirs to keep in order', { signedIn: true }, async (app) => {
  const { page, service } = app;
  await page.getByRole('tab', { name: 'My Area', exact: true }).click();

  await openSection(page, 'My Favorites');
  await says(page, /^Loaded \d+ of 203 Artworks$/);
  await press(page, 'Art Tour Mode');
  await front(page).getByRole('button', { name: 'Play on Screen' }).first().waitFor();
  // The next pages are rendered already and have such buttons, too.
  await front(page).getByRole('button', { name: 'Back', exact: true }).first().click();
  await service.fault({ path: '/getWishlistArtworksByUser/0/0', kind: 'notJson', times: 1 });
  await press(page, 'Play All Saved');
  await page.getByText('Some error happened').waitFor();
  await press(page, 'Play All Saved');
  await says(page, /^Loaded 203 of 203 Artworks$/);
  await page.getByText('Added to Playback Queue').waitFor();
  await tapTwice(page.getByRole('button', { name: 'Minimize player' }));
  await press(page, 'Back');

  await openSection(page, 'Members I Follow');
  await says(page, /^14 Members$/);
  await press(page, 'Unfollow: Nadia Petrova');
  await confirm(page, 'Unfollow Member', 'Unfollow');
  await says(page, /^13 Members$/);
  await press(page, 'Follow Members');
  const sheet = page.getByRole('dialog', { name: 'Follow Members' });
  await sheet.getByRole('searchbox').fill('petrov');
  await sheet.getByRole('button', { name: /^Nadia Petrova/, pressed: false }).click();
  await sheet.getByRole('button', { name: /^Nadia Petrova/, pressed: true }).waitFor();
  await sheet.getByRole('button', { name: 'Done' }).click();
  await says(page, /^14 Members$/);
  await press(page, 'Back');

  await openSection(page, 'My Themes');
  const removable = front(page).getByRole('button', { name: /^Saved: / });
  await removable.first().waitFor();
  for (let left = await removable.count(); left > 2; left--) {
    await removable.first().click();
    await confirm(page, 'Remove from Saved', 'Remove');
    await says(page, new RegExp(`^${left - 1} Genres$`));
  }
  await press(page, 'Add Genre to Saved');
  const genres = page.getByRole('dialog', { name: 'Add Genre to Saved' });
  assert.ok(await genres.getByRole('button', { name: 'Select 3 or more' }).isDisabled());
  await genres.getByRole('searchbox').fill('COSM');
  await genres.getByRole('button', { name: 'Cosmos' }).click();
  await genres.getByRole('button', { name: 'Done' }).click();
  await says(page, /^3 Genres$/);
});

flow('people search one of their lists, and all that they have', { signedIn: true }, async (app) => {
  const { page, service } = app;
  const field = () => front(page).getByRole('searchbox');
  await page.getByRole('tab', { name: 'My Area', exact: true }).click();
  await openSection(page, 'My Portfolio');
  await says(page, /^Loaded 15 of \d+ Artworks$/);

  await service.fault({ path: '/Server/portfolioArtworks', kind: 'notJson', times: 1 });
  await press(page, 'Artists');
  await press(page, 'Try Again');
  await says(page, /^46 Artworks$/);
  // The artists' chips are expanded already.
  await press(page, /^Noa Lindqvist \(\d+\)$/);
  await says(page, /^Searching in Artists \/ Noa Lindqvist$/);
  await field().fill('velvet');
  await says(page, /^Searching "velvet" in Artists \/ Noa Lindqvist$/);
  await says(page, /^Found \d of 46 Artworks$/);
  await press(page, 'Artists');
  assert.equal(await field().inputValue(), '');
  await press(page, 'Sets');
  await press(page, 'Stairwells');
  await says(page, /^Found 3 of 46 Artworks$/);
  // Opens the search result, not the work at the same index of the whole list.
  const found = front(page)
    .getByRole('button', { name: /, Noa Lindqvist$/ })
    .nth(1);
  const [title] = (await found.getAttribute('aria-label'))!.split(', ');
  await found.click();
  await front(page).getByRole('heading', { name: title }).first().waitFor();
  await press(page, 'Back');
  await press(page, 'Back');
  await press(page, 'Back');

  await press(page, 'Search');
  await says(page, /^46 Artworks$/);
  await field().fill('no such thing');
  await says(page, /^Nothing found\.\.\.$/);
  await press(page, 'Displays');
  await says(page, /^18 Displays$/);
  await field().fill('kitchen');
  await says(page, /^Searching "kitchen" in Displays$/);
  await press(page, /^Kitchen, #102/);
  await front(page).getByRole('heading', { name: 'Kitchen' }).waitFor();
});
