/*
 * Walks through the hidden menu behind the version label: how it opens, how it moves the app to
 * another service, and how it marks an account as a test account. The flows that switch start a
 * second local service and compare what each side received. The helpers find the label, the sheet
 * and the stored values anew at each call, so they also hold after the app has restarted. Signing
 * in is left to the shared helpers.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { startService } from '../service/server';
import { flow } from './support/app';
import { serviceControl, type ServiceControl } from './support/service-control';
import { DEMO_MEMBER, openLogin, signIn, waitForHome } from './support/sign-in';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Matched by its beginning, because the rest of the text changes with the environment:
 * "v1.14.11(3) autumn" or the same version with a host.
 */
const versionLabel = (page: Page) => page.getByRole('button', { name: /^v\d/ });
const sheet = (page: Page) => page.getByRole('heading', { name: 'Easter egg' });
/**
 * The spread turns the storage into a plain object, which can be handed from the page to the test.
 */
const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }));

/** One call for all taps: the menu counts only quick ones, and separate clicks would each wait for the page. */
const tap = (page: Page, times: number) => versionLabel(page).click({ clickCount: times });

async function openSideMenu(page: Page) {
  await button(page, 'Settings').click();
  await versionLabel(page).waitFor();
}

/** Runs a second service, as another deployment that the app can switch to. */
async function withOtherService(walk: (other: ServiceControl) => Promise<void>) {
  const running = await startService();
  try {
    await walk(serviceControl(running.url));
  } finally {
    // Closed also when the walk fails, or the second service would go on running after the flow.
    await running.close();
  }
}

flow('five quick taps on the version open the menu, four and a late one do not', {}, async ({ page }) => {
  await openLogin(page);
  await tap(page, 4);
  // The pause has to outlast the time in which taps are counted together. If it didn't, the next
  // four would make eight and open the menu.
  await page.waitForTimeout(2100);
  await tap(page, 4);
  assert.equal(await sheet(page).count(), 0);
  // This tap follows the second four closely, so it is the fifth of that series and opens the
  // menu.
  await tap(page, 1);
  await page.getByText('Notification permission: granted').waitFor();
  // Nobody is signed in here, so there is no account to offer the switch for.
  assert.equal(await page.getByText('Tester User:').count(), 0);
  await button(page, 'Close').click();
  await sheet(page).waitFor({ state: 'hidden' });
});

flow('a long press opens the menu, which then tells nothing of the launch', {}, async ({ page }) => {
  await openLogin(page);
  // The delay is the time between pressing and releasing, so this is one press held for 4.1
  // seconds.
  await versionLabel(page).click({ delay: 4100 });
  await sheet(page).waitFor();
  // The exact match allows nothing after the colon, unlike "granted" after the five taps above.
  await page.getByText('Notification permission:', { exact: true }).waitFor();
});

flow(
  'a listed environment is chosen while the service of the old one hangs',
  { signedIn: true },
  async ({ page, service }) =>
    withOtherService(async (other) => {
      const listed = { url: `${other.url}/`, env: 'dev', branch: 'autumn' };
      await page.route('**/api/get-endpoints', (route) => route.fulfill({ json: [listed] }));
      await page.reload();
      await openSideMenu(page);
      // Set only once the menu can be reached, so that the delay of 20 seconds hits the switch and
      // not the start before it.
      await service.fault({ path: '/Server', kind: 'delay', ms: 20_000 });
      await tap(page, 5);
      await button(page, 'Open envs list').click();
      // Listened for before the click, as the restart could otherwise be over before anyone waits
      // for it.
      const restarted = page.waitForEvent('domcontentloaded');
      await button(page, '(dev) autumn').click();
      await restarted;
      await openLogin(page);
      assert.equal(await versionLabel(page).textContent(), 'v1.14.11(3) autumn');
    }),
);

flow(
  'another environment starts the app anew, with nothing of the old one',
  { signedIn: true, storage: { 'persist:search': JSON.stringify({ recentSearches: '["tide"]' }) } },
  async ({ page, service }) =>
    withOtherService(async (other) => {
      // Kept from before the switch, to search for it later in the storage and in the requests to
      // the other service.
      const { token } = await stored(page);
      await openSideMenu(page);
      await tap(page, 5);
      await button(page, 'Enter Custom env url').click();
      const address = page.getByRole('textbox', { name: 'Custom env url' });
      // This is the service already in use, so applying it closes the menu without a question and
      // stores no address of its own.
      await address.fill(`${service.url}/Server`);
      await button(page, 'Apply env url').click();
      await sheet(page).waitFor({ state: 'hidden' });
      assert.ok(!('API' in (await stored(page))));

      await tap(page, 5);
      await button(page, 'Enter Custom env url').click();
      await address.fill(`${other.url}/`);
      await button(page, 'Apply env url').click();
      const sinceRestart: string[] = [];
      // Each navigation empties the list, so requests that the old page still sends before the
      // restart don't count against the new one.
      page.on('framenavigated', () => sinceRestart.splice(0));
      page.on('request', (request) => sinceRestart.push(request.url()));
      const restarted = page.waitForEvent('domcontentloaded');
      await page.getByRole('alertdialog').getByRole('button', { name: 'Apply' }).click();
      await restarted;

      await openLogin(page);
      assert.equal(await versionLabel(page).textContent(), `v1.14.11(3) ${new URL(other.url).host}`);
      const left = await stored(page);
      assert.ok(!('userData' in left));
      // Searches the whole storage as text, so a token left inside any other entry is found too.
      assert.ok(!JSON.stringify(left).includes(token));
      assert.ok(!left['persist:search']?.includes('tide'));
      assert.equal(left.restart, 'true');

      await signIn(page, DEMO_MEMBER);
      await waitForHome(page);
      // The entered address had only a slash after its host; the app adds the /Server path itself.
      assert.ok(sinceRestart.includes(`${other.url}/Server/users/signIn`));
      assert.deepEqual(
        sinceRestart.filter((url) => url.startsWith(`${service.url}/Server`)),
        [],
      );
      assert.ok(!JSON.stringify(await other.requests()).includes(token));
    }),
);

flow('an account becomes a test account when the service agrees', { signedIn: true }, async (app) => {
  const { page, service } = app;
  const isTester = page.getByRole('switch', { name: 'Tester User:' });
  await openSideMenu(page);
  await tap(page, 5);
  const path = '/Server/users/updateTestAccount';
  // Refused once only, so the same switch succeeds at the second click.
  await service.fault({ path, kind: 'refuse', text: 'Not for you', times: 1 });
  await isTester.click();
  await page.getByText('Some error happened').waitFor();
  // A refusal must leave the switch off, not show what was asked for.
  assert.equal(await isTester.getAttribute('aria-checked'), 'false');

  await isTester.click();
  await page.getByText('The account was updated successfully to true').waitFor();
  await sheet(page).waitFor({ state: 'hidden' });
  const fields = (await service.requests()).filter((call) => call.path === path).map((call) => call.fields);
  assert.ok(fields.every((sent) => sent.some(([name, value]) => name === 'test_account' && value === '1')));
  // Polls the page, since the stored account may change a moment after the message appears.
  await page.waitForFunction(() => JSON.parse(localStorage.getItem('userData')!).test_account === true);
  const { userData, token } = await stored(page);
  // The token is stored twice, alone and within the account. Updating the account must not let the
  // two drift apart.
  assert.equal(JSON.parse(userData).token, token);
});
