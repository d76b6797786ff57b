import type { Page } from 'playwright-core';

import { openApp, SIZES } from '../../e2e/support/app';

const ROUNDS = 5;
const FRAME = 1000 / 60;

/**
 * The time until the first picture of an artwork has loaded. It checks every frame, as browsers report the largest
 * contentful paint only until something scrolls, which Home's carousels do by themselves.
 */
async function firstPicture(): Promise<number> {
  while (
    !Array.from(document.images).some((image) => image.src.includes('/pictures/') && image.naturalWidth)
  ) {
    await new Promise(requestAnimationFrame);
  }
  return performance.now();
}

/**
 * Scrolls through the page's longest list, a little every frame, and counts the frames. It runs in the page, so it
 * can't contain named functions: the compiler's helper for them doesn't exist there.
 */
async function scrollThrough(frame: number): Promise<{ shown: number; lost: number }> {
  const [list] = Array.from(document.querySelectorAll('div'))
    .filter((element) => getComputedStyle(element).overflowY === 'auto')
    .sort((a, b) => b.scrollHeight - a.scrollHeight);

  let shown = 0;
  let lost = 0;
  let last = performance.now();
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    list.scrollTop += 20;
    await new Promise(requestAnimationFrame);
    const now = performance.now();
    shown += 1;
    lost += Math.max(0, Math.round((now - last) / frame) - 1);
    last = now;
  }
  return { shown, lost };
}

/**
 * Scrolls with the mouse wheel, nearly to the end, and counts the frames that the screen shows: browsers move a list by
 * themselves, also while the page's code is late.
 */
async function scrollByWheel(page: Page): Promise<{ shown: number; lost: number }> {
  const browser = await page.context().newCDPSession(page);
  const drawn: number[] = [];
  browser.on('Tracing.dataCollected', ({ value }) => {
    const events = value as unknown as { name: string; ts: number }[];
    drawn.push(
      ...events.filter(({ name }) => name === 'DirectRenderer::DrawFrame').map(({ ts }) => ts / 1000),
    );
  });
  const ended = new Promise((resolve) => browser.once('Tracing.tracingComplete', resolve));

  await browser.send('Tracing.start', { traceConfig: { includedCategories: ['viz'] } });
  await browser.send('Input.synthesizeScrollGesture', {
    x: SIZES.phone.width / 2,
    y: SIZES.phone.height / 2,
    yDistance: -10_000,
    speed: 1200,
    gestureSourceType: 'mouse',
  });
  await browser.send('Tracing.end');
  await ended;

  drawn.sort((a, b) => a - b);
  const gaps = drawn.slice(1).map((time, index) => time - drawn[index]);
  const lost = gaps.reduce((sum, gap) => sum + Math.max(0, Math.round(gap / FRAME) - 1), 0);
  return { shown: drawn.length, lost };
}

/** Measures Home for a signed-in member with an empty browser cache. */
export async function benchHome(): Promise<string[]> {
  const times: number[] = [];
  let byWheel = { shown: 0, lost: 0 };
  let byCode = { shown: 0, lost: 0 };
  for (let round = 0; round < ROUNDS; round++) {
    // Opens another page first, as the measurement must begin before the app starts.
    const { page, close } = await openApp({ signedIn: true, path: '/test/requests' });
    await page.goto(new URL('/', page.url()).href, { waitUntil: 'commit' });
    times.push(await page.evaluate(firstPicture));
    // Each on a page of its own, as Home loads its sections when people first come near them.
    if (round >= ROUNDS - 2) await page.waitForTimeout(3000);
    if (round === ROUNDS - 2) byWheel = await scrollByWheel(page);
    if (round === ROUNDS - 1) byCode = await page.evaluate(scrollThrough, FRAME);
    await close();
  }
  const middle = times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)];
  return [
    `Home’s first picture, cold: ${Math.round(middle)} ms`,
    `Home, scrolled by the wheel: ${byWheel.lost} of ${byWheel.shown + byWheel.lost} frames lost on screen`,
    `Home, scrolled by the page’s own code: ${byCode.lost} of ${byCode.shown + byCode.lost} frames lost`,
  ];
}

if (require.main === module) void benchHome().then((lines) => console.log(lines.join('\n')));
