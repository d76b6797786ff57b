import type { Locator } from 'playwright-core';

import { middleInReach } from './in-reach';

const pressAgain = () =>
  new Promise<void>((resolve) => {
    document.addEventListener(
      'click',
      ({ clientX, clientY }) =>
        setTimeout(() => {
          resolve();
          document
            .elementFromPoint(clientX, clientY)
            ?.dispatchEvent(
              new MouseEvent('click', { bubbles: true, cancelable: true, detail: 2, clientX, clientY }),
            );
        }, 200),
      { capture: true, once: true },
    );
  });

/** Presses like people who press everything twice: the second press meets what has come with the first. */
export async function tapTwice(target: Locator) {
  await middleInReach(target);
  // Timed by the page: on a busy computer, a press from here can come long after the first.
  await Promise.all([target.page().evaluate(pressAgain), target.click()]);
}
