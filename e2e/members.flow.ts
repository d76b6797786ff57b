/*
 * Visits the pages of several members by their links. The first is followed, after one refusal,
 * and its tabs are opened one by one; the others show which tabs and details appear for different
 * members. At the end the page can't load its content, says so and closes.
 */
import assert from 'node:assert/strict';

import { flow, type OpenedApp } from './support/app';

/**
 * Pages below the current one can stay in the document, so hidden matches are dropped and the last
 * visible one is taken.
 */
const button = ({ page }: OpenedApp, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last();
const tab = ({ page }: OpenedApp, name: string) => page.getByRole('tab', { name, exact: true }).last();

/**
 * goto loads the document anew, so the app starts from the link each time.
 */
const openMember = ({ page, service }: OpenedApp, name: string) => page.goto(`${service.url}/member/${name}`);

flow('a member is followed, and shows what they make', { signedIn: true }, async (app) => {
  const { page, service } = app;
  await openMember(app, 'yara-oduya');
  await page.getByRole('heading', { name: 'Featured in Artworks (13)' }).waitFor();
  // Refuses only the first attempt; the same button must then work on the second.
  await service.fault({ path: '/users/followUser', kind: 'refuse', times: 1 });
  await button(app, 'Follow Member').click();
  await page.getByText('Some error happened').waitFor();
  await button(app, 'Follow Member').click();
  await page.getByText('Successfully Followed Member').waitFor();
  await button(app, 'Unfollow').waitFor();
  assert.equal(await page.getByRole('button', { name: 'Follow Member' }).count(), 0);

  // Hidden prices aren't shown, and works that are still being processed can't be opened.
  await tab(app, 'Artworks').click();
  // The exact name would no longer match if a price were part of it.
  await button(app, 'Salted Garden, Yara Oduya').click();
  await page.getByRole('alertdialog', { name: 'Message' }).getByRole('button', { name: 'OK' }).click();
  await tab(app, 'Artcasts').click();
  await button(app, 'Before the Ferry, By Yara Oduya').click();
  await page.getByRole('heading', { name: 'Before the Ferry', exact: true }).last().waitFor();
  await button(app, 'Back').click();
  await tab(app, 'Catalogs').click();
  await button(app, 'Small Prints, Tall Walls, Catalog by Yara Oduya').waitFor();
  await button(app, 'Back').click();
  await page.getByRole('heading', { name: 'Yara Oduya' }).waitFor({ state: 'detached' });

  await openMember(app, 'anouk-mbeki');
  await page.getByRole('heading', { name: 'Featured in Playlists (2)' }).waitFor();
  await tab(app, 'Playlists').waitFor();
  // The count is taken at once, so the wait for another tab above has to come first.
  assert.equal(await page.getByRole('tab', { name: 'Artworks', exact: true }).count(), 0);

  await openMember(app, 'keepers-of-skarven');
  await page.getByText('Lighthouse', { exact: true }).waitFor();

  await service.fault({ path: '/channels/getChannelsByUser', kind: 'notJson' });
  await openMember(app, 'yara-oduya');
  await page
    .getByRole('alertdialog', { name: 'This content is not available' })
    .getByRole('button', { name: 'OK' })
    .click();
  // Confirming the message also leaves the member's page.
  await page.getByRole('heading', { name: 'Yara Oduya' }).waitFor({ state: 'detached' });
});
