import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { openDisplay } from './support/displays';
import { middleInReach } from './support/in-reach';
import { tapTwice } from './support/tap-twice';

const SAVE = '/devices/saveDeviceSettings';
const REFUSED = 'Oops! Something went wrong';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).waitFor();

async function openSettings(page: Page, name: string, section?: string) {
  await openDisplay(page, name);
  await press(page, 'Settings');
  await heading(page, 'Playback settings');
  if (section) await press(page, section);
}

flow('a TV is set up, and a refusal changes nothing', { signedIn: true }, async ({ page, service }) => {
  await openSettings(page, 'Living Room');
  // Presses on the hint don't reach "Unpair Display" below it, but people scroll on there.
  const hint = page.getByText('Scroll Down for More');
  const { x, y } = await middleInReach(hint);
  await page.mouse.click(x, y);
  await page.mouse.wheel(0, 300);
  await hint.waitFor({ state: 'detached' });
  await tapTwice(button(page, 'Edit: Device Name'));
  await page.getByRole('textbox', { name: 'Device Name' }).fill('Salon');
  await service.fault({ path: SAVE, kind: 'refuse', text: 'No', times: 1 });
  await press(page, 'Save');
  await page.getByText(REFUSED).waitFor();
  await press(page, 'Save');
  await page.getByText('Salon #101').last().waitFor();

  await press(page, 'Artwork Playback');
  await page.getByText(REFUSED).waitFor({ state: 'detached' });
  await service.fault({ path: SAVE, kind: 'refuse', text: 'No', times: 1 });
  await toggle(page, 'Mute Sound').click();
  await page.getByText(REFUSED).waitFor();
  assert.equal(await toggle(page, 'Mute Sound').getAttribute('aria-checked'), 'false');
  await press(page, /^Playback Time/);
  await press(page, /^Video Playback Time/);
  await page.getByRole('textbox', { name: 'Video Playback Time' }).fill('3725');
  await press(page, 'Save');
  await button(page, 'Video Playback Time: 1 hour 2 minutes').waitFor();
  await press(page, 'Back');

  await press(page, 'Schedule Presets');
  await press(page, 'Add New Schedule Preset');
  await press(page, 'Schedule Preset #1, 00:00 - 01:00');
  await page.getByRole('textbox', { name: 'Name' }).fill('Evenings');
  await toggle(page, 'Enabled').click();
  await toggle(page, 'Repeat Every Day').click();
  await page.getByRole('checkbox', { name: 'Sunday' }).click();
  await press(page, 'Save Settings');
  await page.getByText('The preset must have one or more days').waitFor();
  await page.getByRole('checkbox', { name: 'Wednesday' }).click();
  await page.getByLabel('End time').fill('21:30');
  await press(page, 'Save Settings');
  await press(page, 'Turn On');
  await page.getByRole('switch', { name: 'Turn on: Evenings', checked: true }).waitFor();
  await press(page, 'Back');
  await button(page, /^Schedule Presets.*Evenings.*00:00 - 21:30/).waitFor();
});

flow(
  'a locked TV asks for its code, but lets its owner go',
  { signedIn: true },
  async ({ page, service }) => {
    await openSettings(page, 'Library', 'Lock and Controls');
    await toggle(page, 'Lock Settings with Code').click();
    const code = page.getByRole('textbox', { name: 'Please enter code' });
    await code.pressSequentially('4321');
    await page.getByRole('switch', { name: 'Lock Settings with Code', checked: false }).waitFor();
    await press(page, 'Save Settings');
    await code.pressSequentially('4321');
    await page.getByText('Settings changed successfully!').waitFor();

    // Closing the dialog with an incomplete code leaves the lock off.
    await toggle(page, 'Lock Display with Code').click();
    await code.pressSequentially('12');
    await page.getByRole('dialog').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('switch', { name: 'Lock Display with Code', checked: false }).waitFor();
    await press(page, 'Back');

    await service.fault({ path: '/devices/deleteGroupsAndDevices', kind: 'refuse', text: 'No', times: 1 });
    await press(page, 'Unpair Display');
    // No button has the focus, which a second press of Enter would press.
    const alert = page.getByRole('alertdialog');
    await alert.and(page.locator(':focus')).waitFor();
    await page.keyboard.press('Shift+Tab');
    await alert.getByRole('button').and(page.locator(':focus')).waitFor();
    await press(page, 'Unpair Apple TV');
    await page.getByText(REFUSED).waitFor();
    await press(page, 'Unpair Display');
    await press(page, 'Unpair Apple TV');
    await press(page, /^My displays/);
    await button(page, /^Lobby, #/).waitFor();
    assert.equal(await button(page, /^Library, #/).count(), 0);
    assert.equal(await page.getByText('has been deleted').count(), 0);
  },
);

flow('downloads follow what the TV says', { signedIn: true }, async ({ page, service }) => {
  await openSettings(page, 'Living Room', 'Download Management');
  // The service no longer has the work of one of the three.
  await page.getByText(/^3\s+Artworks/).waitFor();
  const cards = page.getByRole('button', { name: /^Delete: / });
  await cards.nth(1).waitFor();
  assert.equal(await cards.count(), 2);
  await cards.first().click();
  await page.getByText(/^2\s+Artworks/).waitFor();

  await service.fault({ path: '/devices/sendMessageToNotificationsChannel', kind: 'status', times: 1 });
  await press(page, 'Delete All Downloaded Artworks');
  await press(page, 'Delete');
  await page.getByText(REFUSED).waitFor();
  await press(page, 'Delete All Downloaded Artworks');
  await press(page, 'Delete');
  await page.getByText(/^0\s+Artworks/).waitFor();
  await toggle(page, 'Auto Downloads').click();
  await cards.first().waitFor();
});
