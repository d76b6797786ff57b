/*
 * Plays art from the app on displays and on the phone itself, and checks both what people read and
 * what the service received. Steps build on each other: a notice has to be closed before the next
 * display is clicked, and `commands` returns all that was recorded, so earlier sends count unless
 * they are forgotten.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow, type OpenedApp } from './support/app';
import { openDisplay } from './support/displays';
import { clickAtRest } from './support/in-reach';

const SEND = '/devices/sendMessageToNotificationsChannel';

async function openPlayOn(page: Page) {
  await clickAtRest(page.getByRole('button', { name: 'Play on Screen' }).first());
  await page.getByRole('heading', { name: 'Play on...' }).waitFor();
}

/** The last of that name: the recent displays stand above the full list. */
const display = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, #`) }).last();
/**
 * Takes the last match, as a page and a dialog above it can both have a button of this name. The
 * exact match keeps longer names out.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/**
 * The message is JSON in the value of the request's first field.
 */
async function commands({ service }: OpenedApp) {
  const sent = (await service.requests()).filter(({ path }) => path.endsWith(SEND));
  return sent.map(
    ({ fields }) => JSON.parse(fields[0][1]) as { deviceId: number; command: string; data: object },
  );
}

flow(
  'an artcast goes to a TV app as the person chooses, and only when it was taken',
  { signedIn: true },
  async (app) => {
    const { page, service } = app;
    await openPlayOn(page);
    await display(page, 'Living Room').click();
    // Used up by the next send, so later ones get through.
    await service.fault({ path: SEND, kind: 'status', times: 1 });
    await press(page, 'Play Now');
    await page.getByText('An unexpected error').waitFor();
    // `count` doesn't wait, so it comes after the error, when the outcome is known.
    assert.equal(await page.getByText('Added to Apple TV playback queue').count(), 0);
    await press(page, 'Close');

    await openPlayOn(page);
    await display(page, 'Dining Room').click();
    await press(page, 'Clear Existing Queue and Play');
    await page.getByText('Sorry, you have an active schedule').waitFor();
    // Closes just the notice: Bedroom is clicked next in the same list.
    await page.getByRole('button', { name: 'Close', exact: true }).last().click();

    // Without this the earlier sends would break the empty list expected after a wrong code.
    await service.forgetRequests();
    await display(page, 'Bedroom').click();
    const code = page.getByRole('textbox', { name: 'Please enter code' });
    // The fourth digit submits the code, no button is pressed. The field must then be empty again,
    // as typing adds to what it holds.
    await code.pressSequentially('1111');
    await page.getByText('Incorrect code').waitFor();
    assert.deepEqual(await commands(app), []);
    await code.pressSequentially('4321');
    await press(page, 'Add to Queue');
    await page.getByText('Added to Apple TV playback queue').waitFor();
    const [{ deviceId, command, data }] = await commands(app);
    assert.deepEqual([deviceId, command], [110, 'PlayerSendChannelsAndArtworks']);
    // The version is overwritten before the comparison, so it may have any value; any other
    // additional key fails.
    assert.deepEqual({ ...data, version: '' }, { method: 'AddToQueue', chID: 2001, version: '' });
    await page.getByText('Go to My Display').click();
  },
);

flow('what a TV has queued goes to another TV and to this phone', { signedIn: true }, async (app) => {
  const { page } = app;
  const playOnFrom = async (name: string) => {
    await press(page, `More: ${name}`);
    await press(page, 'Play on Screen');
  };
  await openDisplay(page, 'Living Room');
  await playOnFrom('Playback Queue');
  await display(page, 'Kitchen').click();
  await press(page, 'Clear Existing Queue and Play');
  await page.getByText('Added to LG TV playback queue').waitFor();
  // Takes the first command, so nothing in this flow may send one before Kitchen does.
  const [{ deviceId, data }] = await commands(app);
  assert.equal(deviceId, 102);
  assert.equal((data as { queueAWs: number[] }).queueAWs.length, 3);

  await playOnFrom('Playback Queue');
  await press(page, 'Mobile Player (This Device)');
  const player = page.getByRole('dialog', { name: 'Mobile Player' });
  await player.getByText('Playlist (3 Artworks)').waitFor();
});

flow(
  'older players, groups and displays that are off answer in their own way',
  { signedIn: true },
  async (app) => {
    const { page, service } = app;
    await openPlayOn(page);
    await page.keyboard.press('Escape');
    // Otherwise the second opening could take the leaving heading for its own.
    await page.getByRole('heading', { name: 'Play on...' }).waitFor({ state: 'detached' });
    await openPlayOn(page);
    const answers = [
      ['Hallway', 'Hallway device is offline'],
      ['Reception', 'Not on this player'],
      ['Waiting Room', 'Samsung TV app version update needed'],
      ['Old Frame', 'Old Frame device is offline'],
    ];
    for (const [name, answer] of answers) {
      await display(page, name).click();
      await page.getByText(answer).waitFor();
      await page.getByRole('button', { name: 'Close', exact: true }).last().click();
      // The list stays open through the loop; the notice has to be gone before the next click.
      await page.getByText(answer).waitFor({ state: 'detached' });
    }
    // A group's button has no `, #` after its name, so `display` wouldn't find it.
    await press(page, 'Gallery');
    await page.getByText('One display at a time').waitFor();
    await press(page, 'Learn More');
    await page.getByRole('button', { name: 'Connect your TV in a minute' }).waitFor();
    await press(page, 'Close');

    await display(page, 'Gallery Left').click();
    await page.getByText('Added to Samsung TV playback queue').waitFor();
    const paths = (await service.requests()).map(({ path }) => path);
    // This player gets its order in a path, not in a message. The path ends in 2001, the number
    // that the first flow sends as `chID`.
    assert.ok(paths.some((path) => path.endsWith('/DscvrAW%200,0,2001')));
    assert.equal(await page.getByRole('heading', { name: 'Play on...' }).count(), 0);
  },
);

flow(
  'without the file and the displays art still plays on this phone',
  {
    signedIn: true,
    prepare: async ({ fault }) => {
      // Neither fault has a number of times, so both last until `mendFaults`.
      await fault({ path: '/published/play-on.json', kind: 'notJson' });
      await fault({ path: '/devices/getDevicesAndGroupsByUser', kind: 'status' });
    },
  },
  async ({ page, service }) => {
    await openPlayOn(page);
    await page.getByRole('button', { name: 'Try Again' }).waitFor();
    await service.mendFaults();
    await press(page, 'Try Again');
    await display(page, 'Living Room').waitFor();
    await press(page, 'Mobile Player (This Device)');
    // Polls what the player has persisted; the key may not exist yet.
    await page.waitForFunction(() => localStorage['persist:videoPlayer']?.includes('Slow Mornings'));
    assert.equal(await page.getByRole('heading', { name: 'Play on...' }).count(), 0);
  },
);
