import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { swipe } from './support/drag';
import { clickAtRest } from './support/in-reach';
import type { ServiceControl } from './support/service-control';
import { until } from './support/until';

const title = (page: Page, name: string) => page.getByRole('heading', { level: 1, name });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/** The last match: the screens below the shown one stay mounted. */
const latest = (page: Page, name: string | RegExp) => button(page, name).last();

async function visits(service: ServiceControl) {
  const records = await service.records<{ event?: string; properties: Record<string, string> }>('analytics');
  return records
    .filter(({ event }) => event?.endsWith('Artwork Info Page'))
    .map(
      ({ event, properties }) =>
        `${event?.split(' ')[0]} ${properties['Artwork Name']}: ${properties.Origin}`,
    );
}

flow(
  'people leaf from a work to its neighbours, also over the whole screen, and each visit counts once',
  { signedIn: true, path: '/artwork/1003' },
  async ({ page, service }) => {
    await title(page, 'Lines We Drew, 2017').waitFor();
    await latest(page, /^Quiet Horizon, /).click();
    await title(page, 'Quiet Horizon, 2015').waitFor();
    const films = page.locator('video');
    await films.first().waitFor();
    assert.equal(await films.count(), 1);

    await swipe(page, { x: 350, y: 400 }, { x: -300 });
    await title(page, 'Silver Garden, 2018').waitFor();
    // The controls hide themselves after a while, perhaps before the click.
    const play = page.getByRole('button', { name: 'Play', exact: true });
    await until('a film that rests', async () => {
      if (await button(page, 'Show controls').isVisible()) await button(page, 'Show controls').click();
      // The previous page's controls are still there for a moment.
      await latest(page, 'Pause')
        .click({ timeout: 1500 })
        .catch(() => undefined);
      return play.waitFor({ timeout: 1500 }).then(
        () => true,
        () => false,
      );
    });
    await button(page, 'Full screen').click();
    await page.getByRole('tab', { name: 'Search' }).waitFor({ state: 'detached' });
    await button(page, 'Next artwork').click();
    // The next work fills the screen, too; a swipe down ends that and shows its text.
    await button(page, 'Pause').waitFor({ state: 'detached' });
    await button(page, 'Play').waitFor({ state: 'detached' });
    await page.waitForTimeout(1000);
    await swipe(page, { x: 200, y: 300 }, { y: 400 });
    await title(page, 'Drifting Compass, 2015').waitFor();
    await latest(page, 'Back').click();
    await title(page, 'Lines We Drew, 2017').waitFor();

    const similar = 'Similar Content by Artist - Artwork';
    await until('the last visit', async () => (await visits(service)).length >= 9);
    assert.deepEqual(await visits(service), [
      'View Lines We Drew: Deeplink - Artwork',
      'Leave Lines We Drew: undefined',
      `View Quiet Horizon: ${similar}`,
      'Leave Quiet Horizon: Swipe Artwork',
      `View Silver Garden: ${similar}`,
      'Leave Silver Garden: Swipe Artwork',
      `View Drifting Compass: ${similar}`,
      'Leave Drifting Compass: Back',
      'View Lines We Drew: Back',
    ]);
  },
);

flow(
  'what a private link offers is taken once, and given back after asking',
  { signedIn: true, path: '/artwork/1003?share=demo-share' },
  async ({ page, service }) => {
    const toggles = async () =>
      (await service.requests()).filter(({ path }) => path.endsWith('/toggleAcceptedArtwork')).length;
    const accept = button(page, 'Accept');
    await accept.waitFor();
    await service.fault({ path: '/artworks/toggleAcceptedArtwork', kind: 'refuse', text: 'No.', times: 1 });
    await accept.click();
    await page.getByText('Operation failed').waitFor();

    await accept.dblclick();
    await page.getByText('Artwork was successfully accepted').waitFor();
    assert.equal(await toggles(), 2);

    await page.goto(`${service.url}/artwork/1003?share=demo-share`);
    await button(page, 'Discard').click();
    await button(page, 'Cancel').click();
    await button(page, 'Discard').click();
    await button(page, 'OK').click();
    await page.getByText('Artwork was successfully removed').waitFor();
    assert.equal(await toggles(), 3);
  },
);

flow(
  'visitors see a work, and are asked to sign in before they do anything with it',
  { path: '/artwork/1003' },
  async ({ page }) => {
    await title(page, 'Lines We Drew, 2017').waitFor();
    await button(page, 'Join or Login').waitFor();
    for (const name of ['Play on Screen', '#sky', /^Buy \$25/, 'Follow']) {
      await button(page, name).click();
      await page.getByText('registered users only').waitFor();
      await button(page, 'Close').last().click();
      await page.getByText('registered users only').waitFor({ state: 'detached' });
    }
  },
);

flow(
  'what a work lacked in a tunnel comes once the line is back',
  // Opens an artwork page first: its code can't be loaded offline.
  { signedIn: true, path: '/artwork/1003' },
  async ({ page }) => {
    await title(page, 'Lines We Drew, 2017').waitFor();
    await latest(page, 'Back').click();
    const card = button(page, 'Early Letter, Sanna Alvim').first();
    await card.waitFor();
    await page.context().setOffline(true);
    await page.getByText('Close', { exact: true }).click();
    await clickAtRest(card);
    await title(page, 'Early Letter, 2018').waitFor();
    assert.equal(await page.getByRole('heading', { name: /^Other works by/ }).count(), 0);

    await page.context().setOffline(false);
    await latest(page, /^Buy \$45/).waitFor();
    await page.getByRole('heading', { name: 'Other works by Sanna Alvim' }).waitFor();
  },
);
