import type { Page } from 'playwright-core';

import { openApp, SIZES } from '../../e2e/support/app';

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

const FRAME = 1000 / 60;
/** Nearly to Home's end, where scrolling would stop and no more frames be drawn. */
const SCROLLED = { yDistance: -10_000, speed: 1200 };
/** What the browser records for each frame that the screen shows, and for each that the page's code takes part in. */
const ON_SCREEN = 'DirectRenderer::DrawFrame';
const IN_PAGE = 'ProxyMain::BeginMainFrame';

interface TraceEvent {
  name: string;
  ph: string;
  /** In microseconds. */
  ts: number;
}

function countFrames(events: TraceEvent[], kind: string) {
  const times = events.filter(({ name, ph }) => name === kind && ph === 'X').map(({ ts }) => ts / 1000);
  times.sort((a, b) => a - b);
  const gaps = times.slice(1).map((time, index) => time - times[index]);
  const lost = gaps.reduce((sum, gap) => sum + Math.max(0, Math.round(gap / FRAME) - 1), 0);
  return { lost, all: times.length + lost };
}

/**
 * Scrolls through Home with the mouse wheel. Browsers move a list by themselves: it scrolls on smoothly while the page's
 * code is late, which only delays what that code moves, such as the header.
 */
async function scrollThrough(page: Page) {
  const browser = await page.context().newCDPSession(page);
  const events: TraceEvent[] = [];
  browser.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])));
  const ended = new Promise((resolve) => browser.once('Tracing.tracingComplete', resolve));

  await browser.send('Tracing.start', { traceConfig: { includedCategories: ['cc', 'viz'] } });
  await browser.send('Input.synthesizeScrollGesture', {
    x: SIZES.phone.width / 2,
    y: SIZES.phone.height / 2,
    gestureSourceType: 'mouse',
    ...SCROLLED,
  });
  await browser.send('Tracing.end');
  await ended;
  return { onScreen: countFrames(events, ON_SCREEN), inPage: countFrames(events, IN_PAGE) };
}

/** Measures Home for a signed-in member with an empty browser cache. */
export async function benchHome(): Promise<string[]> {
  const times: number[] = [];
  const frames: string[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // Opens another page first, as the measurement must begin before the app starts.
    const { page, close } = await openApp({ signedIn: true, path: '/test/requests' });
    await page.goto(new URL('/', page.url()).href, { waitUntil: 'commit' });
    times.push(await page.evaluate(firstPicture));
    if (round === ROUNDS - 1) {
      await page.waitForTimeout(3000);
      const { onScreen, inPage } = await scrollThrough(page);
      frames.push(
        `Home, scrolled through: ${onScreen.lost} of ${onScreen.all} frames lost on screen`,
        `  the page’s own code missed ${inPage.lost} of ${inPage.all}`,
      );
    }
    await close();
  }
  const middle = times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)];
  return [`Home’s first picture, cold: ${Math.round(middle)} ms`, ...frames];
}

if (require.main === module) void benchHome().then((lines) => console.log(lines.join('\n')));
