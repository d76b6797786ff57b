/*
 * Checks the featured cards of the home screen: which of them holds a video player, and where a
 * card and its play button lead. The first flow scrolls between two cards and counts players, the
 * second opens a card and then makes the loading of a channel fail once before it succeeds.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { middleInReach } from './support/in-reach';

/** The first match: the same channels appear again further down. */
const card = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, `) }).first();

flow('a film plays only on the card that the person sees', { signedIn: true }, async ({ page }) => {
  const players = page.locator('video');
  const first = card(page, 'Slow Mornings');
  await first.locator('video').waitFor();
  // Counted over the whole page, so a player hidden in another card would be noticed.
  assert.equal(await players.count(), 1);

  const second = card(page, 'Blue Hour');
  // Centres the card in its row, which scrolls sideways.
  await second.evaluate((element) => element.scrollIntoView({ inline: 'center' }));
  await first.locator('video').waitFor({ state: 'detached' });

  await first.evaluate((element) => element.scrollIntoView({ inline: 'center' }));
  await first.locator('video').waitFor();
  await page.getByRole('tab', { name: 'Search' }).click();
  // Leaving the tab must remove the player too, although the card is still the centred one.
  await players.first().waitFor({ state: 'detached' });
});

flow(
  'a featured card opens the art tour, and goes to a screen with all its works',
  {
    signedIn: true,
    // This request isn't needed when the card has all its works already.
    prepare: (service) => service.fault({ path: '/channels/getChannelsByRange', kind: 'notJson' }),
  },
  async ({ page, service }) => {
    await card(page, 'Slow Mornings').click();
    await page.getByRole('button', { name: 'Mute' }).waitFor();
    // While the page slides in, a click would scroll the tour.
    const back = page.getByRole('button', { name: 'Back' });
    await middleInReach(back);
    await back.click();

    // Unlike the request broken from the start, this one is needed for playing, so its failure
    // must be shown.
    await service.fault({ path: '/channels/getChannelData', kind: 'notJson' });
    const playOnScreen = page.getByRole('button', { name: 'Play on Screen' }).first();
    await playOnScreen.click();
    await page.getByText('unexpected error').waitFor();
    await service.mendFaults();
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    // The same button must work after the failure, without a reload.
    await playOnScreen.click();
    await page.getByRole('heading', { name: 'Play on...' }).waitFor();
  },
);
