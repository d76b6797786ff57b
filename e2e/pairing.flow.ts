/*
 * Pairs displays in the two ways the app offers: by a scanned code and by typing an ID and a code.
 * The first flow checks that one scan leads to one pairing. The second begins at a work, goes
 * through a wrong code and a right one, and ends when the service has been asked to send that work
 * to the new display.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { clickAtRest } from './support/in-reach';
import { tapTwice } from './support/tap-twice';
import { until } from './support/until';

/**
 * Covered screens are inert but still in the document; the selector skips them and allows for
 * dialogs.
 */
const press = (page: Page, name: string | RegExp) =>
  page.locator('main:not([inert]), [role=dialog]').getByRole('button', { name }).last().click();

flow(
  'a scanned code pairs a TV once and leads to its remote',
  {
    signedIn: true,
    codeBeforeCamera: 'orvoart://add-device?deviceId=901&shortSecret=1234&deviceName=By%20the%20Sofa',
  },
  async ({ page, service }) => {
    await press(page, /scan/i);
    await page.getByText('By the Sofa').last().waitFor();
    const pairings = (await service.requests()).filter(({ path }) => path.endsWith('/attachDevice'));
    // Counted once the remote shows the display's name, when a scan that was handled twice would
    // have left two requests.
    assert.equal(pairings.length, 1);
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  },
);

flow(
  'art that waits for a display plays on it as soon as it is paired by hand',
  {
    signedIn: true,
    path: '/artwork/1003',
    // The display is ready only after 1000 ms, so the work has to wait for it instead of being
    // lost.
    prepare: (service) => service.changeDisplay(902, { readyAfter: 1000 }),
  },
  async ({ page, service }) => {
    await page.getByText('Lines We Drew').first().waitFor();
    await press(page, 'Play on Screen');
    await page.getByRole('heading', { name: 'Play on...' }).waitFor();
    await clickAtRest(page.getByRole('button', { name: 'Add New Display' }).last());
    // The way back lies where this one was.
    await tapTwice(page.getByRole('button', { name: 'Or Pair with ID & Code' }));
    // Sliding back takes a moment.
    await page.waitForTimeout(600);
    // Had the second tap gone to the way back, the title would be another one by now.
    assert.match(await page.title(), /^Pair with ID & Code/);
    // Persian digits for 902; the code below is typed in Arabic ones for 1234. Both have to be
    // understood as plain numbers.
    await page.getByRole('textbox', { name: 'Enter Display ID' }).fill('۹۰۲');
    await page.getByRole('textbox', { name: 'Enter Display Code' }).fill('99');
    await page.keyboard.press('Enter');
    await page.getByText('No display with this ID and code').waitFor();
    await page.getByRole('button', { name: 'OK' }).last().click();
    // The field lost the focus with the press of Enter: screen readers would go on from nowhere.
    await page.locator('main:focus').waitFor();
    await page.getByRole('textbox', { name: 'Enter Display Code' }).fill('١٢٣٤');
    await press(page, 'Pair Display');
    await page.getByText('My Display 902').last().waitFor();

    const sent = async () =>
      (await service.requests()).some(
        ({ path, fields }) =>
          path.endsWith('/sendMessageToNotificationsChannel') && JSON.stringify(fields).includes('1003'),
      );
    // The message leaves some time after the pairing, so the requests are asked for again until
    // one carries the work's id.
    await until('a display that was sent the work', sent);
  },
);
