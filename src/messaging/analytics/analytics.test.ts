/*
 * Checks what the event functions hand over to the analytics platform: event names, payloads,
 * changes of user properties and measured times. The platform module is mocked, so its functions
 * just record their calls, and the tests read the last one. The user comes from the real store and
 * the time from a fake clock, both prepared before each test. Expected texts are mostly written
 * out, so that a changed constant makes a test fail.
 */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { changeUserProperties, logEvent } from '@/platform/analytics';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { logOpenApp } from './app-events';
import { logStartArtTour } from './art-tour-events';
import { logAddToPlaylist, logShare } from './content-events';
import { logViewCatalogInfo } from './info-page-events';
import { ANALYTICS_EVENTS, ANALYTICS_ORIGINS } from './names';
import { getACAnalyticsPayload, getAWAnalyticsPayload } from './payloads';
import { logArtworkStop } from './playback-events';

jest.mock('@/platform/analytics');

/**
 * The platform that is chosen whenever `Platform.OS` is not "ios"; it is part of each logged
 * event.
 */
const PLATFORM = { 'Product Platform': 'Android App' };
/**
 * Holds just some of the fields, hence the cast. Uploader 5 is also the user in the store, which
 * makes "Is Uploader" true.
 */
const artwork = {
  id: 3,
  title: 'Blue',
  category: 'VA',
  artist: { display_name: 'Jane' },
  uploader: { user_id: 5, display_name: 'Joe' },
  file_metadata: { media_type: 'VIDEO', width: 1920, height: 1080, video_fps: 0 },
  creation_date: '03/2019',
  extra_metadata: { style: 'AB' },
  featured: false,
  price: 0,
} as Artwork;
/**
 * Creator 9 is not the user in the store, so "Is Creator" is false. Both artworks have the same
 * artist, who is listed once.
 */
const channel = {
  id: 8,
  type: 'AC',
  name: 'Calm',
  creator: { user_id: 9, display_name: 'Ann' },
  visible: true,
  artworks: [artwork, { ...artwork, id: 4, title: 'Red' }],
} as Channel;

/**
 * The name and properties of the latest event, or undefined before the first one, hence the `!`
 * where a test goes on to read the properties.
 */
const lastEvent = () => jest.mocked(logEvent).mock.lastCall;

beforeEach(() => {
  // The fake timers replace `Date` too, so advancing them moves the time that `secondsSince`
  // measures.
  jest.useFakeTimers();
  // Forgets the calls of earlier tests, which `lastEvent` could otherwise return.
  jest.clearAllMocks();
  store.dispatch(setUserData({ id: 5 }));
});

it('measures a timed event and chooses its properties', () => {
  const closeApp = logOpenApp();
  jest.advanceTimersByTime(2500);
  // 2.5 seconds round up to 3. The empty object counts as given properties, so those of the
  // opening are not repeated.
  closeApp(ANALYTICS_EVENTS.CLOSE_APP, {});
  expect(lastEvent()).toEqual(['Close App', { 'Duration (s)': 3, ...PLATFORM }]);

  const leave = logViewCatalogInfo(channel, 'Hashtag');
  const opening = lastEvent()![1];
  jest.advanceTimersByTime(2400);
  leave(ANALYTICS_EVENTS.LEAVE_CATALOG_INFO);
  expect(lastEvent()).toEqual(['Leave Catalog Info Page', { ...opening, 'Duration (s)': 2 }]);
  // Merging keeps the opening properties, but "Back" replaces the origin "Hashtag". No time has
  // passed since the last call, so the duration is still 2.
  leave(ANALYTICS_EVENTS.LEAVE_CATALOG_INFO, { Origin: 'Back' }, true);
  expect(lastEvent()![1]).toEqual({ ...opening, Origin: 'Back', 'Duration (s)': 2 });
});

it('describes artworks and channels', () => {
  expect(getAWAnalyticsPayload(null)).toEqual({});
  expect(getAWAnalyticsPayload(artwork)).toEqual({
    'Artist Name': 'Jane',
    'Artwork Name': 'Blue',
    'Media Category': 'VA',
    'File Type': 'Video',
    'Resolution X': 1920,
    'Resolution Y': 1080,
    'Artwork ID': 3,
    'Uploader Name': 'Joe',
    'Uploader ID': 5,
    'Is Featured': 'False',
    'Is Purchased': 'False',
    Year: '2019',
    Genre: 'Abstract',
    'Is Uploader': 'True',
  });
  expect(getACAnalyticsPayload(channel)).toEqual({
    'Creator Name': 'Ann',
    'Devozor Name': 'Calm',
    'Is Visible': 'True',
    'Devozor ID': 8,
    'Artworks Included': ['Blue', 'Red'],
    'Number of Artworks in Devozor': 2,
    'Artists Included': ['Jane'],
    'Is Creator': 'False',
  });
  // Without any artist the property is missing altogether, not an empty list.
  const nameless = { ...channel, artworks: [{ id: 4, title: 'Red' } as Artwork] };
  expect(getACAnalyticsPayload(nameless)).not.toHaveProperty('Artists Included');
});

// The percentages are not plain quotients: 59.4 of 60 is 99% but counts as complete, 14.6 of 30 is
// 48.7% but gives 50%, and 29 of 30.5 is 95.1% but gives 96%.
it.each([
  [59.4, 60, '100%', 'True'],
  [29, 30.5, '96%', 'False'],
  [14.6, 30, '50%', 'False'],
  [10, 30, '33%', 'False'],
  [0, 12.7, '0%', 'False'],
  [0.5, 0.8, '100%', 'True'],
])('%d s played of %d s', (playedDuration, duration, played, isCompleted) => {
  const summary = { artwork, channel, playedDuration, duration, fullscreen: false };
  // `totalDuration` is 1 in each case, so the expected percentages depend on the other two
  // durations.
  logArtworkStop({ ...summary, totalDuration: 1, loopsNumber: 0, stopReason: 'Next' });
  expect(lastEvent()![1]).toMatchObject({
    'Played Duration (%)': played,
    'Is Completed': isCompleted,
    'Is Full Screen': 'False',
    'Devozor ID': 8,
  });
  // The last change of user properties has an `add` part only when the artwork was completed.
  const [{ add }] = jest.mocked(changeUserProperties).mock.lastCall!;
  expect(!!add).toBe(isCompleted === 'True');
});

it('names what was shared, and how', () => {
  logShare('Share QR', 'Devozor', channel);
  expect(changeUserProperties).toHaveBeenCalledWith({
    add: { 'Number of Times Shared Phisically': 1 },
    postInsert: { 'Devozor Shared': 'Calm' },
  });
  // The queue names no item, whatever entity is passed, and the same artwork given twice counts as
  // two.
  logAddToPlaylist('Queue CTA', 'Artwork', null, [artwork, artwork]);
  expect(lastEvent()![1]).toEqual({ Origin: 'Queue CTA', 'Number of Artworks To Add': 2, ...PLATFORM });
});

it('gives the average time of an art tour', () => {
  const end = logStartArtTour();
  // 95 seconds over 4 artworks are 23.75 each, which rounds to 24.
  jest.advanceTimersByTime(95_000);
  end(4);
  expect(lastEvent()![1]).toMatchObject({ 'Duration (s)': 95, 'Average Time Spent per Artwork': 24 });
});

it('keeps the spelling that the reports group by', () => {
  expect(ANALYTICS_EVENTS.ACT_ON_PLAYER).toBe('Act On Player');
  expect(ANALYTICS_ORIGINS.MEMBER.AUTHOR.MEMBER_CATALOGS_PAGE).toBe('Author Member - Catalogs Page Tab');
});
