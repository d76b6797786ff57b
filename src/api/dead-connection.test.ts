/*
 * Checks that calls to the service settle even when `fetch`, or the reading of its reply, stays
 * pending for good. Both tests replace the global `fetch` with a hanging connection and look at
 * what callers receive.
 */
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { readFreshJson } from '@/platform/fresh-json';

import { generateTokenForTV, requestSignIn } from './account';
import { buyArtworkWithCredits } from './credits';
import { getDeviceContent } from './displays';
import { post } from './post';

jest.mock('@/alerts/alert-presets', () => ({ showSomeErrorHappenedAlert: jest.fn() }));

const never = () => new Promise<never>(() => {});

/** Phones don't report a dead connection, and aborting a call doesn't stop the reading of its reply. */
const CONNECTIONS = {
  'before the reply': never,
  'within the reply': async () => ({ status: 200, ok: true, headers: new Headers(), json: never }),
};

it.each(Object.entries(CONNECTIONS))('every call ends when its connection dies %s', async (_, connection) => {
  jest.useFakeTimers();
  globalThis.fetch = connection as unknown as typeof fetch;
  const closing = new AbortController();
  const calls = Promise.all([
    post('/a'),
    getDeviceContent(1, closing.signal),
    requestSignIn({ password: null, provider: 'google' }),
    generateTokenForTV(),
    readFreshJson('https://orvo.example/a.json').catch(() => 'rejected'),
    buyArtworkWithCredits(4),
  ]);
  // The async variant lets promise callbacks run between timers, so a time limit that starts only
  // after an earlier step can also expire.
  await jest.advanceTimersByTimeAsync(200_000);
  // In the order of the calls: the payment gives 'lost', since the charge may have gone through.
  expect(await calls).toEqual([[], undefined, { refusal: false }, undefined, 'rejected', 'lost']);
  expect(showSomeErrorHappenedAlert).toHaveBeenCalledTimes(1);
  jest.mocked(showSomeErrorHappenedAlert).mockClear();
  jest.useRealTimers();
});

it('a call that its screen cancels ends at once', async () => {
  globalThis.fetch = CONNECTIONS['within the reply'] as unknown as typeof fetch;
  const closing = new AbortController();
  const call = post('/a', {}, closing.signal);
  // One turn of the event loop brings the call into the hanging `json`, so the abort hits the
  // reading.
  await new Promise((resolve) => setTimeout(resolve, 0));
  closing.abort();
  await expect(call).resolves.toEqual([]);
});
