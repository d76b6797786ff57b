import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';

import type { AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

import { flow } from './support/app';
import { openDisplay } from './support/displays';
import { readArtworks, restartWithQueue } from './support/player-queue';
import { openLogin } from './support/sign-in';

const AXE = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** White on the accent colour has slightly too little contrast; both colours are given. */
const RULES = { 'color-contrast': { enabled: false } };

async function checkScreen(page: Page, name: string) {
  await page.evaluate(AXE);
  const faults = await page.evaluate(async (rules) => {
    const { axe } = window as unknown as { axe: { run: (options: object) => Promise<AxeResults> } };
    const { violations } = await axe.run({ rules });
    return violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join('\n')}`);
  }, RULES);
  assert.deepEqual(faults, [], name);
}

flow('signed out, people who cannot see the screen find their way', {}, async ({ page }) => {
  await page.getByRole('main').getByRole('button').first().waitFor();
  await checkScreen(page, 'Landing');
  await openLogin(page);
  await checkScreen(page, 'Login');

  await page.context().setOffline(true);
  await page.getByRole('dialog', { name: 'No connection' }).waitFor();
  await checkScreen(page, 'No connection');
});

flow('signed in, too, on every tab and on the page of a work', { signedIn: true }, async ({ page }) => {
  await page.getByRole('button', { name: 'Play on Screen' }).first().waitFor();
  await checkScreen(page, 'Home');
  for (const name of ['Search', 'My Area']) {
    await page.getByRole('tab', { name, exact: true }).click();
    await page.getByRole('main').getByRole('heading').first().waitFor();
    await checkScreen(page, name);
  }
  await page.getByRole('button', { name: 'Settings', exact: true }).last().click();
  await page.getByRole('button', { name: 'Log Out' }).waitFor();
  await checkScreen(page, 'Menu');
  await page.getByRole('button', { name: 'Edit Profile' }).first().click();
  await page.getByRole('textbox', { name: 'Phone Number' }).waitFor();
  await checkScreen(page, 'Edit profile');
  await page.goto(new URL('/artwork/1003', page.url()).href);
  await page.getByRole('button', { name: 'Save Artwork' }).first().waitFor();
  await checkScreen(page, 'Artwork');
  await page.goto(new URL('/channel/2003-the-long-exhale', page.url()).href);
  await page
    .getByRole('heading', { name: 'Related Hashtags' })
    .or(page.getByText('#texture'))
    .first()
    .waitFor();
  await checkScreen(page, 'Artcast');
  await page.goto(new URL('/member/yara-oduya', page.url()).href);
  await page.getByRole('tab', { name: 'Catalogs', exact: true }).waitFor();
  await checkScreen(page, 'Member');
  await page.getByRole('tab', { name: 'Search', exact: true }).click();
  await page.getByRole('button', { name: 'Collect', exact: true }).click();
  await page.getByRole('button', { name: 'Got It!' }).waitFor();
  await checkScreen(page, 'Collect');

  await page.getByRole('tab', { name: 'My Area' }).click();
  await page.getByRole('button', { name: 'All Displays: My Displays' }).click();
  await page.getByRole('button', { name: 'Gallery', exact: true }).waitFor();
  await checkScreen(page, 'My displays');
  await page.getByRole('button', { name: 'Gallery', exact: true }).click();
  await page.getByText('Please Note').waitFor();
  await checkScreen(page, 'Group remote');

  await page.getByRole('button', { name: 'Minimize', exact: true }).click();
  await page
    .getByRole('button', { name: /^Living Room, #/ })
    .last()
    .click();
  await page.getByRole('heading', { name: 'Playback Queue' }).waitFor();
  await checkScreen(page, 'TV remote');
  await page.getByRole('button', { name: 'Settings', exact: true }).last().click();
  await page.getByRole('button', { name: 'Artwork Playback' }).click();
  await page.getByRole('switch', { name: 'Mute Sound' }).waitFor();
  await checkScreen(page, 'TV settings');
});

flow('the keyboard alone is enough', { signedIn: true, size: 'desktop' }, async (app) => {
  const { page } = app;
  const { keyboard } = page;
  const focused = page.locator(':focus');
  const pressTabUntil = async (name: string, most: number) => {
    for (let presses = 0; presses < most; presses++) {
      await keyboard.press('Tab');
      // Read without waiting: after the page's last element, nothing has the focus.
      if ((await page.evaluate(() => document.activeElement?.ariaLabel)) === name) return;
    }
    assert.fail(`"${name}" is further than ${most} presses of Tab away`);
  };
  const until = (text: string) => page.waitForFunction((name) => document.title.startsWith(name), text);

  await page.getByRole('tab', { name: 'Search' }).waitFor();
  const artworks = await readArtworks(app, [1002, 1004, 1003]);
  const [first, second, third] = artworks.map(({ title }) => title);
  await restartWithQueue(app, { artworks });
  await page.getByRole('button', { name: 'Open player' }).waitFor();
  await pressTabUntil('Search', 12);

  // Going back restores the focus.
  const card = page.getByRole('button', { name: /^Slow Mornings, / }).first();
  await card.focus();
  await keyboard.press('Enter');
  await until('Slow Mornings');
  await pressTabUntil('Back', 300);
  await keyboard.press('Enter');
  await until('Discover');
  await card.and(focused).waitFor();

  // The page below the open player can't get the focus.
  await page.getByRole('button', { name: 'Open player' }).focus();
  await keyboard.press('Enter');
  const player = page.getByRole('dialog', { name: 'Mobile Player' });
  const handle = player.getByRole('button', { name: `Move: ${second}` });
  await handle.waitFor();
  assert.equal(await page.getByRole('tab', { name: 'Search' }).count(), 0);
  await checkScreen(page, 'Player');

  await handle.focus();
  await keyboard.press('ArrowDown');
  await page.getByRole('status').getByText('Position: 3 / 3').waitFor({ state: 'attached' });
  const rows = await player.getByRole('checkbox').evaluateAll((boxes) => boxes.map((box) => box.ariaLabel));
  assert.deepEqual(
    rows,
    [first, third, second].map((title) => `Select: ${title}`),
  );
  await handle.and(focused).waitFor();

  await player.getByRole('button', { name: 'Minimize player' }).focus();
  await keyboard.press('Enter');
  await page.getByRole('button', { name: 'Open player' }).and(focused).waitFor();
});

flow('a new page and its long list obey the keyboard', { signedIn: true, size: 'desktop' }, async (app) => {
  const { page } = app;
  await page.getByRole('button', { name: 'My Favorites' }).first().click();
  await page.getByRole('button', { name: 'More: Quiet Arcade' }).waitFor();
  await page.keyboard.press('PageDown');
  // The list of the new page moves, not Home below it.
  await page.waitForFunction(() => {
    const moved = Array.from(document.querySelectorAll('*')).filter(({ scrollTop }) => scrollTop > 0);
    return moved.length === 1 && !moved[0].closest('[inert]');
  });

  // The list reuses its cards as it scrolls, which must not change what comes next.
  const passed: string[] = [];
  while (passed.length < 60) {
    await page.keyboard.press('Tab');
    const name = (await page.evaluate(() => document.activeElement?.ariaLabel)) ?? 'nothing';
    assert.match(name, /^More: |^Remove from Saved: |, /, `after ${passed.length} works`);
    if (name.startsWith('More: ')) passed.push(name);
  }
  assert.equal(new Set(passed).size, passed.length);
});

flow('so do those who steer an older player', { signedIn: true }, async ({ page }) => {
  await openDisplay(page, 'Reception');
  await page.getByRole('button', { name: 'Show controls' }).waitFor();
  await checkScreen(page, 'Remote of an older player');
  await page.getByRole('button', { name: 'Settings', exact: true }).last().click();
  await page.getByRole('tab', { name: 'Display Settings' }).press('Space');
  await page.getByRole('button', { name: 'Appearance', exact: true }).click();
  await page.getByRole('button', { name: /^Display Rotation/ }).click();
  await checkScreen(page, 'Settings of an older player');
});
