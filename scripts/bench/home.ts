import { openApp } from '../../e2e/support/app';

const ROUNDS = 5;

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
async function scrollThrough(): Promise<{ shown: number; lost: number }> {
  const FRAME = 1000 / 60;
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
    lost += Math.max(0, Math.round((now - last) / FRAME) - 1);
    last = now;
  }
  return { shown, lost };
}

/** Measures Home for a signed-in member with an empty browser cache. */
export async function benchHome(): Promise<string[]> {
  const times: number[] = [];
  let frames = { shown: 0, lost: 0 };
  for (let round = 0; round < ROUNDS; round++) {
    // Opens another page first, as the measurement must begin before the app starts.
    const { page, close } = await openApp({ signedIn: true, path: '/test/requests' });
    await page.goto(new URL('/', page.url()).href, { waitUntil: 'commit' });
    times.push(await page.evaluate(firstPicture));
    if (round === ROUNDS - 1) {
      await page.waitForTimeout(3000);
      frames = await page.evaluate(scrollThrough);
    }
    await close();
  }
  const middle = times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)];
  return [
    `Home’s first picture, cold: ${Math.round(middle)} ms`,
    `Home, scrolled from top to bottom: ${frames.lost} of ${frames.shown + frames.lost} frames lost`,
  ];
}

if (require.main === module) void benchHome().then((lines) => console.log(lines.join('\n')));
