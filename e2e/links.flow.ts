/*
 * Opens the app through links and follows the address it keeps in local storage. A link stays
 * there as long as a sign-in is still needed, and is gone once it has been used. The loop runs the
 * same steps for a visitor without a session and for one whose session has expired.
 */
import assert from 'node:assert/strict';

import { type AppOptions, flow } from './support/app';
import { DEMO_MEMBER, openLogin, signIn } from './support/sign-in';

const pendingLink = () => window.localStorage.getItem('url');

flow(
  'a link opens its page from a cold start, also when the service never tells who has come',
  { signedIn: true, path: '/artwork/1003' },
  async ({ page }) => {
    // The handler neither answers nor passes the request on, so it hangs for good. The reload is
    // needed because the first load went by before the route was set.
    await page.route(/getUserDetailsByUrl/, () => {});
    await page.reload();
    await page.getByRole('button', { name: 'Save Artwork' }).waitFor();
    assert.equal(await page.evaluate(pendingLink), null);
  },
);

/** The session has expired, which the app learns only from a response after it has opened the link. */
const EXPIRED: AppOptions = {
  signedIn: true,
  storage: { token: 'expired' },
  prepare: (service) =>
    service.fault({ path: '/users/getUserDetailsByUrl', kind: 'delay', ms: 5000, times: 1 }),
};

for (const [state, options] of [
  ['signed out', {}],
  ['with a session that has run out', EXPIRED],
] as const) {
  flow(
    `${state}, a link opens and waits for the sign-in`,
    { ...options, path: '/artwork/1003' },
    async ({ page, service }) => {
      const artwork = page.getByRole('button', { name: 'Save Artwork' });
      // Only the expired session brings a message that has to be confirmed first.
      if (options === EXPIRED) await page.getByRole('button', { name: 'OK' }).click();
      await artwork.waitFor();
      assert.equal(await page.evaluate(pendingLink), `${service.url}/artwork/1003`);

      await page.getByRole('button', { name: 'Back' }).click();
      await openLogin(page);
      await signIn(page, DEMO_MEMBER);
      await artwork.waitFor();
      assert.equal(await page.evaluate(pendingLink), null);
    },
  );
}

flow(
  'a pairing link waits at the landing screen',
  { path: '/add-device?deviceId=5' },
  async ({ page, service }) => {
    // Waits until any link is stored; the line below then compares it exactly.
    await page.waitForFunction(pendingLink);
    assert.equal(await page.evaluate(pendingLink), `${service.url}/add-device?deviceId=5`);
  },
);
