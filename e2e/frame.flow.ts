/*
 * Tests what surrounds the screens: tabs, the way back, the notice of a lost connection, the offer
 * of an update and the width of the app. Each flow stands alone and starts from a fresh page.
 * Where something must not appear, the flow first waits for the event that could cause it and then
 * a little longer, since an absence can't be awaited.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow, type OpenedApp } from './support/app';
import { until } from './support/until';

const VERSIONS = '/published/must_upgrade_versions.json';

/**
 * Without a third argument the tab is found whether it is selected or not.
 */
const tab = (page: Page, name: string, selected?: boolean) =>
  page.getByRole('tab', { name, exact: true, selected });

flow('the tabs switch and show where one is', { signedIn: true }, async ({ page }) => {
  const names = ['For You', 'Search', 'My Area'];
  const home = page.getByText('Today on Orvo');
  await home.waitFor();
  // Starts with a tab that isn't shown yet and ends with the first one, so each click is a real
  // change.
  for (const name of ['Search', 'My Area', 'For You']) {
    await tab(page, name).click();
    await tab(page, name, true).waitFor();
    // Exactly one tab may be selected, so the other two are checked to be unselected.
    for (const other of names) assert.equal(await tab(page, other, true).count(), other === name ? 1 : 0);
    // The other screens stay mounted below the shown one, but inert.
    assert.equal(await home.evaluate((node) => !node.closest('[inert]')), name === 'For You');
  }
});

flow('the browser’s way back closes what lies in front', { signedIn: true }, async ({ page }) => {
  // Covered screens keep their headings in the document, so only a main area that isn't inert
  // counts as shown.
  const shown = (name: string) =>
    page.locator('main:not([inert])').getByRole('heading', { name, exact: true });
  await page.getByRole('button', { name: 'Settings', exact: true }).first().click();
  await page.getByRole('button', { name: 'Edit Profile' }).first().click();
  const sheet = page.getByRole('dialog', { name: 'Age Restriction Filter' });
  await page.getByRole('button', { name: 'Change: Age Restriction Filter' }).click();
  await sheet.waitFor();
  await page.goBack();
  await sheet.waitFor({ state: 'detached' });
  // An edit makes the form unsaved, so the next step back asks instead of leaving.
  await page.getByRole('textbox', { name: 'City' }).fill('Kiruna');
  await page.goBack();
  await page.getByRole('button', { name: 'Back to Form' }).waitFor();
  // Going back from the question only closes it, and the form stays. The step after that asks
  // again, and this time the edit is discarded.
  await page.goBack();
  await page.getByRole('button', { name: 'Back to Form' }).waitFor({ state: 'detached' });
  await shown('Edit Profile').waitFor();
  await page.goBack();
  await page.getByRole('button', { name: 'Discard & Continue' }).click();
  await shown('Edit Profile').waitFor({ state: 'detached' });
  await page.goBack();
  await page.getByText('Today on Orvo').waitFor();
  await tab(page, 'For You', true).waitFor();
});

/** Waits for the last request of the start. */
const waitForStart = ({ service }: OpenedApp) =>
  until('a question for the versions', async () =>
    (await service.requests()).some(({ path }) => path === VERSIONS),
  );

flow('a lost connection is told each time, until the person closes it', { signedIn: true }, async (app) => {
  const { page } = app;
  const notice = page.getByRole('heading', { name: 'No connection' });
  // Going offline earlier would also break requests of the start, which isn't what this flow is
  // about.
  await waitForStart(app);
  await page.context().setOffline(true);
  await notice.waitFor();
  await page.context().setOffline(false);
  // Leaves time for the notice to vanish by itself, which it must not do when the connection
  // returns.
  await page.waitForTimeout(500);
  assert.ok(await notice.isVisible());
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await notice.waitFor({ state: 'detached' });

  await page.context().setOffline(true);
  await notice.waitFor();
  // A click near the corner, beside the notice, closes it as well as its button does.
  await page.mouse.click(20, 20);
  await notice.waitFor({ state: 'detached' });
});

flow('a browser is offered the next release of its host, and sent to no store', {}, async ({ page }) => {
  // These versions would demand an update from an installed app. In a browser they must lead to
  // nothing.
  const android = { latestVersion: '9.0', minimalSupportedVersion: '8.0', marketLink: 'https://market.test' };
  await page.route(`**${VERSIONS}`, (route) => route.fulfill({ json: { android } }));
  let release = '';
  await page.route(page.url(), async (route) => {
    // The app asks for its own page by fetch, while a reload loads the same address as a document.
    // Only the fetch gets the changed page, and only once there is one.
    const isQuestion = route.request().resourceType() === 'fetch';
    await (isQuestion && release ? route.fulfill({ body: release }) : route.continue());
  });
  const asked = page.waitForResponse(
    (reply) => reply.request().resourceType() === 'fetch' && reply.url() === page.url(),
  );
  await page.reload();
  // The reply has to be complete before the half second starts, or the missing offer would prove
  // nothing.
  await (await asked).finished();
  await page.waitForTimeout(500);
  assert.equal(await page.getByRole('alertdialog').count(), 0);

  // A page that names another script stands for a new release.
  release = '<script src="/next.js"></script>';
  await page.reload();
  const offer = page.getByRole('alertdialog', { name: 'Orvo app update is available' });
  await page.getByRole('button', { name: 'Later' }).click();
  await offer.waitFor({ state: 'detached' });
  // "Later" holds only until the next start, so the offer must return.
  await page.reload();
  await offer.waitFor();
  const updated = page.waitForEvent('load');
  await page.getByRole('button', { name: 'Update Now' }).click();
  await updated;
});

flow(
  'a wide window keeps the app at a readable width',
  { signedIn: true, size: 'desktop' },
  async ({ page }) => {
    const bar = page.getByRole('tablist').filter({ has: tab(page, 'My Area') });
    const place = async () => {
      const { x, width } = (await bar.boundingBox())!;
      return [x, width];
    };
    await bar.waitFor();
    // The bar has a margin at the left and stops at 1366. A window of 1200 is narrower than that,
    // so there the bar starts at 0 and fills it.
    assert.deepEqual(await place(), [37, 1366]);
    await page.setViewportSize({ width: 1200, height: 900 });
    assert.deepEqual(await place(), [0, 1200]);
  },
);
