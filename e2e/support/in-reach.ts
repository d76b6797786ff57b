/** Waits for the targets of raw touches and drags. Clicks wait by themselves, except in lists that still grow. */
import type { Locator, Page } from 'playwright-core';

import { until } from './until';

/** Longer than lists take between two batches of rows. */
const REST_MS = 150;

export interface Point {
  x: number;
  y: number;
}

/** The element at a point and its position; null while it takes no touches. */
const look = (page: Page, point: Point) =>
  page.evaluate(({ x, y }) => {
    const element = document.elementFromPoint(x, y);
    if (!element || element.closest('[data-testid="tap-shield"]')) return null;
    const { left, top } = element.getBoundingClientRect();
    return `${element.tagName} ${left} ${top}`;
  }, point);

/** Waits until the element at the point takes touches and has stopped moving. */
export const untilInReach = (page: Page, point: Point) =>
  until(`something in reach at ${point.x}, ${point.y}`, async () => {
    const before = await look(page, point);
    await page.waitForTimeout(50);
    return before !== null && before === (await look(page, point));
  });

/** Waits until an element can be touched, and returns its centre. Unlike a click, it doesn't scroll. */
export async function middleInReach(target: Locator): Promise<Point> {
  const page = target.page();
  const findMiddle = async () => {
    const box = await target.boundingBox();
    if (!box) throw new Error(`Out of sight: ${target}`);
    return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  };
  let middle = await findMiddle();
  await until(`${target} in reach`, async () => {
    const before = middle;
    const isFree = (await look(page, before)) !== null;
    await page.waitForTimeout(50);
    middle = await findMiddle();
    return isFree && middle.x === before.x && middle.y === before.y;
  });
  return middle;
}

/**
 * Clicks a button of a list that may still grow. A plain click scrolls and presses again when the
 * button has moved, and a scrolling list ignores presses.
 */
export async function clickAtRest(target: Locator) {
  const page = target.page();
  const findBox = async () => {
    await target.scrollIntoViewIfNeeded();
    return JSON.stringify(await target.boundingBox());
  };
  await until(`${target} at rest`, async () => {
    const before = await findBox();
    await page.waitForTimeout(REST_MS);
    return before !== 'null' && before === (await findBox());
  });
  await target.click();
}
