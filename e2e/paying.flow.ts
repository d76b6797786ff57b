/*
 * Buys and borrows works in the app's two ways, with credits from the store and on a payment page
 * in a frame, and upsets the process on purpose. Faults spoil the answer to a top-up or a charge,
 * after which the flows check that trying again neither loses the money nor takes it twice. The
 * store's sheet opens as a popup, which one helper answers and sees closed before a flow goes on.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { push } from './support/push';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

/** Presses a button that opens the store's payment sheet, then a button of the sheet. */
async function answerStore(page: Page, opener: string, answer: string) {
  // Both waits begin before the press that causes their event; begun afterwards, they could miss a
  // sheet that opens or closes at once.
  const opened = page.waitForEvent('popup');
  await press(page, opener);
  const sheet = await opened;
  const closed = sheet.waitForEvent('close');
  // The click is put off with a timer so that evaluate can return first: the sheet closes itself
  // on the click, and would otherwise take the running call with it.
  await sheet
    .getByRole('button', { name: answer })
    .evaluate((element: HTMLElement) => void setTimeout(() => element.click()));
  await closed;
}

flow(
  'art is paid for with credits, topped up on the way, and whatever gets lost is paid once',
  { signedIn: true, storage: { sellsCredits: 'yes' }, path: '/artwork/1007' },
  async ({ page, service }) => {
    const calls = async (path: string) =>
      (await service.requests()).filter((request) => request.path.endsWith(path)).length;
    await press(page, /^Buy \$350/);
    // The work costs 350 and 110 are missing, so the balance is 240. With the pack of 250 it
    // becomes 490, as is checked further down.
    await page.getByText('Please top-up 110 credits').waitFor();
    await press(page, 'Top-Up Credits');
    await page.getByText('please top up at least $110 more credits').waitFor();
    await press(page, '$250');

    await answerStore(page, 'Purchase', 'Cancel');
    await page.getByText('Purchase Cancelled').waitFor();
    // Spoils the one answer that would confirm the credits, after the store has already taken the
    // payment.
    await service.fault({ path: '/credits/add', kind: 'notJson', times: 1 });
    await answerStore(page, 'Try Again', 'Buy');
    await page.getByText('Purchase Failed').waitFor();
    // The payment went through: the retry only reports it to the service.
    await press(page, 'Try Again');
    await page.getByText('added $250 in credits').waitFor();
    await press(page, 'Continue');
    await page.getByText('Your Current Balance: $490').last().waitFor();

    await service.fault({ path: '/billing/payForItem', kind: 'notJson', times: 1 });
    await press(page, 'Complete Order');
    await press(page, 'Yes');
    await page.getByText('could not confirm your payment').waitFor();
    await press(page, 'OK');
    // As a while later: whoever tries again at once waits, since the lost charge may still arrive.
    await page.evaluate(() => {
      const { now } = Date;
      Date.now = () => now() + 20_000;
    });
    await press(page, 'Complete Order');
    await press(page, 'Yes');
    await page.getByRole('heading', { name: 'Purchase Complete' }).waitFor();
    // One charge whose answer was lost and one more try: neither a press nor a repeat of the app's
    // own has added a third.
    assert.equal(await calls('/billing/payForItem'), 2);
    await press(page, 'Go to Vault');
    await page.locator('main:not([inert])').getByText('Purchased', { exact: true }).first().waitFor();
  },
);

flow(
  'credits that were paid for and got lost come at the next start, and the next pack is bought anew',
  { signedIn: true, storage: { sellsCredits: 'yes' }, path: '/artwork/1007' },
  async ({ page, service }) => {
    await press(page, /^Buy \$350/);
    await press(page, 'Top-Up Credits');
    await press(page, '$250');
    await service.fault({ path: '/credits/add', kind: 'notJson', times: 1 });
    await answerStore(page, 'Purchase', 'Buy');
    await page.getByText('Purchase Failed').waitFor();

    // The reload drops all that the page held in memory, so the purchase must have been stored to
    // be reported now.
    await page.reload();
    await page.getByText('added $250 in credits').waitFor();
    await press(page, 'Continue');
    await press(page, 'Get App Credits');
    await press(page, '$100');
    // A sheet has to open here. Were the earlier purchase still taken for unfinished, no popup
    // would come and the wait for it would fail.
    await answerStore(page, 'Purchase', 'Cancel');
    await page.getByText('Purchase Cancelled').waitFor();

    await answerStore(page, 'Try Again', 'Buy');
    await page.getByText('added $100 in credits').waitFor();
    await press(page, 'Close');
    // Not the pack's own page, which would sell it once more.
    await page.locator('main:not([inert])').getByText('Select Amount').waitFor();
  },
);

flow(
  "the payment page knows who pays, and the buyer's bank doesn't",
  { signedIn: true, path: '/artwork/1003?share=demo-buy' },
  async ({ page }) => {
    await press(page, /^Buy \$25/);
    // Finds its frame anew at each use, so it goes on working as the pages inside change.
    const content = page.frameLocator('iframe');
    await content.getByRole('button', { name: 'Pay $25' }).click();
    await content.getByText('The app told us nothing.').waitFor();
    await content.getByRole('link', { name: 'Confirm the payment' }).click();
    const complete = page.getByRole('heading', { name: 'Purchase Complete' });
    await complete.waitFor();
    // Past the pages of the payment.
    await page.goBack();
    await complete.waitFor({ state: 'detached' });
  },
);

flow(
  'whoever orders another work above an open payment page pays for that one',
  { signedIn: true, path: '/artwork/1007' },
  async ({ page, service }) => {
    const content = page.frameLocator('iframe');
    await press(page, /^Buy \$350/);
    await content.getByRole('button', { name: 'Pay $350' }).waitFor();
    // The notice is the way to another work while the payment page for 350 is still open.
    await push(service, { type: 'content', contentType: 'artwork', id: 1003, title: 'Another work' });
    await press(page, 'Another work');
    await press(page, /^Buy \$25/);
    // The frame must now ask for 25. The locator is strict, so two payment frames side by side
    // would fail too.
    await content.getByRole('button', { name: 'Pay $25' }).waitFor();
  },
);

flow(
  'a work of a catalogue is borrowed once, by whoever is too impatient to wait for it',
  { signedIn: true, storage: { sellsCredits: 'yes' }, path: '/channel/3022-works-to-rent' },
  async ({ page, service }) => {
    const work = page.getByRole('button', { name: /The Deep End/ }).first();
    await work.waitFor();
    await work.click();
    // The delay of 6000 ms leaves time to close the order and press Borrow again while the first
    // charge is still under way.
    await service.fault({ path: '/billing/payForItem', kind: 'late', ms: 6000 });
    await press(page, /^Borrow \$6/);
    await press(page, 'Complete Order');
    await press(page, 'Yes');
    await press(page, 'Close');
    await press(page, /^Borrow \$6/);
    await page.getByRole('heading', { name: 'Thank you for your order!' }).waitFor();
    const charges = (await service.requests()).filter(({ path }) => path.endsWith('/billing/payForItem'));
    // The second press has to join the charge that is already running instead of starting its own.
    assert.equal(charges.length, 1);

    await page.goBack();
    await page.getByRole('button', { name: 'End Borrow' }).waitFor();
    // Checked after End Borrow has appeared, because a count takes the page as it is and doesn't
    // wait.
    assert.equal(await page.getByRole('button', { name: /^Borrow \$6/ }).count(), 0);
  },
);
