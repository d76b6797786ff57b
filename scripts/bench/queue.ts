/*
 * Measures how long edits of a very long playback queue block the page, and whether its list keeps
 * up with a fling. `benchQueue` stores a made-up queue, reloads the page so that the app starts
 * with it, and then works the player like a person would. `holdUp` wraps each edit and reports its
 * longest task, while `scroll` runs inside the page and looks for gaps. The steps depend on their
 * order: the check after the last reload expects the queue that the edits left behind.
 */
import type { Page } from 'playwright-core';

import { openApp } from '../../e2e/support/app';
import { readArtworks, storeQueue } from '../../e2e/support/player-queue';

const WORKS = 5000;
const BUDGET = 50;

/** The longest task after an action, in milliseconds; browsers report tasks from 50 ms. */
async function holdUp(page: Page, act: () => Promise<unknown>): Promise<number> {
  // Not awaited yet, as the observer must be watching before the action begins. The four seconds
  // count from here, so a task that ends later is missed.
  const watching = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        let longest = 0;
        const observer = new PerformanceObserver((list) => {
          for (const { duration } of list.getEntries()) longest = Math.max(longest, duration);
        });
        observer.observe({ type: 'longtask' });
        // Long enough to include persisting the queue.
        setTimeout(() => resolve(longest), 4000);
      }),
  );
  await act();
  return watching;
}

/** Scrolls a little every frame, and counts the frames with a missing row. */
async function scroll({ step, frames }: { step: number; frames: number }): Promise<number> {
  const [list] = Array.from(document.querySelectorAll<HTMLElement>('[role=dialog] div'))
    .filter((element) => getComputedStyle(element).overflowY === 'auto')
    .sort((a, b) => b.scrollHeight - a.scrollHeight);
  const { left, top, bottom } = list.getBoundingClientRect();
  let blank = 0;
  for (let frame = 0; frame < frames; frame++) {
    list.scrollTop += step;
    await new Promise(requestAnimationFrame);
    let hasHole = false;
    for (let y = top + 10; y < bottom - 100; y += 40) {
      // Where a row is missing, this finds the list's container, which has the pictures of all rows.
      const hit = document.elementFromPoint(left + 150, y);
      if (!hit || hit.querySelectorAll('img').length > 2) hasHole = true;
    }
    // A frame counts once, however many rows it lacks.
    if (hasHole) blank += 1;
  }
  return blank;
}

/** Measures a queue of thousands in the running app: edits, a fling, and its restoration after a restart. */
export async function benchQueue(): Promise<string[]> {
  const app = await openApp({ signedIn: true });
  const { page } = app;
  try {
    await page.getByRole('tab', { name: 'Search' }).waitFor();
    const some = await readArtworks(app, [1002, 1003, 1004, 1005, 1006, 1008]);
    // Repeats the six works under new ids, so that no two entries share one: index 6 is the first
    // work again, with id 100006 and the title "Work 7".
    const artworks = Array.from({ length: WORKS }, (_, index) => ({
      ...some[index % some.length],
      id: 100_000 + index,
      title: `Work ${index + 1}`,
    }));
    await storeQueue(page, { artworks });
    await page.reload();
    const open = () => page.getByRole('button', { name: 'Open player' }).click();
    const player = page.getByRole('dialog', { name: 'Mobile Player' });
    const button = (name: string) => player.getByRole('button', { name, exact: true });
    await open();
    await button('Move: Work 3').waitFor();
    await page.waitForTimeout(5000);

    // The properties are evaluated from top to bottom, so the edits run one at a time, each on the
    // queue that the previous one left.
    const times = {
      tick: await holdUp(page, () => player.getByRole('checkbox').nth(1).click()),
      remove: await holdUp(page, async () => {
        await button('Remove').click();
        await page.getByRole('alertdialog').getByRole('button', { name: 'Remove' }).click();
      }),
      move: await holdUp(page, async () => {
        const handle = await button('Move: Work 3').boundingBox();
        if (!handle) throw new Error('The row can’t be moved.');
        const [x, y] = [handle.x + 20, handle.y + 20];
        await page.mouse.move(x, y);
        await page.mouse.down();
        await page.waitForTimeout(400);
        // Ten steps of 9 points give the page a series of moves instead of a single jump.
        await page.mouse.move(x, y + 90, { steps: 10 });
        await page.waitForTimeout(200);
        await page.mouse.up();
      }),
      'tick all': await holdUp(page, async () => {
        await button('More: Playback Queue').click();
        await page.getByText('Select All Artworks in Queue').click();
      }),
    };
    // At 60 frames a second, 100 points a frame make 6,000 a second, and 600 frames take about ten
    // seconds.
    const fling = { step: 100, frames: 600 };
    const blank = await page.evaluate(scroll, fling);
    await page.reload();
    await open();
    // One work was removed, so 4999 must be left. If that text doesn't appear in time, `waitFor`
    // rejects, which becomes "NOT WHOLE" in the results instead of ending the benchmark.
    const isWhole = await player
      .getByText(`(${WORKS - 1} Artworks)`)
      .waitFor()
      .then(
        () => true,
        () => false,
      );
    // A time of 0 means that the browser reported no long task, not that the edit took no time.
    const edits = Object.entries(times).map(([name, time]) => `${name} ${time ? `${time} ms` : 'below 50'}`);
    return [
      `A queue of ${WORKS}, longest hold-up (budget ${BUDGET} ms): ${edits.join(', ')}`,
      `  flung by 6,000 points a second: ${blank} of ${fling.frames} frames with a blank row; after a restart ${isWhole ? 'whole' : 'NOT WHOLE'}`,
    ];
  } finally {
    await app.close();
  }
}

if (require.main === module) void benchQueue().then((lines) => console.log(lines.join('\n')));
