/*
 * Pushes notices to a running app and checks what becomes of them, then reads the service's
 * analytics records to check how a visit is logged. A notice goes out through the app's service
 * and is found again as an alert by its title. The first two flows act on theirs inside a helper
 * that pushes anew when the action fails; the third pushes each of its three once and waits.
 */
import assert from 'node:assert/strict';

import { flow, type OpenedApp } from './support/app';
import { push } from './support/push';
import { until } from './support/until';

interface LoggedEvent {
  event?: string;
  properties?: Record<string, unknown>;
}

/** A notice shows for five seconds. If a busy machine misses it, it is sent again. */
async function withNotice(app: OpenedApp, message: object, act: () => Promise<void>) {
  // Nothing ends this loop but the return of a successful act or the throw after the fifth
  // failure. The act starts over on each try, so it must bear being run again from its beginning.
  for (let tries = 1; ; tries++) {
    await push(app.service, message);
    try {
      // Without the await, the promise would leave the try before it settles, and a failed act
      // would never reach the catch.
      return await act();
    } catch (error) {
      if (tries === 5) throw error;
    }
  }
}

/**
 * As long as a notice shows: waiting longer would only delay the next push.
 */
const BRIEFLY = { timeout: 5000 };

flow('a notice arrives, is tapped and opens its page', { signedIn: true }, async (app) => {
  const { page } = app;
  const notice = page.getByRole('alert').filter({ hasText: 'New in your feed' });
  await withNotice(
    app,
    {
      type: 'content',
      contentType: 'artwork',
      id: 1003,
      title: 'New in your feed',
      subTitle: 'A work by someone you follow',
    },
    () => notice.getByRole('button', { name: /someone you follow/ }).click(BRIEFLY),
  );
  await page.getByRole('button', { name: 'Save Artwork' }).waitFor();
  await notice.waitFor({ state: 'detached' });
});

flow('a notice that is swiped away opens nothing', { signedIn: true }, async (app) => {
  const { page } = app;
  const notice = page.getByRole('alert').filter({ hasText: 'New in your feed' });
  const message = { type: 'content', contentType: 'artwork', id: 1003, title: 'New in your feed' };
  await withNotice(app, message, async () => {
    // The trial click waits until the card has stopped moving.
    await notice.getByRole('button', { name: 'New in your feed' }).click({ ...BRIEFLY, trial: true });
    // Measured after the trial click, since a box taken while the card moves would put the pointer
    // beside it.
    const { x, y, width, height } = (await notice.boundingBox(BRIEFLY))!;
    await page.mouse.move(x + width / 2, y + height / 2);
    await page.mouse.down();
    // Swipes straight up by half the card's height: with y 20 and height 80, from 60 to 20. The
    // steps send moves in between, as a finger would.
    await page.mouse.move(x + width / 2, y, { steps: 5 });
    await page.mouse.up();
  });
  await notice.waitFor({ state: 'detached', timeout: 3000 });
  // A count doesn't wait, so it comes after the card has gone.
  assert.equal(await page.getByRole('button', { name: 'Save Artwork' }).count(), 0);
});

flow('a newer notice takes the place of the one before', { signedIn: true }, async (app) => {
  const notice = (title: string) => app.page.getByRole('alert').filter({ hasText: title });
  await push(app.service, { type: 'general', title: 'First' });
  await notice('First').waitFor();
  await push(app.service, { type: 'general', title: 'Second' });
  await notice('Second').waitFor({ timeout: 3000 });
  await notice('Second').getByRole('button', { name: 'Close', exact: true }).click();
  await notice('Second').waitFor({ state: 'detached' });
  // Shows that a notice closed by hand doesn't keep the next one from coming.
  await push(app.service, { type: 'general', title: 'Third' });
  await notice('Third').waitFor({ timeout: 3000 });
});

flow('a visit is logged with the names that the reports know', { signedIn: true }, async (app) => {
  // Records without an event name are dropped here, so that the first two left are the install and
  // the start.
  const events = async () =>
    (await app.service.records<LoggedEvent>('analytics')).filter(({ event }) => event);
  await until('a logged start', async () => (await events()).some(({ event }) => event === 'Open App'));
  const [install, open] = await events();
  assert.deepEqual(install, {
    event: 'App Install',
    properties: { 'Is Emulator': 'False', 'Is Update': 'False', 'Product Platform': 'Android App' },
  });
  assert.equal(open.event, 'Open App');
  // Compares the names and their order, not the values: the time of day depends on when the flow
  // runs.
  assert.deepEqual(Object.keys(open.properties ?? {}), ['Time of Day', 'Product Platform']);
});
