/*
 * Covers Home as a whole: refreshing it by a pull, a layout that fails, a steady position for what
 * stands below the quick links, a link kept from before the sign-in, and the modals of the header.
 * Each flow shapes the service's answers or the stored state first and then reads what the page
 * shows.
 */
import assert from 'node:assert/strict';

import { flow } from './support/app';
import { pullDown } from './support/drag';
import { until } from './support/until';

const STRUCTURE = '/published/discover-structure.json';

/**
 * Runs inside the page, so it can't use anything from this module. The entry is JSON whose values
 * are themselves stored as text, hence the comparison with 'true' as a string. Without an entry
 * the result is false.
 */
const isPressable = () => JSON.parse(localStorage['persist:discover'] ?? '{}').artcastsLoaded === 'true';

flow(
  'a pull refreshes Home, and a failure leaves it usable',
  { signedIn: true },
  async ({ page, service }) => {
    const featured = page.getByText('Today on Orvo');
    await featured.waitFor();
    await page.waitForFunction(isPressable);

    // Otherwise the requests of the first start would already pass for a reload.
    await service.forgetRequests();
    await pullDown(page);
    const isReloaded = async () =>
      (await service.requests()).some(({ path }) => path.includes('getFeaturedChannels'));
    await until('a reloaded Home', isReloaded);
    await page.waitForFunction(isPressable);

    await service.fault({ path: STRUCTURE, kind: 'notJson' });
    await pullDown(page);
    await page.getByText('Oops! Something went wrong').waitFor();
    // The failed refresh must leave the earlier content standing beside the message.
    assert.ok(await featured.isVisible());
    await page.waitForFunction(isPressable);
  },
);

flow(
  'what stands below the quick links stays in its place when they are known, and at the next start',
  {
    signedIn: true,
    prepare: ({ fault }) => fault({ path: '/users/getUserFollowings', kind: 'late', ms: 5000, times: 1 }),
  },
  async ({ page }) => {
    const below = page.getByRole('heading', { name: 'Today on Orvo' });
    const top = async () => (await below.boundingBox())?.y;
    const member = page.getByRole('button', { name: 'Dae-jung Sato', exact: true }).first();
    await below.waitFor();
    const place = await top();
    // The answer is held back for five seconds, which leaves time to measure the place before the
    // member appears.
    assert.equal(await member.isVisible(), false);
    await member.waitFor();
    assert.equal(await top(), place);

    await page.reload();
    await below.waitFor();
    // isVisible doesn't wait: at the second start the member has to be there together with the
    // heading.
    assert.equal(await member.isVisible(), true);
    assert.equal(await top(), place);
  },
);

flow(
  'without a layout Home asks to try again',
  { signedIn: true, prepare: ({ fault }) => fault({ path: STRUCTURE, kind: 'notJson', times: 1 }) },
  async ({ page }) => {
    await page.getByRole('button', { name: 'Try Again' }).click();
    await page.getByText('Today on Orvo').waitFor();
  },
);

flow(
  'Home takes up the link that came before the sign-in, once',
  { signedIn: true, storage: { url: 'orvoart://artwork?url=1003' } },
  async ({ page }) => {
    await page.getByRole('button', { name: 'Save Artwork' }).waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    // If the stored link were taken up again, the artwork would cover this text and the trial
    // click would fail.
    await page.getByText('Today on Orvo').click({ trial: true });
  },
);

flow('a modal of the header leaves the way free for the next one', { signedIn: true }, async ({ page }) => {
  const close = page.getByRole('button', { name: 'Close', exact: true });
  // The second round shows that closing the first modal left nothing in the way.
  for (let round = 0; round < 2; round++) {
    await page.getByRole('button', { name: 'Scan QR on TV' }).click();
    await close.click();
    await close.waitFor({ state: 'detached' });
  }
});
