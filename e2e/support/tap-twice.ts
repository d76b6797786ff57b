import type { Locator } from 'playwright-core';

import { middleInReach } from './in-reach';

/** In milliseconds. */
const PAUSE = 200;

const pressAgain = (pause: number) =>
  new Promise<void>((resolve) => {
    document.addEventListener(
      'click',
      ({ clientX, clientY, timeStamp }) =>
        setTimeout(() => {
          resolve();
          const tap = new MouseEvent('click', {
            bubbles: true,
            cancelable: true,
            detail: 2,
            clientX,
            clientY,
          });
          // A busy page hears of a tap late, but browsers still tell when it was.
          Object.defineProperty(tap, 'timeStamp', { value: timeStamp + pause });
          document.elementFromPoint(clientX, clientY)?.dispatchEvent(tap);
        }, pause),
      { capture: true, once: true },
    );
  });

/** Presses like people who press everything twice: the second press meets what has come with the first. */
export async function tapTwice(target: Locator) {
  await middleInReach(target);
  // Timed by the page: on a busy computer, a press from here can come long after the first.
  await Promise.all([target.page().evaluate(pressAgain, PAUSE), target.click()]);
}
