/*
 * Runs awaitDisplay on fake timers against settings that report a version just for the ids in a
 * set the test can extend.
 */
import { getDeviceSettings } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';

import { awaitDisplay } from './await-display';

jest.mock('@/api/displays');

test('each of several new TVs gets its art once it is ready, and one that is paired again only the newest', async () => {
  jest.useFakeTimers();
  const ready = new Set<unknown>([2]);
  jest
    .mocked(getDeviceSettings)
    .mockImplementation(async (id) => ({ Info: { AppVersion: ready.has(id) ? '1.3' : '' } }) as never);
  const sent: string[] = [];
  const pair = (id: number, art: string) =>
    awaitDisplay({ id, platform: 'tvOS' } as DisplayDevice, (display) =>
      sent.push(`${art} to ${display.id}`),
    );
  pair(1, 'Old');
  pair(1, 'New');
  // Display 2 is ready from the start, so the poll at 3000 ms hands it over, while display 1 waits
  // until its id joins the set.
  pair(2, 'Film');
  await jest.advanceTimersByTimeAsync(3000);
  expect(sent).toEqual(['Film to 2']);
  ready.add(1);
  await jest.advanceTimersByTimeAsync(9000);
  expect(sent).toEqual(['Film to 2', 'New to 1']);
  jest.useRealTimers();
});
