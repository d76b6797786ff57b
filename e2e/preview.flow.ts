/*
 * Follows the sound of a work through its page: the muted film, the text read aloud and the audio
 * guide, of which one must yield when another starts. The voice from giveVoice tells which texts
 * are being read and can end them, so speech is checked without being heard. Leaving the page must
 * silence it, and the analytics must name the reason for the stop. At the end, a second work shows
 * how a failing audio guide behaves in a low window.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { giveVoice } from './support/speech';
import { until } from './support/until';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Shows the controls first if they have hidden themselves. */
async function press(page: Page, name: string) {
  const hidden = button(page, 'Show controls');
  if (await hidden.isVisible()) await hidden.click();
  await button(page, name).first().click();
}

flow(
  'a work plays by itself, is read aloud and explained, and only one voice sounds',
  { signedIn: true, path: '/artwork/1004' },
  async ({ page, service }) => {
    const voice = await giveVoice(page);
    const film = page.locator('video');
    // Nothing was tapped, so progress proves that the film started by itself. The fallback to 0
    // covers the time before the element exists.
    await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0.5);
    // Browsers commonly let a film start unasked only if it is muted.
    assert.equal(await film.evaluate((element) => (element as HTMLVideoElement).muted), true);
    await press(page, 'Pause');
    await button(page, 'Sound on').click();
    await page.getByRole('slider', { name: 'Position' }).press('End');
    await page.getByText('00:06 / 00:06').waitFor();
    await button(page, 'Full screen').click();
    await button(page, 'More').last().click();
    await page.getByRole('checkbox', { name: 'Show QR Code' }).click();
    await button(page, 'Close').last().click();
    await page.getByRole('img', { name: /\/artwork\/1004$/ }).waitFor();
    await button(page, 'Leave full screen').first().click();

    await button(page, 'Speak').click();
    await button(page, 'Stop').waitFor();
    await until('a text that is read', async () => (await voice.texts()).length > 0);
    const [text] = await voice.texts();
    // Beginning and end are both checked, so a text that was cut off fails. The dot doesn't match
    // a line break, so the text must also be a single line.
    assert.match(text, /^It began with a lamp .* say when\.$/);
    await voice.finish();
    await button(page, 'Speak').click();

    // Only one of them plays at a time: the audio guide stops the speech, and the speech pauses the guide.
    await button(page, 'Audio Guide').click();
    const guide = page.getByRole('group', { name: 'Audio Guide' });
    await guide.getByRole('button', { name: 'Pause' }).waitFor();
    await button(page, 'Speak').waitFor();
    // A running time shows that the guide really plays and hasn't just changed its button.
    await guide.getByText('00:01').waitFor();
    await button(page, 'Speak').click();
    await guide.getByRole('button', { name: 'Play' }).waitFor();
    await guide.getByRole('button', { name: 'Close', exact: true }).click();
    await guide.waitFor({ state: 'detached' });

    await button(page, 'Back').last().click();
    await page.waitForTimeout(1000);
    // The speech started last was never finished here, so an empty list means that leaving the
    // page ended it.
    assert.deepEqual(await voice.texts(), []);
    const events = await service.records<{ event?: string; properties: Record<string, unknown> }>(
      'analytics',
    );
    const told = (name: string, property: string) =>
      events.filter(({ event }) => event === name).map(({ properties }) => properties[property]);
    // slice keeps the result a list, so with no events the comparison fails with [] against
    // ['Autoplay'].
    assert.deepEqual(told('Play Artwork', 'Playing Trigger').slice(-1), ['Autoplay']);
    assert.deepEqual(told('Stop Playing', 'Stop Reason').slice(-1), ['Change Screen']);

    // A failed audio guide can be retried.
    await page.goto(`${service.url}/artwork/1016`);
    const failure = page.getByText('An unexpected error occurred');
    // In a low window it opens below the edge, and is scrolled into view.
    await page.setViewportSize({ width: 414, height: 560 });
    await button(page, 'Audio Guide').click();
    await failure.waitFor();
    await button(page, 'Close').last().click();
    await failure.waitFor({ state: 'detached' });
    const tabs = await page.getByRole('tab', { name: 'Search' }).boundingBox();
    // Scrolling takes time, so the box is measured anew at each try. A guide at 400 with a height
    // of 80 ends at 480 and passes if the tabs begin at 500; a missing box counts as not yet
    // there.
    await until('the guide above the tabs', async () => {
      const box = await guide.boundingBox();
      return Boolean(box && tabs && box.y + box.height < tabs.y);
    });
    await guide.getByRole('button', { name: 'Play' }).click();
    // The message was closed above, so its return shows that Play made another attempt.
    await failure.waitFor();
  },
);
