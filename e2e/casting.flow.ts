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
    const artworks = await readArtworks(app, [1002, 1004, 1042]);
    const [first, second, sensitive] = artworks.map(({ title }) => title);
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
    // A status that the TV sent before it got the command is ignored.
    await page.waitForTimeout(1500);
    await player.getByRole('button', { name: 'Play', exact: true }).first().waitFor();
    await tv.getByRole('button', { name: 'Play or pause' }).click();
    await player.getByRole('button', { name: 'Pause', exact: true }).first().waitFor();

    await tv.getByRole('button', { name: 'Go to the end' }).click();
    await shows(second);
    await isPlaying(tv);

    // The TV keeps playing while the app restarts, with its sound.
    await press('Sound on');
    await tv.getByText('With sound').waitFor();
    await tv.evaluate(() => {
      const film = document.querySelector<HTMLVideoElement>('#film')!;
      // Slowed down, as the film is short.
      film.playbackRate = 0.1;
      film.onemptied = () => (document.title = 'Stopped');
      film.addEventListener('pause', () => (document.title = 'Stopped'));
    });
    await page.evaluate(() => {
      const key = 'persist:userDataReducer';
      const user = JSON.parse(localStorage.getItem(key)!) as object;
      localStorage.setItem(key, JSON.stringify({ ...user, restricted: '"T"', isFilterKnown: 'false' }));
      location.reload();
    });
    await page.getByRole('button', { name: 'Open player' }).click();
    await player.getByText('Now Playing on Chromecast').waitFor();
    await player.getByRole('button', { name: 'Pause', exact: true }).first().waitFor();
    assert.equal(await tv.title(), 'TV with Cast');
    await player.getByRole('button', { name: 'Mute' }).waitFor();
    await tv.getByText('With sound').waitFor();

    // A work that is covered on the phone isn't cast.
    await press('Next artwork');
    await tv.getByText('Ready to cast').waitFor();
    assert.equal(await tv.locator('#film[src]').count(), 0);
    await player.getByRole('button', { name: 'Allow sensitive content' }).click();
    await page.getByRole('button', { name: 'Yes', exact: true }).click();
    await shows(sensitive);
    await isPlaying(tv);
    await tv.getByRole('button', { name: 'Turn off' }).click();
    await isPlaying(page);

    // If the TV refuses, the phone plays the work.
    await tv.goto(`${service.url}/cast?mood=refusing`);
    await player.getByText('Now Playing on Chromecast').waitFor();
    await page.getByText('Oops').first().waitFor();
    await isPlaying(page);
    await player.getByText('Now Playing on Chromecast').waitFor({ state: 'detached' });
  },
);
