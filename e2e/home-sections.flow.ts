/*
 * Checks the sections of Home one by one: a story's carousel, the rows of works, saved artcasts,
 * artists, and articles that open inside the app. The flows scroll until a section is there, act
 * on it and then look at the page it leads to or at the requests the service has recorded. Faults
 * set before the start show how a section behaves when its data is unreadable. Those with a count
 * wear off by themselves, while the others last until they are mended.
 */
import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { flow } from './support/app';
import { pullDown } from './support/drag';
import { middleInReach } from './support/in-reach';
import { scrollHomeTo } from './support/scroll-home';

/** Waits until the card's carousel has moved to a work. */
async function waitForWork(story: Locator, place: number) {
  // The function below runs in the page, which takes an element handle but no locator. The handle
  // stays with this one element, even if the app draws another in its place.
  const card = await story.elementHandle();
  await story.page().waitForFunction(
    ({ card, index }) => {
      const { clientWidth: width } = card!;
      // The row is found by its size: the first div whose content is more than twice as wide as
      // the card. A row of exactly two works would not qualify.
      const row = Array.from(card!.querySelectorAll('div')).find((part) => part.scrollWidth > 2 * width);
      // Places count from 1 and offsets from 0: on a card 300 pixels wide, place 4 gives index 3
      // and needs a scrollLeft of 900. The exact comparison holds only once the row rests there,
      // and a missing row gives undefined, so the wait goes on.
      return row?.scrollLeft === index * width;
    },
    { card, index: place - 1 },
  );
}

/** Waits for the page to slide in: before, a click would scroll the tour. */
async function leaveTour(page: Page) {
  await page.getByRole('button', { name: 'Mute' }).waitFor();
  const back = page.getByRole('button', { name: 'Back', exact: true });
  await middleInReach(back);
  await back.click();
}

flow(
  'a story leafs through its works in a circle and leads to the art tour',
  { signedIn: true },
  async ({ page }) => {
    await scrollHomeTo(page, 'Stories');
    const press = (name: string) => page.getByRole('button', { name }).first().click();
    // A section further down can show the same artcast.
    const story = page.getByRole('button', { name: 'Art Tour: Slow Mornings' }).first();

    // The works that the list's response lacks are loaded afterwards.
    const works = page.getByRole('slider', { name: 'Position' }).first();
    await page.locator('[aria-valuetext="1 / 17"]').first().waitFor();
    await waitForWork(story, 1);
    await press('Next artwork');
    await waitForWork(story, 2);
    // From work 2 the first press leads to 1, and the second goes round to 17, the last.
    await press('Previous artwork');
    await press('Previous artwork');
    await waitForWork(story, 17);
    // nth counts from 0, so this is the fourth mark, which belongs to work 4.
    await works.locator(':scope > *').nth(3).click();
    await waitForWork(story, 4);

    await story.click();
    await leaveTour(page);
    // The carousel must still stand at the work from which the tour was opened.
    await waitForWork(story, 4);
  },
);

flow(
  'each carousel of Home loads for itself, and leads to a work or to all of them',
  {
    signedIn: true,
    // Only the first request fails, so the reload further down gets the works.
    prepare: ({ fault }) => fault({ path: '/artworks/getMarketArtworks', kind: 'notJson', times: 1 }),
  },
  async ({ page, service }) => {
    const search = page.getByRole('tab', { name: 'Search', selected: true });
    const works = page.getByRole('heading', { name: 'Just added' });
    await scrollHomeTo(page, 'For rooms with people');
    // A row whose works failed leaves no heading behind, while the row scrolled to above has
    // loaded.
    assert.equal(await works.count(), 0);
    // Path and load are joined by a space, so the check below looks for a path ending in
    // /getFeaturedChannels/12/0 that was asked for with load=2.
    const asked = (await service.requests()).map(({ path, query }) => `${path} ${query.load}`);
    assert.ok(asked.some((request) => request.endsWith('/getFeaturedChannels/12/0 2')));
    await page.getByRole('button', { name: 'Show All: For rooms with people' }).click();
    await search.waitFor();

    await page.reload();
    await scrollHomeTo(page, 'Just added');
    await page.getByRole('button', { name: 'Gentle Chorus, Tess Nakai' }).click();
    await page.getByRole('button', { name: 'Saved Artwork' }).waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    // The row's own: that of "Moods & Moments" comes before it, and on a slow machine others may follow.
    await page.getByRole('button', { name: 'Show More' }).nth(1).click();
    await search.waitFor();
  },
);

flow(
  'what people saved stands on Home, and leads on; what fails leaves its heading or no gap until it comes',
  {
    signedIn: true,
    // None of these faults has a count, so they hold through all the checks up to mendFaults.
    prepare: async ({ fault }) => {
      await fault({ path: '/published/for-you-editorial-carousel.json', kind: 'notJson' });
      await fault({ path: '/published/atmospheres.json', kind: 'notJson' });
      await fault({ path: '/channels/getFeaturedChannels/1', kind: 'notJson' });
    },
  },
  async ({ page, service }) => {
    const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
    // Without exact, "Focus" would also match a longer heading that contains it.
    const heading = (name: string) => page.getByRole('heading', { name, exact: true });

    await page.getByRole('button', { name: 'My Favorites' }).waitFor();
    await scrollHomeTo(page, 'Your saved artcasts');
    const saved = page.getByRole('button', {
      name: 'Save Devozor to My Area: Tides and Other Clocks',
      pressed: true,
    });
    await saved.first().click();
    // The locator asks for the pressed state, so it stops matching as soon as the artcast is no
    // longer saved, though the button itself may remain.
    await saved.first().waitFor({ state: 'detached' });

    await scrollHomeTo(page, 'The Long Exhale');
    // Set only now, the fault hits the list that the next press opens, and Try Again then gets an
    // answer.
    await service.fault({ path: '/channels/getChannelsByRange', kind: 'notJson', times: 1 });
    await press('Show All: Made for you');
    await press('Try Again');
    await heading('Picked for you').waitFor();
    await press('Art Tour: Deep Focus');
    await leaveTour(page);
    await press('Close');

    await scrollHomeTo(page, 'Artists to follow');
    await page.getByRole('button', { name: /^Marek Quist/ }).waitFor();
    const asked = (await service.requests()).map(({ path }) => path);
    assert.ok(asked.some((path) => path.endsWith('/users/getFeaturedUsers/12/0')));
    await scrollHomeTo(page, 'Explore all themes');
    // These counts are taken at once. Scrolling to a later section comes first, so that the
    // missing ones have had their turn.
    assert.equal(await page.getByRole('button', { name: /^Read Article/ }).count(), 0);
    assert.equal(await heading('Focus').count(), 0);
    assert.equal(await heading('Discover something new').count(), 1);

    await service.mendFaults();
    // Goes far beyond the top from any depth, since the pull that follows has to start there.
    await page.mouse.wheel(0, -100_000);
    await page.getByText('Today on Orvo').waitFor();
    await pullDown(page);
    await scrollHomeTo(page, 'Focus');
  },
);

flow(
  'a story opens inside the app, and its links to art open the app’s own pages',
  { signedIn: true },
  async ({ page }) => {
    const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
    const story = page.frameLocator('iframe');
    const follow = (text: string) => story.getByRole('link', { name: text }).click();

    await scrollHomeTo(page, 'Artists to follow');
    await press(/^Read Article: In praise of slow pictures/);
    await follow('Read on: A room of light');
    await story.getByRole('heading', { name: 'A room of light' }).waitFor();
    // Back is a button of the app, outside the frame, and returns to the first article, whose
    // links are needed below.
    await press('Back');
    await page.getByRole('button', { name: 'Discover' }).waitFor();
    // A page of another site whose address looks like that of an artwork here.
    await follow('What others write about it');
    await story.getByRole('heading', { name: 'Notes on art' }).waitFor();
    await press('Back');
    await follow('The picture that began it');
    await page.getByRole('button', { name: 'Save Artwork', exact: true }).waitFor();
    // The artwork opened as a page of the app, so no frame may be left.
    assert.equal(await page.locator('iframe').count(), 0);
  },
);
