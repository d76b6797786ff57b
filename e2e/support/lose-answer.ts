import type { Page } from 'playwright-core';

/** The service does what the next call to this address asks, but its answer gets lost. */
export const loseAnswer = (page: Page, address: RegExp) =>
  page.route(
    address,
    async (route) => {
      await route.fetch();
      await route.fulfill({ body: 'Bad gateway' });
    },
    { times: 1 },
  );
