/*
 * Drives menus, a confirmation question and a password field with real taps, mouse moves and keys,
 * to check what a single gesture may cause. The two signed-in flows work on menus of artworks and
 * look at both the page and the requests that the service recorded. The last one starts signed out
 * and needs only the login page.
 */
import assert from 'node:assert/strict';

import { flow } from './support/app';
import { untilInReach } from './support/in-reach';
import { openLogin } from './support/sign-in';

flow(
  'a tap beside a menu closes the menu and touches nothing behind it',
  { signedIn: true },
  async ({ page }) => {
    const menu = page.getByRole('dialog');
    // The cards above it move once, as a hint that they can be swiped.
    await page.getByRole('button', { name: 'More: Gentle Chorus' }).tap();
    const close = menu.getByRole('button', { name: 'Close', exact: true });
    await close.waitFor();
    await untilInReach(page, { x: 200, y: 300 });
    // Only what also ends beside the menu is a press there.
    await page.mouse.move(200, 300);
    // The press starts beside the menu and ends on Close, so neither place has a whole press and
    // the menu must stay open.
    await page.mouse.down();
    await close.hover();
    await page.mouse.up();
    // A trial click runs all checks of a click without pressing, which proves that Close is still
    // there and uncovered.
    await close.click({ trial: true });
    await page.touchscreen.tap(200, 300);
    await menu.waitFor({ state: 'detached' });
    await page.getByText('Today on Orvo').click({ trial: true });
  },
);

flow(
  'a double tap neither chooses from the menu that it opens nor answers the question that it raises',
  { signedIn: true },
  async ({ page, service }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    await page.getByRole('tab', { name: 'My Area' }).click();
    await button('Show All: My Portfolio').click();
    await button('More: Velvet Cathedral').dblclick();
    await button('Delete').dblclick();
    await page.getByRole('alertdialog', { name: 'Delete Artwork Velvet Cathedral' }).waitFor();
    await button('Cancel').click();
    await button('More: Velvet Cathedral').waitFor();
    // The second click of each pair may land on what the first one opened. No delete request may
    // have been recorded, even after Cancel.
    assert.equal((await service.requests()).filter(({ path }) => path.endsWith('/deleteArtwork')).length, 0);
  },
);

flow('whoever uncovers a password goes on typing', {}, async ({ page }) => {
  await openLogin(page);
  const password = page.getByRole('textbox', { name: 'Password' });
  await password.tap();
  await page.keyboard.type('orvo');
  await page.getByRole('button', { name: 'Show password' }).tap();
  await page.keyboard.type('1234');
  assert.equal(await password.inputValue(), 'orvo1234');
});
