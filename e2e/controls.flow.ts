import assert from 'node:assert/strict';

import { flow } from './support/app';
import { openLogin } from './support/sign-in';

flow(
  'a tap beside a menu closes the menu and touches nothing behind it',
  { signedIn: true },
  async ({ page }) => {
    const menu = page.getByRole('dialog');
    // The cards above it move once, to show that there are more.
    await page.getByRole('button', { name: 'More: Gentle Chorus' }).tap();
    await menu.getByRole('button', { name: 'Close', exact: true }).waitFor();
    await page.touchscreen.tap(200, 300);
    await menu.waitFor({ state: 'detached' });
    await page.getByText('Today on Orvo').click({ trial: true });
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
