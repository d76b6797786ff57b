/*
 * Runs the whole landing screen against fake timers, a mocked route and a mocked tour file. Each
 * test first decides what the file request gives, then opens the screen and moves the clock or
 * presses buttons. Results are read from the page that is exposed to assistive technology, from
 * the logged progress and from local storage.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { readPublishedFile } from '@/api/configuration-files';
import { logActOnPVPScreen } from '@/messaging/analytics/account-events';
import type { LandingTour } from '@/models/landing-tour';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { Landing } from './landing';

/**
 * The mocked hooks read these objects when they are called, so a test can set `params` before it
 * opens the screen. Jest lets a mock factory use outer variables only if their names begin with
 * "mock".
 */
const mockRoute = { params: undefined as object | undefined };
const mockNavigation = { setParams: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useRoute: () => mockRoute,
  useNavigation: () => mockNavigation,
}));
jest.mock('@/api/configuration-files');
jest.mock('@/messaging/analytics/account-events');

/**
 * Given up front because nothing measures the window in a test, and the provider renders its
 * children only once it has insets.
 */
const WINDOW = {
  frame: { x: 0, y: 0, width: 414, height: 896 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const tourOf = (pages: number): LandingTour => ({
  data: Array.from({ length: pages }, (_, index) => ({ url: `http://localhost/${index}.jpg` })),
  shouldAutoSwitch: true,
  imageAutoScrollTime: 5,
});

/**
 * The asynchronous variant also lets promises settle, so `wait(0)` is enough for a mocked file to
 * arrive.
 */
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/** The progress that a press on "Join for free" reports: the furthest page and the seconds. */
function join() {
  // The first argument of the log call, the action, is cut off below.
  fireEvent.click(screen.getByRole('button', { name: 'Join for free' }));
  return jest.mocked(logActOnPVPScreen).mock.lastCall?.slice(1);
}

/**
 * All pages are mounted at once, each with its own "Next page" button. `hidden: true` finds those
 * of the other pages too, and the position of the one that isn't hidden is the current page,
 * counted from 0.
 */
const currentPage = () =>
  screen.getAllByRole('button', { name: 'Next page', hidden: true }).findIndex((half) => {
    return half.parentElement?.getAttribute('aria-hidden') !== 'true';
  });

async function open() {
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={WINDOW}>
        <AppearanceProvider>
          <Landing />
        </AppearanceProvider>
      </SafeAreaProvider>
    </Provider>,
  );
  await wait(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  mockRoute.params = undefined;
});

test('pages advance by themselves, each for its full time, and start over', async () => {
  jest.mocked(readPublishedFile).mockResolvedValue(tourOf(3));
  await open();
  // The press after 3 seconds starts a new full 5 for page 1: it still shows after 4.9 and has
  // gone after 5.1.
  await wait(3);
  fireEvent.click(screen.getByRole('button', { name: 'Next page' }));
  await wait(4.9);
  expect(currentPage()).toBe(1);
  await wait(0.2);
  expect(currentPage()).toBe(2);
  await wait(5);
  expect(currentPage()).toBe(0);
  fireEvent.click(screen.getByRole('button', { name: 'Previous page' }));
  expect(currentPage()).toBe(0);
  // The furthest page counts from 1. The waits add up to 3 + 4.9 + 0.2 + 5 = 13.1 seconds,
  // reported as 13.
  expect(join()).toEqual([3, 13]);
});

test('who taps twice is not led back by the page that slides in', async () => {
  jest.mocked(readPublishedFile).mockResolvedValue(tourOf(3));
  await open();
  // `timeStamp` can't be set through the event's constructor, so it is defined on the finished
  // event.
  const tap = (name: string, timeStamp: number) => {
    const event = new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1 });
    Object.entries({ timeStamp, pageX: 300, pageY: 200 }).forEach(([key, value]) =>
      Object.defineProperty(event, key, { value }),
    );
    fireEvent(screen.getByRole('button', { name }), event);
    return currentPage();
  };
  expect(tap('Next page', 1000)).toBe(1);
  // The opposite button is ignored 200 ms after a tap, while the same button counts again at 1300.
  // At 1800, half a second after the last tap, going back works.
  expect(tap('Previous page', 1200)).toBe(1);
  expect(tap('Next page', 1300)).toBe(2);
  expect(tap('Previous page', 1800)).toBe(1);
});

test('a shorter fresh tour takes the person to its last page', async () => {
  localStorage.setItem('LANDSCAPE_SLIDES_CONFIG', JSON.stringify(tourOf(4)));
  let arrive = (_: LandingTour) => {};
  // The request stays open until `arrive` is called, so the stored tour of 4 pages shows first.
  jest.mocked(readPublishedFile).mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  await open();
  for (let press = 0; press < 3; press++) {
    fireEvent.click(screen.getByRole('button', { name: 'Next page' }));
  }
  expect(currentPage()).toBe(3);
  arrive(tourOf(2));
  await wait(0);
  // Page 3 no longer exists among 2 pages, so the last one, 1, is shown; the next press wraps
  // round to 0.
  expect(currentPage()).toBe(1);
  fireEvent.click(screen.getByRole('button', { name: 'Next page' }));
  expect(currentPage()).toBe(0);
});

test('pages that are none are left out, and a file without any is neither shown nor kept', async () => {
  const stored = JSON.stringify({ ...tourOf(2), data: [null, ...tourOf(2).data, { url: null }] });
  localStorage.setItem('LANDSCAPE_SLIDES_CONFIG', stored);
  // Its only page has no address, so the stored tour must stay on screen and in storage.
  jest.mocked(readPublishedFile).mockResolvedValue({ data: [{ url: null }] });
  await open();
  expect(screen.getAllByRole('button', { name: 'Next page', hidden: true })).toHaveLength(2);
  expect(localStorage.getItem('LANDSCAPE_SLIDES_CONFIG')).toBe(stored);
});

test('without a tour the buttons still work, and a deletion is noted for Home', async () => {
  jest.mocked(readPublishedFile).mockRejectedValue(new Error('offline'));
  mockRoute.params = { isDeleteModalShow: true, userID: 42 };
  await open();
  await wait(2);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  // Even without any page, the visit counts as having reached page 1.
  expect(join()).toEqual([1, 2]);
  expect(localStorage.getItem('deleteModalShow')).toBe('{"isShow":true,"userID":42}');
  expect(mockNavigation.setParams).toHaveBeenCalledWith({ isDeleteModalShow: null });
});
