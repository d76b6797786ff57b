import assert from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';

import { flow } from './support/app';
import { pullDown } from './support/drag';
import { tapTwice } from './support/tap-twice';
import { until } from './support/until';

flow('a portfolio shows all its works, part by part and set by set', { signedIn: true }, async (app) => {
  const { page, service } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const scrollUntil = async (isThere: () => Promise<boolean>) => {
    await page.mouse.move(200, 600);
    for (let step = 0; !(await isThere()); step++) {
      assert.ok(step < 80, 'scrolled in vain');
      await page.mouse.wheel(0, 900);
      await page.waitForTimeout(150);
    }
  };
  const count = (text: RegExp) => page.getByText(text).first().waitFor();

  await page.getByRole('tab', { name: 'My Area', exact: true }).click();
  await press('Show All: My Portfolio');
  await count(/^Loaded 15 of \d+ Artworks$/);

  // A failed refresh keeps the list.
  await service.fault({ path: '/Server/portfolioArtworks', kind: 'notJson' });
  await pullDown(page, 400);
  await page.getByText('Some error happened').waitFor();
  await count(/^Loaded 15 of \d+ Artworks$/);
  await service.mendFaults();

  // A second press clears the choice.
  await tapTwice(page.getByRole('button', { name: 'Artworks', exact: true }));
  await press('Consigned to Me');
  await count(/^Loaded 4 of 4 Artworks in Consigned to Me$/);
  // Pressing the selected filter again clears it, with its group.
  await press('Artworks');
  await count(/^Loaded 15 of \d+ Artworks$/);
  // The sets come under the finger.
  await tapTwice(page.getByRole('button', { name: 'Sets', exact: true }));
  await press('Stairwells');
  await count(/^Loaded 3 of 3 Artworks in Stairwells$/);
  await press('Sets');

  // A failed page can be retried; the works of sets come last.
  await service.fault({ path: '/Server/portfolioArtworks/getPortfolioByUser/15/30', kind: 'notJson' });
  const retry = page.getByRole('button', { name: 'Try Again', exact: true });
  await scrollUntil(() => retry.isVisible());
  await count(/^Loaded 30 of \d+ Artworks$/);
  await service.mendFaults();
  await retry.click();
  await scrollUntil(() =>
    page
      .getByText(/^Loaded (\d+) of \1 Artworks$/)
      .first()
      .isVisible(),
  );

  // Going back from a work restores the scroll position.
  const name = await page
    .getByRole('button', { name: /, Noa Lindqvist$/ })
    .last()
    .getAttribute('aria-label');
  const work = page.getByRole('button', { name: name!, exact: true });
  await work.scrollIntoViewIfNeeded();
  const before = await work.boundingBox();
  await work.click();
  await page.getByRole('button', { name: 'Transfer', exact: true }).waitFor();
  // Gives the list below time to update with what the page has loaded.
  await page.waitForTimeout(1500);
  await page.goBack();
  await work.waitFor();
  // Scrolling back can take a moment.
  await until('the work at its old place', async () => isDeepStrictEqual(await work.boundingBox(), before));
});
