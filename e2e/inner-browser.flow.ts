/*
 * Opens web pages in the app's frame by way of a push message and tests how the two work together.
 * The first flow follows the theme and the way back through the frame's own history. The second
 * posts messages from inside the frame and expects the app to weigh them by the page they come
 * from.
 */
import assert from 'node:assert/strict';

import { flow, type OpenedApp } from './support/app';
import { push } from './support/push';
import { until } from './support/until';

async function openPage({ page, service }: OpenedApp, url: string) {
  // The push shows an alert in the app, and pressing it opens the address.
  await push(service, { type: 'browser', title: 'A page', url });
  await page.getByRole('alert').getByRole('button', { name: 'A page' }).click();
}

const likeDevice = { theme: JSON.stringify('default') };

flow('a page inside the app has its own way back', { signedIn: true, storage: likeDevice }, async (app) => {
  const { page } = app;
  const { origin } = new URL(page.url());
  const content = page.frameLocator('iframe');
  const terms = content.getByRole('heading', { name: 'Terms of Use' });
  const back = page.getByRole('button', { name: 'Back' });

  // The app is notified of a page once it has loaded completely.
  const loaded = () => content.locator('html').evaluate(() => document.readyState === 'complete');
  const whole = async () => {
    await until('a whole page', loaded);
    await page.getByRole('progressbar').waitFor({ state: 'detached' });
  };

  await openPage(app, `${origin}/site/terms/`);
  await terms.waitFor();
  await whole();
  await content.locator('[data-orvo-theme=dark]').waitFor();
  await page.emulateMedia({ colorScheme: 'light' });
  await content.locator('[data-orvo-theme=light]').waitFor();
  // The page moves on by itself, which adds a step to the frame's history. The first Back
  // therefore returns to the terms, and only the second closes the frame.
  await content.locator('body').evaluate(() => window.location.assign('/blog'));
  await terms.waitFor({ state: 'detached' });
  await content.getByRole('link').first().waitFor();
  await whole();
  await back.click();
  await terms.waitFor();
  await whole();
  await back.click();
  await terms.waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'My Area' }).waitFor();
});

flow("pages open others, but only the service's own start an import", { signedIn: true }, async (app) => {
  const { page } = app;
  const { origin } = new URL(page.url());
  const content = page.frameLocator('iframe').locator('body');
  const upload = content.getByRole('heading', { name: 'Import from your wallet' });
  const ask = (action: string, payload: string) =>
    content.evaluate(
      (_, message) => window.parent.postMessage(message, '*'),
      JSON.stringify({ action, payload }),
    );
  const askForImport = () => ask('openImportNFT', '0xabc');

  // A link of the service's page leads to another host.
  const otherPage = `${origin.replace('localhost', '127.0.0.1')}/blog`;
  await openPage(app, `${origin}/site/terms/`);
  await content.evaluate((_, address) => window.location.assign(address), otherPage);
  await content.getByRole('link').first().waitFor();
  await askForImport();
  // Waiting starts before the message is sent, or the popup could be missed. Its opening also
  // shows that messages from this page arrive, so the missing import below means a refusal.
  const opened = page.waitForEvent('popup');
  await ask('openInBrowser', `${origin}/site/terms/`);
  await (await opened).close();
  assert.equal(await upload.count(), 0);
  // One Back for the step to the other host, one to leave the frame.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Back' }).click();

  await openPage(app, `${origin}/site/terms/`);
  // The same message as before, now from the service's own page, does open the import.
  await askForImport();
  await upload.waitFor();
});
