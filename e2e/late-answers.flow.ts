/*
 * Makes an answer come late, leaves the screen that asked for it, and checks that its arrival
 * doesn't pull the user back. This is done for a deletion and for the start of an art tour, each
 * time ending at the Search tab.
 */
import type { Page } from 'playwright-core';

import { flow } from './support/app';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
/** Fails if the late response opens something over the tabs, which would block the click. */
async function staysAtSearch(page: Page, tab: string) {
  // Gives a page opened by the answer time to appear. Without it the click could come first and
  // prove nothing.
  await page.waitForTimeout(500);
  await page.getByRole('tab', { name: tab, exact: true }).click();
}

flow('whoever has gone on stays there when a slow answer comes', { signedIn: true }, async (app) => {
  const { page, service } = app;
  const late = (path: string) => service.fault({ path, kind: 'late', ms: 2500, times: 1 });

  await page.getByRole('tab', { name: 'My Area' }).click();
  await press(page, 'Show All: My Portfolio');
  await press(page, 'More: Velvet Cathedral');
  await late('/artworks/deleteArtwork');
  await press(page, 'Delete');
  await press(page, 'Delete');
  await page.getByRole('tab', { name: 'Search' }).click();
  await page.getByText('The artwork was deleted.').waitFor();
  await staysAtSearch(page, 'Artcasts');

  await page.getByRole('tab', { name: 'For You' }).click();
  await press(page, 'Settings');
  await late('/artworks/getMarketArtworks/1/0');
  // Waiting begins before the press, so the response can't slip by; finished() below then waits
  // for its body too.
  const tour = page.waitForResponse('**/getMarketArtworks/1/0*');
  await press(page, 'Art Tour');
  await page.getByRole('button', { name: 'Art Tour' }).getByRole('progressbar').waitFor();
  await press(page, 'Close');
  await page.getByRole('tab', { name: 'Search' }).click();
  await (await tour).finished();
  await staysAtSearch(page, 'Members');
});
