import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow, sessionOf } from './support/app';
import type { ServiceControl } from './support/service-control';
import { DEMO_MEMBER } from './support/sign-in';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();
const tick = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name }).click();

async function choose(page: Page, list: RegExp, choice: string) {
  await press(page, list);
  const row = page.getByRole('radio', { name: choice });
  await row.click();
  await row.waitFor({ state: 'detached' });
}

const RECIPIENT = { email: 'new@orvo.test', password: 'orvo1234' };

/** Opens the mail with the session of another member. */
async function readMailAs(page: Page, service: ServiceControl, member: typeof RECIPIENT) {
  const session = await sessionOf(member, service);
  await page.goto(`${service.url}/mail`);
  await page.evaluate((entries) => {
    localStorage.clear();
    Object.entries(entries).forEach(([key, value]) => localStorage.setItem(key, value));
  }, session);
  await page.getByText(`To ${member.email}`).waitFor();
}

flow(
  'an artist sends a work, and its recipient opens and accepts it',
  { signedIn: true },
  async ({ page, service }) => {
    await page.getByRole('tab', { name: 'My Area' }).click();
    await press(page, /^Velvet Lantern, Noa/);
    await service.fault({ path: '/transfer/savePreset', kind: 'notJson', times: 1 });
    await press(page, 'Transfer');

    const send = page.getByRole('button', { name: 'Send', exact: true });
    await field(page, 'Send To:').fill('an');
    await page.getByText("That format doesn't look right").waitFor();
    await press(page, 'anna@friends.example');
    await send.waitFor();
    await field(page, 'Send To:').fill(DEMO_MEMBER.email);
    await tick(page, /^Protect Artwork/);
    await send.waitFor({ state: 'detached' });
    await field(page, 'Password').fill('lantern');

    await choose(page, /^Select Transfer Type/, 'Transfer Ownership');
    await tick(page, 'Specific Edition');
    await choose(page, /^Edition Number/, 'Edition #4 / 5');

    await press(page, 'Close');
    await press(page, 'Stay on Page');
    await send.click();
    await press(page, 'Send');
    await page.getByText('You can not send a transfer to yourself.').waitFor();
    await press(page, 'OK');
    await field(page, 'Send To:').fill(RECIPIENT.email);
    await send.click();
    await press(page, 'Send');
    await page.getByText('Your Transfer was successfully sent').waitFor();
    await page.getByRole('heading', { level: 1, name: /^Velvet Lantern/ }).waitFor();

    await readMailAs(page, service, RECIPIENT);
    await page.getByRole('link').click();
    const password = field(page, 'Enter password');
    await password.fill('wrong');
    await press(page, 'Send');
    await page.getByText('There was a problem with the shared link: The password is wrong.').waitFor();
    await press(page, 'OK');
    await password.fill('lantern');
    await service.fault({ path: '/transfer/getEntityPresetActions', kind: 'notJson', times: 1 });
    await press(page, 'Send');
    await page.getByText('An unexpected error occurred').waitFor();
    await press(page, 'Close');
    await press(page, 'Send');
    await page.getByText('Accept Edition #4 / 5').click();
    await page.getByText('Artwork was successfully accepted').waitFor();
    // The page below must not offer it again.
    await page.getByText('Accept Edition #4 / 5').waitFor({ state: 'detached' });
    await press(page, /^Velvet Lantern, Noa/);
    await page.getByText(/Edition 4 of 5/).waitFor();
  },
);

flow(
  'a visitor opens a locked artcast, and then links without a password',
  { path: '/channel/2003-the-long-exhale?share=demo-locked-artcast' },
  async ({ page, service }) => {
    await field(page, 'Enter password').fill('art');
    await press(page, 'Send');
    const artcast = page.getByRole('heading', { level: 1, name: 'The Long Exhale' });
    await artcast.waitFor();
    assert.equal(await field(page, 'Enter password').count(), 0);

    await page.goto(`${service.url}/channel/2003-the-long-exhale?share=demo-channel`);
    await artcast.waitFor();
  },
);

flow('people write to the owner of a work', { signedIn: true, path: '/artwork/1018' }, async (app) => {
  const { page, service } = app;
  await press(page, 'Inquire');
  await field(page, 'Please enter your message').fill('Is it for sale?');
  await press(page, 'Send');
  await page.getByText('You are about to send a private message').waitFor();
  await service.fault({ path: '/artworks/inquireArtwork', kind: 'refuse', times: 1 });
  await press(page, 'Send');
  await page.getByText('An unexpected error occurred').waitFor();
  await press(page, 'Close');
  await press(page, 'Send');
  await page.getByText('Your Request was sent successfully.').waitFor();
  const calls = (await service.requests()).filter(({ path }) => path.endsWith('/inquireArtwork'));
  assert.deepEqual(
    calls.map(({ fields }) => Object.fromEntries(fields).message),
    ['Is it for sale?', 'Is it for sale?'],
  );
});
