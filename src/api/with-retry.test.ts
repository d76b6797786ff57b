/*
 * Checks that `withRetry` passes on the arguments and the last error, and stops at the first
 * success; a pause of 0 keeps the real timers quick.
 */
import { withRetry } from './with-retry';

it('repeats a call that fails, and only such a call', async () => {
  const failing = jest.fn().mockRejectedValue(new Error('offline'));
  await expect(withRetry(failing, 3, 0)('a')).rejects.toThrow('offline');
  expect(failing.mock.calls).toEqual([['a'], ['a'], ['a']]);

  const recovering = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue([]);
  await expect(withRetry(recovering, 5, 0)()).resolves.toEqual([]);
  expect(recovering).toHaveBeenCalledTimes(2);
});
