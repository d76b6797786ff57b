import assert from 'node:assert/strict';

import { flow } from './support/app';
import { push } from './support/push';

const file = (name: string) => ({
  name,
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(
    '<svg xmlns="http://www.w3.org/2000/svg" width="80" height="60"><rect width="80" height="60"/></svg>',
  ),
});

flow('art arrives where it was sent; one file is cancelled, one breaks', { signedIn: true }, async (app) => {
  const { page, service } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const content = page.frameLocator('iframe');
  const choose = (...names: string[]) => content.getByLabel('Choose files').setInputFiles(names.map(file));

  // The wallet import opens the vault, whose button opens the upload.
  const { origin } = new URL(page.url());
  await push(service, { type: 'browser', title: 'A page', url: `${origin}/wallets` });
  await press('A page');
  await content
    .locator('body')
    .evaluate(() => window.parent.postMessage('{"action":"openImportNFT","payload":"0xabc"}', '*'));
  await content.getByText('0xabc').waitFor();
  await content.getByRole('button', { name: 'Import' }).click();
  await page.getByText('Token of a wallet').first().waitFor();

  await press('Upload art');
  await press('To Portfolio');
  await page.getByRole('heading', { name: 'Upload to Portfolio' }).waitFor();
  await choose('fails.svg');
  await page.getByText('Please wait. Upload in progress').waitFor();
  await page.getByText('An unexpected error occurred').waitFor();
  await press('Close');

  await choose('Long way slow.svg', 'Sea.svg');
  const reaches = (name: string, progress: string) =>
    page.getByRole('progressbar', { name }).and(page.locator(progress)).waitFor();
  await reaches('Sea.svg', '[aria-valuenow="100"]');
  // The exact progress depends on the machine's load.
  await reaches('Long way slow.svg', ':not([aria-valuenow="0"])');
  const question = page.waitForEvent('dialog');
  await page.evaluate(() => void setTimeout(() => location.reload()));
  await (await question).dismiss();
  await press('Cancel');
  await press('Yes');
  await page.getByText('Successfully uploaded').waitFor();
  await page.getByText('Sea', { exact: true }).first().waitFor();
  await page
    .getByText(/^Loaded .* in Uploaded by Me$/)
    .last()
    .waitFor();
  const cancelled = (await service.requests()).filter(({ path }) => path.endsWith('/artworks/updateStatus'));
  assert.equal(cancelled.length, 1);
});

flow('an upload goes on below a notice, though one of its files broke', { signedIn: true }, async (app) => {
  const { page, service } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await page.getByRole('tab', { name: 'My Area' }).click();
  await press('Upload art');
  await press('To Portfolio');
  const upload = page.getByRole('heading', { name: 'Upload to Portfolio' });
  await upload.waitFor();
  await page
    .frameLocator('iframe')
    .getByLabel('Choose files')
    .setInputFiles(['Sea.svg', 'Long way slow.svg', 'fails.svg'].map(file));
  await page.getByText('An unexpected error occurred').waitFor();
  await press('Close');

  await push(service, { type: 'browser', title: 'A page', url: `${service.url}/wallets` });
  await press('A page');
  await page.frameLocator('iframe').last().getByRole('heading').first().waitFor();
  await press('Back');
  await upload.waitFor();

  // What has arrived is in the list by then.
  await press('Back');
  await page.getByText('Sea', { exact: true }).first().waitFor();
});
