/*
 * Follows displays and groups while their state changes from outside: by the display itself, by
 * another session, or by a failing request. The flows press controls in the app, change the same
 * display through the service, and wait until the page tells of it. The helpers deal with a
 * control that collapses on its own and with commands that are visible only in the recorded
 * requests. Steps build on each other, so a display deleted or moved out of its group stays so for
 * the rest of its flow.
 */
import { isDeepStrictEqual } from 'node:util';

import type { Page } from 'playwright-core';

import { flow, type OpenedApp } from './support/app';
import { callElsewhere } from './support/elsewhere';
import { until } from './support/until';

/**
 * A string must match the whole name. A pattern decides for itself, so it is passed without the
 * exact option.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, ...(typeof name === 'string' && { exact: true }) });
const title = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, level: 1 });

async function openMyDisplays(page: Page) {
  await page.getByRole('tab', { name: 'My Area' }).click();
  await button(page, 'All Displays: My Displays').click();
}

/** An unused button collapses after a while; pressing it shows its controls again. */
async function pressControl(page: Page, display: string, name: string): Promise<void> {
  const control = button(page, name);
  // The pattern takes the floating button, such as "Living Room, Offline...", and not an entry of
  // the list, such as "Living Room, #101, On - Line".
  if (!(await control.isVisible())) await button(page, new RegExp(`^${display}, [^#]`)).click();
  // It may collapse again before the click.
  await control.click({ timeout: 4000 }).catch(() => pressControl(page, display, name));
}

/**
 * Both lists are always sent; the one that isn't given stays empty.
 */
const deleteElsewhere = ({ service }: OpenedApp, ids: { devicesId?: number[]; groupsId?: string[] }) =>
  callElsewhere(service, '/devices/deleteGroupsAndDevices', { groupsId: [], devicesId: [], ...ids });

/** Waits until the last such command to older players is for these displays. */
const waitForOrder = ({ service }: OpenedApp, word: string, displays: number[]) =>
  until(`${word} for ${displays.join(', ')}`, async () => {
    const orders = (await service.requests()).filter(({ path }) =>
      path.endsWith(`/notifyPlayerDevices/${word}`),
    );
    // The first field of the request holds JSON. Before any order there is "{}", whose missing ids
    // equal no list, so the wait goes on.
    const sent = JSON.parse(orders.at(-1)?.fields[0][1] ?? '{}') as { deviceIds?: number[] };
    // Compares the order of the ids too: [107, 106] would not pass for [106, 107].
    return isDeepStrictEqual(sent.deviceIds, displays);
  });

flow(
  'what a TV does shows wherever its owner is, and its remote closes when it is deleted',
  { signedIn: true },
  async (app) => {
    const { page, service } = app;
    await button(page, 'Living Room, Click to Control').click();
    await title(page, /^Living Room/).waitFor();
    await button(page, 'Minimize').click();

    // Two commas are needed, so this matches the button only while it names what plays, not
    // "Living Room, Offline...".
    const plays = button(page, /^Living Room, .+, .+/);
    // The old label is kept, because the pattern alone would match before the change as well as
    // after it.
    const first = await plays.getAttribute('aria-label');
    await service.changeDisplay(101, { next: true });
    // Waits until the old label is gone. Its quotes are escaped, as it stands within quotes in the
    // selector.
    await page.waitForFunction(
      (label) => !document.querySelector(`[aria-label="${label}"]`),
      first?.replaceAll('"', '\\"'),
    );
    await plays.waitFor();

    // Only the first press fails. The second shows that the control still works after the error.
    await service.fault({ path: '/devices/sendMessageToNotificationsChannel', kind: 'status', times: 1 });
    await pressControl(page, 'Living Room', 'Pause');
    await page.getByText('Oops! Something went wrong').waitFor();
    await pressControl(page, 'Living Room', 'Pause');

    await service.changeDisplay(101, { isOn: false });
    await button(page, 'Living Room, Offline...').waitFor();
    await pressControl(page, 'Living Room', 'Play');
    await page.getByText('Device is Offline').waitFor();

    await openMyDisplays(page);
    await button(page, 'Living Room, #101, Off - Line').first().waitFor();
    await service.changeDisplay(101, { isOn: true });
    await button(page, 'Living Room, #101, On - Line').first().click();
    await title(page, /^Living Room/).waitFor();
    // Deleted while its remote is open, which has to report it and then lead back to the list.
    await deleteElsewhere(app, { devicesId: [101] });
    await page.getByText('Current device has been deleted').waitFor();
    await button(page, 'OK').click();
    await title(page, 'All Displays').waitFor();
    await button(page, /^Living Room/)
      .first()
      .waitFor({ state: 'detached' });
  },
);

flow('a group follows its remote, whoever belongs to it', { signedIn: true }, async (app) => {
  const { page, service } = app;
  await openMyDisplays(page);
  await button(page, 'Gallery').click();
  await page.getByRole('heading', { name: 'Group Remote' }).waitFor();
  await button(page, 'Pause').click();
  await button(page, 'Play').waitFor();
  await waitForOrder(app, 'Pause', [106, 107]);

  // Group 0 takes the display out of its group, so the count falls to one and later orders must
  // leave 107 out.
  await service.changeDisplay(107, { group: '0' });
  await page.getByText('Gallery (1 Device)').waitFor();
  await service.fault({ path: '/player/notifyPlayerDevices', kind: 'status', times: 1 });
  await button(page, 'Play').click();
  await page.getByText('Oops! Something went wrong').waitFor();
  // The failed press must leave Play in place, or there would be nothing to press again.
  await button(page, 'Play').click();
  await button(page, 'Pause').waitFor();
  // The button says Play but the command is called Resume. Only 106 is still in the group.
  await waitForOrder(app, 'Resume', [106]);

  // Each member of the group has its own remote, which links to the other displays.
  await button(page, 'Gallery Left').click();
  await title(page, /^Gallery Left/).waitFor();
  await button(page, 'Kitchen').click();
  await title(page, /^Kitchen/).waitFor();
  await button(page, /^All Displays \(\d+\)$/).click();
  await title(page, 'All Displays').waitFor();

  await button(page, 'Lounge').click();
  await button(page, 'Lounge TV').waitFor();
  // Happens while the page of this group is open, so the message must appear there unasked.
  await deleteElsewhere(app, { groupsId: ['721'] });
  await page.getByText('Current group has been deleted').waitFor();
});
