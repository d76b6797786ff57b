/*
 * Checks how reports of the attribution service become opened links or a stored pairing link.
 * Reports go in through `tell`, and the outcome is read from the mocked `deepLinkHandler` and from
 * storage. The tests share the module's map of recently opened links, so the order of the reports
 * and the fake clock decide what counts as a second report.
 */
import type { AttributionData } from '@/platform/attribution';
import { getItem, setItem } from '@/platform/storage';

import { afDeepLinkHandler, parseURLParameters } from './attribution-links';
import { deepLinkHandler } from './deep-link-handler';

jest.mock('./deep-link-handler', () => ({
  deepLinkHandler: jest.fn(),
  PENDING_LINK: 'url',
  LAST_LINK: 'last',
}));
jest.mock('@/platform/analytics');

const tell = (data: AttributionData) => afDeepLinkHandler({ status: 'success', data });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  window.localStorage.clear();
});
afterEach(() => jest.runAllTimers());

it('opens a link once, however often it is told, and again later', async () => {
  const link = { deep_link_value: 'orvoart://artwork/1' };
  // The entry in the map is made before the first wait, so the second call already finds it.
  await Promise.all([tell(link), tell(link)]);
  expect(deepLinkHandler).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(4000);
  await tell(link);
  expect(deepLinkHandler).toHaveBeenCalledTimes(2);
  // Within the time limit of the second opening, but not of the first.
  jest.advanceTimersByTime(4000);
  // The clock stands at 8000 ms. The opening at 4000 counts until 9000; the timer from 0, if not
  // cleared, would have ended it at 5000.
  await tell(link);
  expect(deepLinkHandler).toHaveBeenCalledTimes(2);
  // The report before this one removed the entry, so this one opens the link.
  await tell(link);
  jest.advanceTimersByTime(6000);
  await tell(link);
  expect(deepLinkHandler).toHaveBeenCalledTimes(4);
});

it('opens a link also where nothing can be stored', async () => {
  const write = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  await tell({ deep_link_value: 'orvoart://artwork/2' });
  write.mockRestore();
  expect(deepLinkHandler).toHaveBeenCalledTimes(1);
});

it('keeps a display to pair for after the sign-up', async () => {
  const display = {
    deep_link_value: 'orvoart://add-device',
    deviceId: '5',
    shortSecret: 'S3',
    deviceType: 'tv',
  };
  // The secret is in an encoded inner link, where "%3D" stands for "=", so the whole value must be
  // masked.
  const link = 'https://go.orvo.example/a?deep_link_value=orvoart%3A%2F%2Fadd-device%3FshortSecret%3DS3';
  await tell({ ...display, link });
  expect(await getItem('url')).toBeNull();
  for (const key of ['appLaunchUrlData', 'last']) {
    const kept = await getItem(key);
    expect(kept).toContain('go.orvo.example');
    expect(kept).not.toContain('S3');
  }
  await tell({ ...display, deviceName: 'My TV' });
  expect(await getItem('url')).toBe(
    'http://localhost/add-device?deviceId=5&shortSecret=S3&deviceName=My%20TV&deviceType=tv',
  );
  expect(deepLinkHandler).not.toHaveBeenCalled();
});

it('keeps the display of an installation at the first report, and no link that was not found', async () => {
  const missing: unknown = 'deep link not found';
  await tell(missing as AttributionData);
  expect(await getItem('appLaunchUrlData')).toBeNull();
  await tell({ deviceId: '5', shortSecret: 'S3', deviceType: 'tv', is_first_launch: 'true' });
  expect(await getItem('url')).toContain('/add-device?deviceId=5&shortSecret=S3');
});

it('forgets the pending link for a campaign that leads nowhere', async () => {
  await setItem('url', 'x');
  await tell({ campaign: 'general_onelink', deep_link_value: 'orvoart://artwork/1' });
  expect(await getItem('url')).toBeNull();
  expect(deepLinkHandler).not.toHaveBeenCalled();
});

it('reads the values behind the question mark', () => {
  // Reading ends at the second question mark, and of the two values for "c" the last one stays.
  expect(parseURLParameters('a?b=true&c=x+y&c=%26?d=1')).toEqual({ b: true, c: '&' });
  expect(parseURLParameters('a')).toEqual({});
  expect(parseURLParameters()).toBeUndefined();
});
