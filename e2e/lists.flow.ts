/*
 * Scrolls through the artworks in Search until a page fails, retries it, and sees that loading
 * goes on from there. Along the way it watches the header slide out and return when another tab is
 * chosen.
 */
import assert from 'node:assert/strict';

import { flow } from './support/app';

const WORKS = '/artworks/getMarketArtworks';

flow(
  'a list outlives a page that does not come, and its header comes back with the next tab',
  { signedIn: true },
  async ({ page, service }) => {
    const tab = (name: string) => page.getByRole('tab', { name, exact: true });
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const scrollTo = async (find: () => Promise<boolean>) => {
      await page.mouse.move(200, 500);
      for (let step = 0; !(await find()); step++) {
        // Ends a search that finds nothing after 40 turns of the wheel.
        assert.ok(step < 40, 'scrolled in vain');
        await page.mouse.wheel(0, 600);
        await page.waitForTimeout(200);
      }
    };
    /** Waits for the header's animation. */
    const headerIs = (place: 'shown' | 'gone') =>
      page.waitForFunction((isShown) => {
        const header = document.querySelector('[aria-label="Collect"]');
        // The comparison with 0 comes first, then that with isShown. Without a header the result
        // is falsy, so even 'gone' needs the element to exist.
        return header && header.getBoundingClientRect().top > 0 === isShown;
      }, place === 'shown');

    await tab('Search').click();
    await tab('Artworks').click();
    await button('Landscape').waitFor();
    await page
      .getByRole('button', { name: /, Tess Nakai$/ })
      .last()
      .waitFor();
    // The paths end in size and offset: 15/15 is the second page, and 15/30, awaited below, the
    // third.
    await service.fault({ path: `${WORKS}/15/15`, kind: 'notJson' });
    await scrollTo(() => button('Try Again').isVisible());
    await headerIs('gone');

    await service.mendFaults();
    await button('Try Again').click();
    await scrollTo(async () =>
      (await service.requests()).some(({ path }) => path.endsWith(`${WORKS}/15/30`)),
    );
    assert.equal(await button('Try Again').count(), 0);

    await tab('Artcasts').click();
    await headerIs('shown');
  },
);
