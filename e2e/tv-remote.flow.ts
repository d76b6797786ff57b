import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow, type OpenedApp } from './support/app';
import { openDisplay } from './support/displays';
import { DEMO_MEMBER } from './support/sign-in';
import { until } from './support/until';

const COMMAND = '/devices/sendMessageToNotificationsChannel';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

async function openRemote(page: Page, name: string) {
  await openDisplay(page, name);
  await page.getByRole('heading', { name: `${name} #` }).waitFor();
}

/** Sends a request as another phone of the same member. */
async function fromAnotherPhone(
  { service }: OpenedApp,
  path: string,
  fields: Record<string, string | number>,
) {
  const { token } = (await service.signIn(DEMO_MEMBER)) as { token: string };
  const form = new FormData();
  Object.entries(fields).forEach(([name, value]) => form.append(name, String(value)));
  const headers = { 'X-MyApiTokenHeader': token };
  const reply = await fetch(`${service.url}/Server/devices/${path}`, { method: 'POST', body: form, headers });
  return (await reply.json()) as { queueData?: { artworks: { artworkID: number }[] }[] };
}

async function worksOnTv(app: OpenedApp, deviceId: number) {
  const { queueData = [] } = await fromAnotherPhone(app, 'getQueueData', { deviceId });
  return queueData.map(({ artworks }) => artworks.map(({ artworkID }) => artworkID));
}

flow('a TV is steered, and its queue put in order', { signedIn: true }, async (app) => {
  const { page, service } = app;
  await openRemote(page, 'Living Room');
  const count = (works: number) => page.getByRole('button', { name: `Queue (${works})` }).waitFor();
  const playing = page.locator('[aria-current="true"][aria-label*=", "]');
  await count(11);
  const first = await playing.getAttribute('aria-label');
  await press(page, 'Next artwork');
  await page.locator(`[aria-current="false"][aria-label="${first}"]`).waitFor();
  await playing.waitFor();
  await page.getByRole('button', { name: /^Now Playing/ }).waitFor();

  // The button changes at once, and back if the request fails.
  await service.fault({ path: COMMAND, kind: 'status', times: 1 });
  await press(page, 'Pause');
  await page.getByText('Oops! Something went wrong').waitFor();
  await page.getByRole('button', { name: 'Pause', exact: true }).waitFor();
  await press(page, 'Mute');
  await page.getByText('Artworks will be muted').waitFor();
  await page.getByRole('button', { name: 'Sound on', exact: true }).waitFor();

  const [loose] = await worksOnTv(app, 101);
  await page
    .getByRole('button', { name: /^More: / })
    .nth(2)
    .click();
  await press(page, 'Remove from Playback Queue');
  // The second click must not reach the work behind the dialog.
  await page.getByRole('button', { name: 'Remove', exact: true }).last().dblclick();
  await count(10);
  const commands = (await service.requests()).flatMap(({ fields }) => fields.map(([, value]) => value));
  assert.ok(!commands.some((text) => text.includes('PlayerJumpToAW')));
  await press(page, 'Edit Queue');
  await page.getByRole('checkbox').nth(3).click();
  await page.getByRole('checkbox').nth(4).click();
  await press(page, 'Remove');
  await press(page, 'Remove');
  await count(8);
  // The app shows edits before the TV has received them.
  await until('a TV without the removed works', async () => (await worksOnTv(app, 101)).flat().length <= 8);
  const [left] = await worksOnTv(app, 101);
  assert.equal(left.length, loose.length - 1);

  await press(page, 'More');
  await press(page, 'Clear all Queue');
  await press(page, 'Remove');
  await page.getByText('Current video cannot be removed').waitFor();
  await count(1);
  assert.equal((await worksOnTv(app, 101)).flat().length, 1);
});

flow('an empty TV plays what it is sent, any other asks how', { signedIn: true }, async (app) => {
  const { page, service } = app;
  await fromAnotherPhone(app, 'setQueuePlaylist', { deviceId: 102, queuePlaylist: '[]' });
  await openRemote(page, 'Kitchen');
  await page.getByText('Please add artworks for display').waitFor();
  const addSaved = async () => {
    // A double tap counts once.
    await page.getByRole('button', { name: 'Add Art' }).first().dblclick();
    await page.getByRole('heading', { name: 'Send art from My Area' }).waitFor();
    await page.getByRole('button', { name: /^My Saved Artworks/ }).dblclick();
  };
  await service.fault({ path: COMMAND, kind: 'status', times: 1 });
  await addSaved();
  await page.getByText('Oops! Something went wrong').waitFor();
  assert.equal(await page.getByText('Added to LG TV').count(), 0);
  await addSaved();
  await page.getByText('Added to LG TV playback queue').waitFor();
  await page.getByRole('heading', { name: 'Playback Queue' }).waitFor();

  await page.getByRole('button', { name: 'Add Art' }).first().click();
  const sheet = page.getByRole('heading', { name: 'Send art from My Area' });
  await sheet.waitFor();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
  const opener = page.getByRole('button', { name: 'Add Art' }).first();
  const focused = page.locator(':focus');
  await opener.and(focused).waitFor();
  // The queue's menu still has the focus when it opens the sheet.
  const menu = page.getByRole('button', { name: 'More', exact: true }).first();
  await menu.click();
  await page.getByRole('dialog', { name: 'Queue' }).getByRole('button', { name: 'Add Art' }).click();
  await page.getByRole('dialog', { name: 'Send Art to Screen' }).and(focused).waitFor();
  await page.keyboard.press('Escape');
  await menu.and(focused).waitFor();
  await opener.click();
  await press(page, /^Editors’ Picks/);
  await page.getByRole('heading', { name: 'Send Editors’ Picks to Kitchen' }).waitFor();
  const before = (await worksOnTv(app, 102)).flat().length;
  await press(page, 'Add to Queue');
  await page.getByText(`Queue (${before})`, { exact: true }).waitFor({ state: 'detached' });
  assert.ok((await worksOnTv(app, 102)).flat().length > before);
});

flow('each TV that can’t be steered says why', { signedIn: true }, async ({ page, service }) => {
  const close = () => press(page, 'Minimize');
  await openRemote(page, 'Guest Room');
  await page.getByRole('heading', { name: 'Please update TV App version' }).waitFor();
  await close();

  await press(page, /^Bedroom, #/);
  await press(page, 'Unlock');
  await page.getByRole('textbox', { name: 'Please enter code' }).pressSequentially('4321');
  await page.getByText('Content changes locked.').waitFor({ state: 'detached' });
  await close();

  await press(page, /^Lobby, #/);
  await page.getByRole('button', { name: /"Opening Hours".*schedule is activated/ }).waitFor();
  await page
    .getByRole('button', { name: /^Content switching is disabled/ })
    .first()
    .waitFor();
  // The cover stops fingers only, not keyboards and screen readers.
  await page.getByRole('button', { name: 'Quiet Arcade, Mina Thorne', disabled: true }).waitFor();
  await press(page, 'Edit Queue');
  await page
    .getByRole('button', { name: /^Move: /, disabled: true })
    .first()
    .waitFor();
  await close();

  await press(page, /^Hallway, #/);
  await page.getByText('Android TV offline').first().waitFor();
  await service.changeDisplay(104, { isOn: true });
  await page.getByRole('heading', { name: 'Playback Queue' }).waitFor();
});
