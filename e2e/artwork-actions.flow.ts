import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import type { ServiceControl } from './support/service-control';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const sheet = (page: Page) => page.getByRole('dialog').last();

/** The fields of the last request to this path. */
async function lastSent(service: ServiceControl, path: string) {
  const call = (await service.requests()).findLast((request) => request.path.endsWith(path));
  return Object.fromEntries(call?.fields ?? []);
}

flow(
  'a work is saved, filed in playlists, and leaves them only after a question',
  { signedIn: true, path: '/artwork/1003' },
  async ({ page, service }) => {
    await page.getByRole('button', { name: 'Add To...' }).waitFor();
    // The work may be saved already in the demo data.
    if (await page.getByRole('button', { name: 'Saved Artwork' }).count()) await press(page, 'Saved Artwork');
    await service.fault({ path: '/artworks/toggleWishlist', kind: 'notJson', times: 1 });
    await press(page, 'Save Artwork');
    await page.getByText('Some error happened').waitFor();
    await press(page, 'Save Artwork');
    await page.getByText('Added to Saved').waitFor();
    await page.getByRole('button', { name: 'Saved Artwork' }).waitFor();

    await service.fault({ path: '/channels/getChannelsByUser', kind: 'notJson', times: 1 });
    await press(page, 'Add To...');
    await press(page, 'Add to a Playlist');
    await press(page, 'Try Again');
    await page.getByRole('searchbox', { name: 'Find Playlist' }).fill('HALL');
    assert.equal(await page.getByRole('button', { name: 'Rainy Sunday' }).count(), 0);
    await service.fault({
      path: '/channels/addEntitiesToChannel',
      kind: 'refuse',
      text: 'Not today',
      times: 1,
    });
    await press(page, 'For the hallway');
    await page.getByText('Not today').waitFor();
    await press(page, 'For the hallway');
    await page.getByText('Added to "For the hallway" Playlist').waitFor();

    await press(page, 'Add To...');
    await press(page, 'Add to a Playlist');
    await press(page, 'Create new Playlist');
    const nameField = page.getByRole('textbox', { name: 'Playlist Name' });
    // While the form slides in, the focus is still in the sheet below.
    await nameField.click();
    await nameField.fill(`  ${'Long evening '.repeat(5)}`);
    // All that browsers tell of an Escape key that took back what an input method had suggested.
    await page.keyboard.up('Escape');
    await press(page, 'Create');
    await page.getByText(/^Added to "Long evening/).waitFor();
    const { name, aws } = JSON.parse((await lastSent(service, '/createNewChannel')).json);
    assert.deepEqual([name.length <= 45, aws], [true, [{ id: 1003, order: 1 }]]);

    await press(page, 'Saved Artwork');
    await page.getByText(/1\) 'Long evening.*2\) 'For the hallway'/s).waitFor();
    await press(page, 'Cancel');
    await press(page, 'Saved Artwork');
    await press(page, 'OK');
    await page.getByRole('button', { name: 'Save Artwork' }).waitFor();
  },
);

flow(
  'visitors see every menu and may share; the rest asks them to sign in',
  { path: '/channel/2001-slow-mornings' },
  async ({ page }) => {
    const more = page.getByRole('button', { name: /^More: / });
    await more.first().waitFor();
    await press(page, 'Share with QR');
    await page.getByText('Share this artcast using this simple QR code scan.').waitFor();
    await page.getByRole('img', { name: /\/channel\/2001-slow-mornings$/ }).waitFor();
    await press(page, 'Close');

    const askedToSignIn = async () => {
      await page.getByText('This action is available to registered users only.').waitFor();
      await page.getByRole('alertdialog').getByRole('button', { name: 'Close', exact: true }).click();
    };
    await page
      .getByRole('button', { name: /^Save Artwork: / })
      .first()
      .click();
    await askedToSignIn();
    await more.first().click();
    await sheet(page).getByRole('button', { name: 'Save Artwork' }).click();
    await askedToSignIn();
  },
);
