/**
 * Checks the limit on wrong codes with a simulated clock, reloading the module so that its count
 * has to come from storage.
 */
const MINUTE = 60_000;

/** Simulates a restart: clears everything but the storage. */
async function start() {
  jest.resetModules();
  return import('./lock-tries');
}

afterEach(() => jest.useRealTimers());

test('the tries for a display are counted over restarts, and not against another one', async () => {
  jest.useFakeTimers();
  for (let wrong = 1; wrong <= 5; wrong++) {
    const { countWrongCode, mayTryCode } = await start();
    expect(await mayTryCode(1)).toBe(true);
    await countWrongCode(1);
    jest.setSystemTime(Date.now() + MINUTE / 2);
  }
  // Five wrong codes, half a minute apart: 2.5 of the 5 minutes are over.
  const { countWrongCode, forgiveWrongCodes, mayTryCode } = await start();
  expect([await mayTryCode(1), await mayTryCode(2)]).toEqual([false, true]);

  // All are forgotten five minutes after the first one.
  jest.setSystemTime(Date.now() + 2.5 * MINUTE);
  expect(await mayTryCode(1)).toBe(true);

  // Four and one would make five; forgiving in between leaves one.
  for (let wrong = 1; wrong <= 4; wrong++) await countWrongCode(1);
  await forgiveWrongCodes(1);
  await countWrongCode(1);
  expect(await mayTryCode(1)).toBe(true);
});
