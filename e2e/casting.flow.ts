import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { readArtworks, restartWithQueue } from './support/player-queue';

const isPlaying = (page: Page) =>
  page.waitForFunction(() => {
    const film = document.querySelector<HTMLVideoElement>('video[aria-label], #film');
    return film && !film.paused && film.currentTime > 0.2;
  });

flow(
  'a TV with Cast plays what the phone plays, and the phone steers it',
  { signedIn: true },
  async (app) => {
    const { page, service } = app;
    await page.getByRole('tab', { name: 'Search' }).waitFor();
    const artworks = await readArtworks(app, [1002, 1004]);
    const [first, second] = artworks.map(({ title }) => title);
    await restartWithQueue(app, { artworks });
    await page.getByRole('button', { name: 'Open player' }).click();
    const player = page.getByRole('dialog', { name: 'Mobile Player' });
    await player.getByRole('button', { name: 'Minimize player' }).waitFor();
    const press = async (name: string) => {
      const hidden = player.getByRole('button', { name: 'Show controls' });
      const control = player.getByRole('button', { name, exact: true }).first();
      await hidden.or(control).first().waitFor();
      if (await hidden.isVisible()) await hidden.click();
      await control.click();
    };
    await press('Play');
    await isPlaying(page);

    const tv = await page.context().newPage();
    await tv.goto(`${service.url}/cast`);
    const shows = (title: string) => tv.getByText(`${title} by`).waitFor();
    const isPaused = () =>
      tv.waitForFunction(() => document.querySelector<HTMLVideoElement>('#film')?.paused === true);
    await shows(first);
    await isPlaying(tv);
    await player.getByText('Now Playing on Chromecast').waitFor();
    assert.equal(await page.locator('video[aria-label]').count(), 0);

    await press('Pause');
    await isPaused();
    // What the TV told before it heard of that changes nothing.
    await page.waitForTimeout(1500);
    await player.getByRole('button', { name: 'Play', exact: true }).first().waitFor();
    await tv.getByRole('button', { name: 'Play or pause' }).click();
    await player.getByRole('button', { name: 'Pause', exact: true }).first().waitFor();

    await tv.getByRole('button', { name: 'Go to the end' }).click();
    await shows(second);
    await isPlaying(tv);
    await tv.getByRole('button', { name: 'Turn off' }).click();
    await isPlaying(page);

    // One that refuses leaves the work to the phone.
    await tv.goto(`${service.url}/cast?mood=refusing`);
    await player.getByText('Now Playing on Chromecast').waitFor();
    await page.getByText('Oops').first().waitFor();
    await isPlaying(page);
    await player.getByText('Now Playing on Chromecast').waitFor({ state: 'detached' });
  },
);
