import { untilLoaded } from './until-loaded';

it('downloads again what the connection has dropped', async () => {
  jest.useFakeTimers();
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('code');
  const loaded = untilLoaded(load);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await loaded).toBe('code');
  expect(load).toHaveBeenCalledTimes(2);
});
