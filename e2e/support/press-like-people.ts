import type { Locator, Page } from 'playwright-core';

/** For as long, the app takes a press on something else at the same spot for the second tap of a double tap. */
const PAUSE = 420;
const REACH = 40;

let last = { x: -REACH, y: -REACH, at: 0 };

async function middleOf(target: Locator) {
  const box = await target.boundingBox().catch(() => null);
  return box && { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Lets `click` wait, as people do, before it presses what has come where the last press was. */
export function pressLikePeople(page: Page) {
  const locators = Object.getPrototypeOf(page.locator('body')) as Locator & { isPatient?: true };
  if (locators.isPatient) return;
  locators.isPatient = true;
  const { click } = locators;
  locators.click = async function (this: Locator, options) {
    const spot = await middleOf(this);
    const rest = last.at + PAUSE - Date.now();
    if (spot && rest > 0 && Math.hypot(spot.x - last.x, spot.y - last.y) < REACH)
      await this.page().waitForTimeout(rest);
    await click.call(this, options);
    if (spot) last = { ...spot, at: Date.now() };
  };
}
