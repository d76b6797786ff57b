/*
 * Steers a paired display from the app's remote, with the service playing the part of the player.
 * The first flow mixes taps with refused requests and new statuses, and checks through the button
 * names which state the remote believes in. Its steps build on one another, so a label left by one
 * step is what the next one looks for. The second flow opens the display that pairPlayer attached
 * to another member, and lets its refreshes fail.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { openDisplay } from './support/displays';
import type { ServiceControl } from './support/service-control';
import { tapTwice } from './support/tap-twice';

const RECEPTION = 108;
const ORDERS = '/player/notifyPlayerDevices';

/**
 * A string must match the whole name, so that 'Hide' can't meet 'Hide: …'; a pattern sets its own
 * limits.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, ...(typeof name === 'string' && { exact: true }) });
/**
 * Playwright refuses to click when a locator matches several elements, so one has to be picked.
 */
const press = (page: Page, name: string | RegExp) => button(page, name).last().click();
const refuseNext = (service: ServiceControl, path: string) =>
  service.fault({ path, kind: 'status', times: 1 });
const waitForRefusal = (page: Page) => page.getByText('Oops! Something went wrong').waitFor();

flow('an older player is steered while it acts in its own time', { signedIn: true }, async (app) => {
  const { page, service } = app;
  await openDisplay(page, 'Reception');
  // The first one belongs to the bar above the list, which shows the current work.
  const playing = button(page, /^More: /).first();
  // The name holds the title of the current work, so a changed name proves that the player has
  // moved on.
  const first = (await playing.getAttribute('aria-label'))!;
  await press(page, 'Next artwork');
  await page.getByText('Next Artwork').waitFor();
  await playing.and(page.locator(`:not([aria-label="${first}"])`)).waitFor();

  await refuseNext(service, ORDERS);
  await press(page, 'Pause');
  await waitForRefusal(page);
  await button(page, 'Pause').waitFor();

  // A status that the player sent before it got the command doesn't undo the tap.
  await press(page, 'Pause');
  await button(page, 'Play').waitFor();
  await service.changeDisplay(RECEPTION, { next: true });
  await page.waitForTimeout(500);
  // count() looks once and doesn't wait, so the checks after 500 and 2000 ms catch a status that
  // brings Pause back late.
  assert.equal(await button(page, 'Pause').count(), 0);
  await page.waitForTimeout(1500);
  assert.equal(await button(page, 'Pause').count(), 0);

  // Hiding a work also marks its channel; a failed request changes nothing.
  await press(page, 'Show all artworks');
  const hidden = 'Patient Balcony';
  await button(page, `More: ${hidden}`).first().click();
  await press(page, 'Hide');
  await button(page, `Show: ${hidden}`).waitFor();
  // Or the refusal would meet this order.
  await page.locator('[aria-live]').getByText('Hide').waitFor();
  const channel = button(page, /^Hide: /).first();
  await channel.waitFor();
  await refuseNext(service, ORDERS);
  await channel.click();
  await waitForRefusal(page);
  await button(page, `Show: ${hidden}`).waitFor();
  // Exactly one, for the hidden work: had the refused order marked the channel as hidden, its
  // button would be counted too.
  assert.equal(await button(page, /^Show: /).count(), 1);
  await press(page, `Show: ${hidden}`);
  await channel.waitFor({ state: 'detached' });

  await refuseNext(service, '/devices/saveDeviceSettings');
  if (await button(page, 'Show controls').isVisible()) await press(page, 'Show controls');
  await tapTwice(button(page, 'Volume').last());
  await press(page, 'Volume up');
  await press(page, 'Apply');
  await waitForRefusal(page);
  await press(page, 'Volume up');
  await press(page, 'Apply');
  await page.getByText('Volume Changed').waitFor();
  await button(page, 'Volume').getByText('40').waitFor();

  await service.changeDisplay(RECEPTION, { secondsSilent: 400 });
  // The click waits for the button, so it also proves that 400 silent seconds are enough for the
  // notice.
  await button(page, 'No Communication').first().click();
});

/** Pairs a player with a new member, who has no displays yet. */
async function pairPlayer(service: ServiceControl) {
  // The flow below must sign in with the same address, or the display would belong to somebody
  // else.
  const { token } = await service.signIn({ email: 'new@orvo.test', password: 'orvo1234' });
  const form = new FormData();
  form.append('json', JSON.stringify({ deviceId: 906, deviceCode: '1234', deviceName: 'Attic' }));
  // No content type is given, because fetch adds the multipart one with its boundary itself.
  const headers = { 'X-MyApiTokenHeader': token };
  await fetch(`${service.url}/Server/devices/attachDevice`, { method: 'POST', body: form, headers });
}

flow(
  'a player that holds nothing says so, once it has started',
  { signedIn: { email: 'new@orvo.test', password: 'orvo1234' }, prepare: pairPlayer },
  async ({ page, service }) => {
    await openDisplay(page, 'Attic');
    await page.getByRole('heading', { name: 'Remote Control' }).waitFor();
    await page.getByText('Queue is Empty').waitFor();

    // A failed refresh keeps the remote as it is.
    await service.fault({ path: '/devices/getDevicesAndGroupsByUser', kind: 'status' });
    await service.fault({ path: '/devices/getDeviceCurrentStatus', kind: 'status' });
    await press(page, 'Refresh');
    // The text was there before the refresh, so finding it at once would prove nothing.
    await page.waitForTimeout(2000);
    await page.getByText('Queue is Empty').waitFor();
  },
);
