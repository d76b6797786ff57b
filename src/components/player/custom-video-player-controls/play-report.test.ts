import { STOP_EVENT_KEY } from '@/messaging/analytics/playback-events';
import type { Artwork } from '@/models/artwork';
import { logEvent } from '@/platform/analytics';
import { getItem, setItem } from '@/platform/storage';

import { createPlayReport } from './play-report';

jest.mock('@/platform/analytics');

const artwork = {
  id: 7,
  title: 'Tide',
  artist: { display_name: 'Jane' },
  uploader: { user_id: 5, display_name: 'Joe' },
  file_metadata: { media_type: 'VIDEO', width: 1920, height: 1080 },
  extra_metadata: {},
  creation_date: '03/2019',
} as Artwork;
const item = { artwork, channel: null };

const sent = (name: string) =>
  jest
    .mocked(logEvent)
    .mock.calls.filter(([event]) => event === name)
    .map(([, properties]) => properties);

function playRound(report: ReturnType<typeof createPlayReport>, seconds: number) {
  for (let second = 1; second <= seconds; second++) report.progress(second);
}

beforeEach(() => jest.mocked(logEvent).mockClear());

test('one playback counts all its rounds, and no jump', () => {
  const report = createPlayReport();
  report.open(item, 10);
  report.begin();
  report.begin();
  playRound(report, 10);
  report.endRound();
  playRound(report, 2);
  report.seek(8);
  report.progress(9);
  report.expectChange({ reason: 'Next' });
  report.close();
  report.close();

  expect(sent('Play Artwork')).toHaveLength(1);
  expect(sent('Stop Playing')).toEqual([
    expect.objectContaining({
      'Stop Reason': 'Next',
      'Total Playback Duration (s)': 13,
      'Number of Completed Loops': 1,
      'Played Duration (%)': '100%',
    }),
  ]);
});

test('the next start finds the end of a playback that the app was closed in, but none is taken from it', async () => {
  await setItem(STOP_EVENT_KEY, 'left by an earlier run');
  const report = createPlayReport();
  report.open(item, 10);
  report.forgetStored();
  await new Promise(process.nextTick);
  expect(await getItem(STOP_EVENT_KEY)).toBe('left by an earlier run');

  report.begin();
  report.progress(1);
  report.keepStored(false);
  await new Promise(process.nextTick);
  expect(JSON.parse((await getItem(STOP_EVENT_KEY))!)).toMatchObject({
    artwork: { id: 7 },
    totalDuration: 1,
    stopReason: 'App Close',
  });
  report.forgetStored();
  await new Promise(process.nextTick);
  expect(await getItem(STOP_EVENT_KEY)).toBeNull();
});
