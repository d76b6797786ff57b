/*
 * Measures how soon a first visit shows something, as a multiple of an empty page's time, so that
 * the speed of the machine matters less. `build` exports both pages into folders below `dist`, and
 * `benchColdStart` serves those folders, so a build must come first. `visit` loads one page and
 * takes the time of its first content from the browser's own report.
 */
import { execSync } from 'node:child_process';
import { join } from 'node:path';

import { chromium, type Browser } from 'playwright-core';

import { startService } from '../../service/server';
import { findBrowser } from '../setup.mjs';

const ROUNDS = 9;
const RELEASE = { EXPO_UNSTABLE_TREE_SHAKING: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' };

export const APP = 'dist/web';
const EMPTY = 'dist/empty';

/** Builds the app and the empty page for production. */
export function build() {
  // The output path is absolute because the command runs inside `project`: a relative one would
  // put the empty page's files below `scripts/bench/empty-app`.
  const exportTo = (folder: string, project: string) =>
    execSync(`npx expo export -p web --output-dir "${join(process.cwd(), folder)}"`, {
      cwd: project,
      env: { ...process.env, ...RELEASE, CI: '1' },
      stdio: 'ignore',
    });
  exportTo(APP, '.');
  exportTo(EMPTY, 'scripts/bench/empty-app');
}

/** A visit with empty caches: the time of the first contentful paint, and the scripts loaded before it. */
async function visit(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: { width: 414, height: 896 } });
  const page = await context.newPage();
  await page.goto(url);
  const seen = await page.evaluate(
    () =>
      new Promise<{ paint: number; script: number }>((resolve) => {
        new PerformanceObserver((list) => {
          const paint = list.getEntriesByName('first-contentful-paint')[0];
          // A plain first paint can be reported on its own; the observer then waits for the next
          // report. `buffered` also delivers paints from before it was created.
          if (!paint) return;
          const scripts = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
          const before = scripts.filter(
            (file) => file.name.includes('.js') && file.responseEnd < paint.startTime,
          );
          resolve({
            paint: paint.startTime,
            script: before.reduce((sum, file) => sum + file.encodedBodySize, 0),
          });
        }).observe({ type: 'paint', buffered: true });
      }),
  );
  await context.close();
  return seen;
}

/**
 * Sorts a copy, as `sort` changes its array. Of nine values, it takes index 4.
 */
const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Compares the app's first screen with an empty page on the same runtime, measured alternately. */
export async function benchColdStart(): Promise<string[]> {
  const [app, empty] = await Promise.all([APP, EMPTY].map((appDir) => startService({ port: 0, appDir })));
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const times: Record<'app' | 'empty', number[]> = { app: [], empty: [] };
  let script = 0;
  // With `<=`, this makes ten rounds, of which nine count.
  for (let round = 0; round <= ROUNDS; round++) {
    // The awaits run one after the other, so the two pages never compete for the processor.
    const [ofEmpty, ofApp] = [await visit(browser, empty.url), await visit(browser, app.url)];
    if (round === 0) continue; // The first round only fills the service's caches.
    times.empty.push(ofEmpty.paint);
    times.app.push(ofApp.paint);
    script = ofApp.script;
  }
  await browser.close();
  await Promise.all([app.close(), empty.close()]);

  const ratio = median(times.app) / median(times.empty);
  return [
    `first screen, cold: ${ratio.toFixed(1)} times an empty page (${Math.round(median(times.app))} ms; budget 2.5)`,
    `JavaScript before the first screen: ${Math.round(script / 1000)} kB compressed (budget 450)`,
  ];
}
