/*
 * Changes the settings of two players and checks what the screen shows as well as what the save
 * request contained. A check of saved values first lets the save finish, which shows in the
 * vanished button, and then has lastSaved read the newest recorded request; the other way round it
 * could read an older one. The first flow keeps one edit pending across several screens to see
 * that saves and updates leave it alone. The second sets and lifts a lock, then unpairs the
 * display.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import type { PlayerDeviceSettings } from '@/models/display';

import { flow } from './support/app';
import { openDisplay } from './support/displays';
import type { ServiceControl } from './support/service-control';
import { tapTwice } from './support/tap-twice';

const RECEPTION = 108;
const SAVE = '/devices/saveDeviceSettings';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, ...(typeof name === 'string' && { exact: true }) });
const press = (page: Page, name: string | RegExp) => button(page, name).last().click();
const toggle = (page: Page, name: string) => page.getByRole('switch', { name }).last().click();
const waitForRefusal = (page: Page) => page.getByText('Oops! Something went wrong').waitFor();

/** The bar disappears once the settings are saved. */
async function save(page: Page) {
  await press(page, 'Save Settings');
  await button(page, 'Save Settings').waitFor({ state: 'detached' });
}

async function lastSaved(service: ServiceControl) {
  // Other requests are recorded as well, so the list is narrowed to saves before its last entry is
  // taken.
  const saves = (await service.requests()).filter(({ path }) => path.includes(SAVE));
  // The value of the first form field is JSON text with the settings inside. At least one save
  // must have been sent, or this throws.
  return (JSON.parse(saves.at(-1)!.fields[0][1]) as { settings: PlayerDeviceSettings }).settings;
}

async function openSettings(page: Page, display: string) {
  await openDisplay(page, display);
  await press(page, 'Settings');
  await page.getByRole('tab', { name: 'Display Settings' }).click();
}

flow('each settings screen of a player saves its own part', { signedIn: true }, async ({ page, service }) => {
  await openSettings(page, 'Reception');

  await tapTwice(button(page, 'Edit: Display Name').last());
  await page.getByRole('textbox', { name: 'Display Name' }).fill('Front Desk');
  await service.fault({ path: SAVE, kind: 'status', times: 1 });
  await press(page, 'Apply');
  await waitForRefusal(page);
  // The name isn't typed again, so the refused dialog must have stayed open with its text.
  await press(page, 'Apply');
  await button(page, 'Edit: Display Name').waitFor();
  // Limited to visible matches, since first() could pick a hidden element and wait for it in vain.
  await page.getByText('Front Desk').locator('visible=true').first().waitFor();

  // Saving the times doesn't save the pending change of the filter.
  await toggle(page, 'Age Restriction Filter');
  await press(page, 'Playback Duration');
  const images = page.getByRole('textbox', { name: 'Playback time of still images (sec)' });
  assert.equal(await images.inputValue(), '1740');
  const films = page.getByRole('textbox', { name: /^Playback time of videos/ });
  await films.fill('45');
  // fill leaves the focus in the field; this moves it on, as a person would before saving.
  await images.focus();
  await save(page);
  const settings = await lastSaved(service);
  // The service stores a multiple of the seconds: with a divider of 3, for example, 45 seconds
  // would be stored as 135.
  assert.equal(settings.Advanced.DTU / settings.Advanced.VideoDurationDivider, 45);
  // The filter was switched on above but not saved, so the request must still carry the old value.
  assert.equal(settings.PlayerControls.AgeRestriction?.IsChecked, false);
  // The app's type is bypassed to read this key. It must come back as it was, although no screen
  // here edits it.
  assert.deepEqual((settings as object as { Maker: object }).Maker, { Wall: 'north' });
  await press(page, 'Back');

  // Updates from the player don't discard unsaved edits.
  await service.changeDisplay(RECEPTION, { freeBytes: 3 * 1024 ** 4 });
  await press(page, 'Storage Settings');
  // 3 * 1024 ** 4 bytes divided by 1024 ** 3 make 3072. Seeing the number also proves that the
  // update has arrived before the pending switch is checked.
  await page.getByText('(Free space: 3072 GB)').waitFor();
  await press(page, 'Back');
  await page.getByRole('switch', { name: 'Age Restriction Filter', checked: true }).waitFor();
  await press(page, 'Back');
  await page.getByText('You have not saved display settings').waitFor();
});

flow(
  'a lock goes with its code only, and a player with the consent of the service',
  { signedIn: true },
  async (app) => {
    const { page, service } = app;
    await openSettings(page, 'Browser on the Desk');
    await press(page, 'Lock and Controls');
    await toggle(page, 'Lock Display with Code');
    await page.getByRole('textbox', { name: 'Please enter code' }).fill('1234');
    await save(page);
    assert.equal((await lastSaved(service)).PlayerControls.Lock?.LockCode, '1234');

    await toggle(page, 'Lock Display with Code');
    // save() won't do here, as it would wait for the button to go while the prompt for the code is
    // still unanswered.
    await press(page, 'Save Settings');
    await page.getByText('To perform this action please enter code').waitFor();
    await page.getByRole('textbox', { name: 'Please enter code' }).fill('1234');
    // Nothing is pressed after the fourth digit: entering the right code completes the save.
    await button(page, 'Save Settings').waitFor({ state: 'detached' });
    assert.equal((await lastSaved(service)).PlayerControls.Lock?.LockCode, '');
    assert.equal(await page.getByText('Access Code').count(), 0);
    await press(page, 'Back');

    await press(page, 'Advanced Settings & Controls');
    const path = '/devices/deleteGroupsAndDevices';
    await service.fault({ path, kind: 'status', times: 1 });
    await press(page, 'Forget Account');
    await press(page, 'Yes');
    await waitForRefusal(page);
    // Going back during the unpairing doesn't lead to another display's remote.
    await service.fault({ path, kind: 'late', ms: 4000, times: 1 });
    await press(page, 'Forget Account');
    await press(page, 'Yes');
    // Both steps back are taken while the unpairing is still under way, for which the 4000 ms
    // leave time.
    await press(page, 'Back');
    await press(page, 'Back');
    await page.getByRole('heading', { name: 'All Displays', level: 1 }).waitFor();
    // The look is taken once, so the display must be gone from the list as soon as the heading
    // shows.
    assert.equal(await button(page, /^Browser on the Desk/).count(), 0);
  },
);
