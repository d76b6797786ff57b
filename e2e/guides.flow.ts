/*
 * Walks a signed-in member through the guides on Home: one guide is read to its end, the tour is
 * opened and left, and the guides are then hidden for good. The steps build on one another, as the
 * analytics check counts on a single opening of the dialog before it, and the reload at the end
 * shows that hiding outlasts the session. A second flow breaks the tour's file and expects a way
 * out all the same.
 */
import assert from 'node:assert/strict';

import { flow } from './support/app';
import { scrollHomeTo } from './support/scroll-home';
import { tapTwice } from './support/tap-twice';

flow('guides open at Home, lead to the tour and can be hidden', { signedIn: true }, async (app) => {
  const { page, service } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const sheet = page.getByText('Get started with Orvo Art');

  await scrollHomeTo(page, 'Get started');
  await button('Find the light for your room').click();
  // A trial click only runs Playwright's checks, among them that nothing covers the image, and
  // presses nothing.
  await page.getByRole('img', { name: 'Find the light for your room' }).click({ trial: true });
  // "Close" lies where it was.
  await tapTwice(button('Next'));
  // Closing takes a moment.
  await page.waitForTimeout(600);
  assert.ok(await sheet.isVisible());
  await page.getByTitle('How to hang a screen').click({ trial: true });
  await tapTwice(button('Close'));
  await sheet.waitFor({ state: 'detached' });

  await button('Take the tour').click();
  await button('Next page').click();
  await button('Close').click();
  await button('Next page').waitFor({ state: 'detached' });
  const events = await service.records<{ event?: string; properties: { Origin: string } }>('analytics');
  const views = events.filter(({ event }) => event === 'View Get Started Dialog');
  // Comparing the whole list also fails if the dialog was reported twice.
  assert.deepEqual(
    views.map(({ properties }) => properties.Origin),
    ['Discover'],
  );

  await button('Show All: Get started').click();
  // The list stays open: whoever hides the guides twice doesn't bring them back.
  for (let times = 0; times < 2; times++) {
    await button("Hide 'Get Started'").click();
    await button('Hide').click();
  }
  await button('Close').click();
  await button('Take the tour').waitFor({ state: 'detached' });
  await page.reload();
  // The count below doesn't wait, so Home has to be drawn this far down first.
  await scrollHomeTo(page, 'Explore all themes');
  assert.equal(await page.getByRole('button', { name: 'Take the tour' }).count(), 0);
});

flow(
  'a tour that does not arrive can be left',
  { prepare: ({ fault }) => fault({ path: '/published/landing-tour.json', kind: 'notJson' }) },
  async ({ page }) => {
    await page.getByRole('button', { name: 'Join for free' }).click();
    await page.getByRole('link', { name: 'How does it work?' }).click();
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    // Shows that nothing of the tour still covers the landing screen.
    await page.getByRole('button', { name: 'Sign Up with Email' }).click({ trial: true });
  },
);
