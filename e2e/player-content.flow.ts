/*
 * Changes what players and groups show, through their settings pages, and compares the last
 * request to the service with the choice made on the page. Each flow is one long session: later
 * steps rely on what earlier ones saved or left unsaved. Requests are looked up by path and only
 * the newest counts, so a check has to come before the next save to the same path.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import type { PlayerDeviceSettings } from '@/models/display';

import { flow } from './support/app';
import { openDisplay } from './support/displays';
import { callElsewhere } from './support/elsewhere';
import type { ServiceControl } from './support/service-control';
import { until } from './support/until';

/**
 * Only strings need `exact`; a pattern such as `/^Noon, /` sets its own limits, here the comma
 * after the name.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, ...(typeof name === 'string' && { exact: true }) });
const press = (page: Page, name: string | RegExp) => button(page, name).last().click();
const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click();
const check = (page: Page, name: string) => page.getByRole('checkbox', { name }).last();
/**
 * The button is there only while something is unsaved. This also passes at once if it never
 * appeared, so press it first.
 */
const isSaved = (page: Page) => button(page, 'Save Settings').waitFor({ state: 'detached' });

/**
 * Fails if nothing was sent to this path yet. The type is only claimed by the caller, not checked.
 */
async function lastSent<Request>(service: ServiceControl, path: string) {
  const calls = (await service.requests()).filter((request) => request.path.includes(path));
  return JSON.parse(calls.at(-1)!.fields[0][1]) as Request;
}

async function dismiss(page: Page, text: string) {
  await page.getByRole('alertdialog', { name: text }).waitFor();
  await press(page, 'OK');
}

flow('a player shows what its owner chose and saved', { signedIn: true }, async ({ page, service }) => {
  await openDisplay(page, 'Reception');
  await press(page, 'Settings');
  await choose(page, 'Send Specific Content');
  await check(page, 'Portfolio').click();
  await page.getByRole('tab', { name: 'Display Settings' }).click();
  await page.getByRole('tab', { name: 'Content' }).click();
  // The box was ticked before the click, and the unsaved change has to survive the switch between
  // tabs.
  assert.equal(await check(page, 'Portfolio').isChecked(), false);

  // Only the first save fails. The second press then shows that the choice and its button are
  // still there.
  await service.fault({ path: '/devices/updateDeviceContent', kind: 'status', times: 1 });
  await press(page, 'Save Settings');
  await page.getByText('Oops! Something went wrong').waitFor();
  await press(page, 'Save Settings');
  await isSaved(page);
  const sent = await lastSent<{ channelIds: number[] }>(service, '/devices/updateDeviceContent');
  // Only the number of channels is checked; the ids are emptied for the comparison below.
  assert.equal(sent.channelIds.length, 1);
  assert.deepEqual(
    { ...sent, channelIds: [] },
    {
      deviceId: 108,
      channelIds: [],
      collectionIds: [],
      displayVault: true,
      displayPortfolio: false,
      displayWishlist: true,
      view: 'mobile',
    },
  );

  await check(page, 'Common Ground').click();
  await press(page, 'Back');
  await dismiss(page, 'You have not saved content settings');
  await press(page, 'Settings');
  // The saved channel has to be ticked first: read any earlier, the other box could be unticked
  // just because the choice hasn't loaded.
  await page.getByRole('checkbox', { name: 'Tides and Other Clocks', checked: true }).waitFor();
  assert.equal(await check(page, 'Common Ground').isChecked(), false);
});

flow('the presets of a locked player change with its code', { signedIn: true }, async ({ page, service }) => {
  // The full code submits itself. It is asked for at each change: the new name, the switch and the
  // removal.
  const enterCode = () => page.getByRole('textbox', { name: 'Please enter code' }).fill('4321');
  const sentPresets = async () =>
    (
      await lastSent<{ settings: PlayerDeviceSettings }>(service, '/devices/saveDeviceSettings')
    ).settings.Schedule.map(({ Name }) => Name);

  await openDisplay(page, 'Foyer');
  await press(page, 'Settings');
  await choose(page, 'Send Specific Content');
  // The running preset plays it.
  await check(page, 'Tides and Other Clocks').click();
  await press(page, 'Edit Scheduling Presets');
  // The warning doesn't hold people back: the presets open behind it, and the content choice stays
  // unsaved until the end of the flow.
  await dismiss(page, 'You have not saved content settings');

  await press(page, 'Add New Schedule Preset');
  await press(page, /^Opening, /);
  await page.getByRole('textbox', { name: 'Name' }).fill('Vernissage');
  await press(page, 'Save Settings');
  await enterCode();
  await button(page, /^Vernissage, /).waitFor();
  // Joined into one string, the eight names are compared together with their order.
  const renamed = 'Vernissage,Morning,Noon,Coffee,Evening,Concert,Closing,Schedule8';
  // Polls, as the page can show the new name before the service has the request.
  await until('the new name at the service', async () => (await sentPresets()).join() === renamed);

  await press(page, /^Morning, /);
  await page.getByRole('switch', { name: 'Enabled' }).click();
  await enterCode();
  await press(page, 'Remove Preset');
  await enterCode();
  await press(page, 'Remove');
  await button(page, /^Vernissage, /).waitFor();
  assert.equal(await button(page, /^Morning, /).count(), 0);
  // Eight names without Morning leave seven.
  await until('one preset less at the service', async () => (await sentPresets()).length === 7);

  // The open preset is removed from another phone.
  await press(page, /^Noon, /);
  // Noon must be open before it is removed elsewhere, or there would be no open page to update.
  await page.getByRole('textbox', { name: 'Name' }).waitFor();
  const path = '/devices/saveDeviceSettings';
  const sent = await lastSent<{ settings: PlayerDeviceSettings }>(service, path);
  // Starts from the settings sent last, so that only Noon differs: seven presets become six.
  const Schedule = sent.settings.Schedule.filter(({ Name }) => Name !== 'Noon');
  await callElsewhere(service, path, { ...sent, settings: { ...sent.settings, Schedule } });
  await press(page, 'Update New Settings');
  await button(page, /^Vernissage, /).waitFor();
  assert.equal(await button(page, /^Noon, /).count(), 0);

  // The unsaved content settings are still there.
  await press(page, 'Back');
  await page.getByRole('radio', { name: 'Send Specific Content', checked: true }).waitFor();
  await button(page, 'Save Settings').waitFor();
});

flow('a group spreads one channel over its screens', { signedIn: true }, async ({ page, service }) => {
  await page.getByRole('tab', { name: 'My Area' }).click();
  await press(page, 'All Displays: My Displays');
  await press(page, 'Gallery');
  await page.getByText('Multi Screen Mode is currently OFF.').waitFor();
  await press(page, 'Settings');
  await choose(page, 'Send to Multi Screen');
  await check(page, 'Common Ground').click();
  await press(page, 'Save Settings');
  await isSaved(page);
  // The ids are kept apart, as the preset below has to carry the same ones.
  const { channelIds, ...choice } = await lastSent<{ channelIds: number[] }>(
    service,
    '/devices/updateGroupContent',
  );
  // The comparison is strict: a group's id is sent as a string, while the player above has the
  // number 108.
  assert.deepEqual(choice, {
    groupId: '711',
    collectionIds: [],
    displayVault: false,
    displayPortfolio: false,
    displayWishlist: false,
    isDistributed: true,
    view: 'mobile',
  });

  // Presets of the group play the group's content; another channel can't be split across the screens.
  await page.getByRole('tab', { name: 'Display Settings' }).click();
  await press(page, 'Schedule Presets');
  await press(page, 'Add New Schedule Preset');
  await press(page, /^Schedule2, /);
  await page.getByText('Play Channel or Set').click();
  await button(page, 'Common Ground').waitFor();
  await press(page, 'Save Settings');
  await button(page, /^Schedule2, /).waitFor();
  const { settings } = await lastSent<{ settings: PlayerDeviceSettings }>(
    service,
    '/devices/saveGroupSettings',
  );
  // Index 1 is Schedule2, the second preset. Nobody picked a channel for it, so its ids have to
  // come from the group's saved content.
  assert.deepEqual(settings.Schedule[1].Channels, channelIds);
  await press(page, 'Back');
  await page.getByRole('tab', { name: 'Content' }).click();
  await check(page, 'Tides and Other Clocks').click();
  // Answers the notice that this other channel can't be chosen.
  await press(page, 'Got it');

  // A warning about unsaved settings discards none.
  await page.getByRole('tab', { name: 'Display Settings' }).click();
  // Waits until the display settings are shown before one of them is changed.
  await button(page, 'Reboot Device').waitFor();
  await page.getByRole('switch', { name: 'Age Restriction Filter' }).click();
  await press(page, 'Back');
  await dismiss(page, 'You have not saved display settings');
  await press(page, 'Settings');
  await page.getByRole('tab', { name: 'Display Settings' }).click();
  // The button can only be pressed if the changed filter outlived the warning and the reopened
  // page.
  await press(page, 'Save Settings');
  await isSaved(page);

  await press(page, 'Back');
  // This read OFF at the start; the saved choice of one channel for all screens has turned it on.
  await page.getByText('Multi Screen Mode is currently ON.').waitFor();
  await press(page, 'Gallery Left');
  // This display's half of the channel, without the works that are still loading.
  await page.getByText('7 Artworks', { exact: true }).waitFor();
});
