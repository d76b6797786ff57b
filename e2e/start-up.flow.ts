import assert from 'node:assert/strict';

import { flow } from './support/app';
import { until } from './support/until';

interface AnalyticsRecord {
  event?: string;
  properties?: Record<string, unknown>;
}

const played = JSON.stringify({ artwork: { id: 1, title: 'Dawn' }, playedDuration: 10, duration: 10 });

flow(
  'a start tells of the update and of what was played last',
  {
    signedIn: true,
    storage: { version: 'v1.0.0(1)', stopEventKey: '{broken', 'stopEventKey-Artwork': played },
  },
  async ({ page, service }) => {
    const launcherHidden = () =>
      service.records<{ call: string }>('support-chat').then((calls) => calls.length === 2);
    await page.getByRole('tab', { name: 'My Area' }).click();
    await until('a hidden launcher of the support chat', launcherHidden);

    const records = await service.records<AnalyticsRecord>('analytics');
    const events = records.flatMap(({ event }) => event ?? []);
    assert.deepEqual(events, ['App Install', 'Open App', 'Stop Playing']);
    assert.equal(records.find(({ event }) => event === 'App Install')?.properties?.['Is Update'], 'True');
    const keys = await page.evaluate(() => Object.keys(localStorage));
    assert.ok(!keys.some((key) => key.includes('stopEventKey')));
  },
);

flow('a silent service does not delay the first screen', { signedIn: true }, async ({ page }) => {
  // Requests never get a response.
  await page.route('**/Server/**', () => {});
  await page.reload();
  await page.getByRole('tab', { name: 'Search' }).click();
});

flow('a start that lost the connection goes on at one press', { signedIn: true }, async ({ page }) => {
  let isLost = true;
  // The entry file has come; the fonts and the code of the first screen have not.
  const rest = /\/web\/(?!index|__expo).*\.js$|\.ttf$/;
  await page.route(rest, (route) => (isLost ? route.abort() : route.continue()));
  await page.reload();
  const again = page.getByRole('button', { name: 'Try Again' });
  await again.waitFor();
  isLost = false;
  await again.click();
  await page.getByRole('tab', { name: 'Search' }).click();
  await until('icons', () => page.evaluate(() => document.fonts.check('1em icomoon')));
});

flow(
  "the token of a test environment never reaches production's service",
  { signedIn: true, storage: { API: 'http://localhost:9/Server' } },
  async ({ page, service }) => {
    await service.forgetRequests();
    await page.getByRole('tab', { name: 'Search' }).click();
    await until('a started support chat', async () => (await service.records('support-chat')).length > 0);
    const paths = (await service.requests()).map(({ path }) => path);
    assert.deepEqual(
      paths.filter((path) => path.startsWith('/Server')),
      [],
    );
  },
);
