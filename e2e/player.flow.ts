/*
 * Plays films and still images in the app's own player and judges playback by the state of the
 * video element, not by button names alone. Both flows put a queue in place with restartWithQueue
 * before they open the player. The first is one long session in which the queue is played,
 * reordered, thinned out, reloaded and cleared, so each edit starts from the order that the last
 * one left. The second lets the clips fail on both hosts, and then on one.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { dragRow } from './support/drag';
import { readArtworks, readChannel, restartWithQueue } from './support/player-queue';

/**
 * The name is optional, as a record may come without one; such records never match in the search
 * below.
 */
interface AnalyticsEvent {
  event?: string;
  properties: Record<string, unknown>;
}

const openedPlayer = (page: Page) => page.getByRole('dialog', { name: 'Mobile Player' });

async function openPlayer(page: Page) {
  await page.getByRole('button', { name: 'Open player' }).click();
  // Waiting for a button inside the sheet makes sure that it is open before anything in it is
  // pressed.
  await openedPlayer(page).getByRole('button', { name: 'Minimize player' }).waitFor();
}

async function press(page: Page, name: string) {
  const player = openedPlayer(page);
  const control = player.getByRole('button', { name, exact: true }).first();
  // The controls may be hidden at this moment. isVisible answers at once, and is false for a
  // missing element as well.
  if (!(await control.isVisible())) await player.getByRole('button', { name: 'Show controls' }).click();
  await control.click();
}

/**
 * A video counts as not paused from the moment play is called, even if no data has come, so the
 * position must have passed 0.2 seconds too. The title is handed over as an argument because the
 * function runs in the browser and can't see the variables here.
 */
const isPlaying = (page: Page, title: string) =>
  page.waitForFunction((label) => {
    const film = document.querySelector<HTMLVideoElement>(`video[aria-label="${label}"]`);
    return film && !film.paused && film.currentTime > 0.2;
  }, title);

flow('a queue plays on, can be edited, and is there after a restart', { signedIn: true }, async (app) => {
  const { page, service } = app;
  await page.getByRole('tab', { name: 'Search' }).waitFor();
  // The names below rely on this order of ids: two films, then a still image.
  const artworks = await readArtworks(app, [1002, 1004, 1003]);
  const [first, second, still] = artworks.map(({ title }) => title);
  const channel = await readChannel(app, 2003);
  await restartWithQueue(app, { artworks, channels: [channel] });
  const player = openedPlayer(page);
  // The checkboxes carry the titles, so their order is the order of the queue. A locator searches
  // anew at each use and can be made before the player is open.
  const rows = player.getByRole('checkbox');
  const firstRows = async (count: number) =>
    (await rows.evaluateAll((boxes) => boxes.map((box) => box.getAttribute('aria-label')))).slice(0, count);

  // The film is still paused; once played to its end, the next work follows.
  await openPlayer(page);
  // A handle stays bound to this very node, while a locator would also accept a new element in its
  // place. That is what lets isConnected tell below whether the video was kept.
  const film = await page.locator(`video[aria-label="${first}"]`).elementHandle();
  assert.equal(await film?.evaluate((node) => (node as HTMLVideoElement).paused), true);
  // The browser's back button closes the sheet; the video element is kept.
  await page.goBack();
  await openPlayer(page);
  assert.equal(await film?.evaluate((node) => node.isConnected), true);
  await press(page, 'Play');
  await isPlaying(page, first);
  // Nothing is tapped in between, so the second film can start only by following the first.
  await isPlaying(page, second);
  // Events reach the service some time after the action, so the records are read up to 50 times,
  // 200 ms apart, which makes about ten seconds. On failure the message lists the values that did
  // arrive under this name.
  const event = async (name: string, property: string, value: string) => {
    let events: AnalyticsEvent[] = [];
    for (let tries = 0; tries < 50; tries++) {
      events = await service.records<AnalyticsEvent>('analytics');
      if (events.some((sent) => sent.event === name && sent.properties[property] === value)) return;
      await page.waitForTimeout(200);
    }
    const told = events.filter((sent) => sent.event === name).map((sent) => sent.properties[property]);
    assert.fail(`${name}: no ${value} among ${told.join()}`);
  };
  await event('Play Artwork', 'Playing Trigger', 'Auto - Next on List');
  await event('Stop Playing', 'Played Duration (%)', '100%');

  // Still images have neither a time nor a pause button.
  await player.getByRole('button', { name: new RegExp(`^${still}, `) }).click();
  await player.getByRole('heading', { name: 'Now Playing' }).waitFor();
  // The controls have to be on screen first, or the two counts of zero would also hold for hidden
  // ones.
  await player.getByRole('button', { name: 'Show controls' }).click();
  assert.equal(await player.getByRole('slider').count(), 0);
  assert.equal(await player.getByRole('button', { name: 'Pause', exact: true }).count(), 0);

  await dragRow(player.getByRole('button', { name: `Move: ${first}` }), 90);
  await page.waitForFunction(
    (label) => document.querySelector('[role=checkbox]')?.getAttribute('aria-label') === label,
    `Select: ${second}`,
  );

  // Of the two selected works, the one that plays isn't removed.
  await rows.nth(1).click();
  // With the second film on top, these two rows are the first film and the still image, in either
  // order. The image is the one that plays, so only the film may go.
  await rows.nth(2).click();
  await player.getByText('2 artworks selected').waitFor();
  await player.getByRole('button', { name: 'Remove', exact: true }).click();
  // The notice about the playing work comes first and must be closed before the removal can be
  // confirmed.
  await page.getByRole('alertdialog', { name: 'Current video cannot be removed' }).getByText('OK').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Remove' }).click();
  await page.getByText('Artworks removed').waitFor();
  assert.deepEqual(await firstRows(2), [`Select: ${second}`, `Select: ${still}`]);

  // The reload shows what was stored, so the removal gets a moment to be written.
  await page.waitForTimeout(500);
  await page.reload();
  await openPlayer(page);
  assert.deepEqual(await firstRows(2), [`Select: ${second}`, `Select: ${still}`]);
  await player.getByText(channel.name, { exact: true }).waitFor();

  await press(page, 'Full screen');
  await player.getByRole('button', { name: 'Leave full screen' }).first().click();
  await player.getByRole('button', { name: `More: ${still}` }).click();
  // The list has a button of the same name at its end.
  await page.getByRole('dialog', { name: still }).getByText('Clear Queue').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close & Clear' }).click();
  await player.waitFor({ state: 'detached' });
  // An empty queue leaves nothing to open, so the button goes together with the sheet.
  assert.equal(await page.getByRole('button', { name: 'Open player' }).count(), 0);
});

flow(
  'films come from the second host, and where none come the player rests',
  { signedIn: true },
  async (app) => {
    const { page, service } = app;
    await page.getByRole('tab', { name: 'Search' }).waitFor();
    const broken = { path: '/clips', kind: 'status', status: 503 } as const;
    // Set before the restart, so that no film can load beforehand. Without a host the fault holds
    // for both.
    await service.fault(broken);
    await restartWithQueue(app, { artworks: await readArtworks(app, [1002, 1004]) });
    await openPlayer(page);
    const film = openedPlayer(page).locator('video');

    // Playback stops once both films have failed on both hosts.
    await press(page, 'Play');
    await page.getByText('Oops! Something went wrong').waitFor();
    await film.waitFor({ state: 'detached' });
    await press(page, 'Next artwork');

    await service.mendFaults();
    await service.fault({ ...broken, host: 'localhost' });
    await press(page, 'Play');
    await page.waitForFunction(() => {
      const playing = document.querySelector<HTMLVideoElement>('[role=dialog] video');
      return playing && !playing.paused && playing.currentTime > 0.2;
    });
    // The film element was detached above; the locator finds the new one, whose address tells
    // which host it plays from.
    assert.equal(new URL((await film.getAttribute('src'))!).hostname, '127.0.0.1');
  },
);
