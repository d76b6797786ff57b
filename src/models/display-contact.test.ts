/*
 * Checks how a display's last contact is parsed and graded, and how storage sizes are written. The
 * clock is frozen at `NOW`, so the ages in the table stay exact.
 */
import { getConnectionStage, parseToUTCDate } from './display-contact';
import { bytesToString, getStorageText } from './storage-size';

const NOW = new Date(2024, 2, 5, 12, 0, 0);

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const secondsAgo = (seconds: number) => new Date(NOW.getTime() - seconds * 1000);

test('a display reports in UTC', () => {
  expect(parseToUTCDate('2024-03-05 07:08:09')).toEqual(new Date('2024-03-05T07:08:09Z'));
  expect(parseToUTCDate(undefined)).toBeUndefined();
  expect(parseToUTCDate(7 as never)).toBeUndefined();
});

// The upper limits are exclusive: 59.9 is below 60 and gives stage 1, while 60 itself gives stage
// 2. A contact that seems to lie in the future counts as connected.
test.each([
  [-30, 1],
  [59.9, 1],
  [60, 2],
  [120, 3],
  [299.9, 3],
  [300, 4],
])('heard of %d seconds ago is stage %d', (age, stage) => {
  expect(getConnectionStage(secondsAgo(age))).toBe(stage);
});

test('a display that was never heard of has no communication', () => {
  expect(getConnectionStage(undefined)).toBe(4);
});

test('storage reads in the unit that suits it', () => {
  // 1023 bytes round up to 1 KB; 2 ** 40 bytes get no text.
  expect([1023, 2 ** 20, 1.5 * 2 ** 30, 2 ** 40].map(bytesToString)).toEqual([
    '1 KB',
    '1.0 MB',
    '1.50 GB',
    undefined,
  ]);
  expect(getStorageText({ FreeStorageBytes: 1.5 * 2 ** 30, UsedStorageBytes: 3 * 2 ** 30 })).toBe(
    'Free: 1.500 GB Used: 3.000 GB',
  );
  expect(getStorageText({})).toBeNull();
});
