/*
 * Runs the carousel with the real store and theme, but with a mocked guides file, mocked focus and
 * fake timers. `show` renders it and returns a function that changes the focus, and `steps` reads
 * the automatic scrolling back as card numbers. The store is shared by all tests and its sheet
 * action is a toggle, so each test has to leave the sheet's flag false for the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { readPublishedFile } from '@/api/configuration-files';
import { toggleModalGuides } from '@/store/get-started-modal';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { GetStartedCarousel } from './get-started-carousel';
import type { Guide } from './guides';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The value is read at each call, so a rerender picks up a change.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/api/configuration-files');

const METRICS = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
/**
 * A window 400 wide gives cards of 400 - 2 * 20 = 360, and the gap of 20 makes a step 380.
 */
const STEP = 380;

const guide = (title: string, more: Guide = {}): Guide => ({ title, thumbnailURL: '/1', url: '/2', ...more });
const cards = () => screen.queryAllByRole('button', { name: /^Guide/ });
/**
 * The async variant also lets promises settle between timers, which the loading of the file needs.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * `touches` lists the fingers still down, so it is empty once the only one is lifted.
 */
function touch(type: 'touchstart' | 'touchend') {
  const changedTouches = [{ identifier: 0, target: cards()[0] }];
  const touches = type === 'touchstart' ? changedTouches : [];
  fireEvent(cards()[0], Object.assign(new Event(type, { bubbles: true }), { changedTouches, touches }));
}

/** Where the row was scrolled to, in cards. */
const scrolledTo = jest.fn<void, [{ left: number }]>();
const steps = () => scrolledTo.mock.calls.map(([{ left }]) => left / STEP);

const tree = (isFromSettings = false) => (
  <SafeAreaProvider initialMetrics={METRICS}>
    <Provider store={store}>
      <AppearanceProvider>
        <GetStartedCarousel isFromSettings={isFromSettings} autoScrollInterval={1000} />
      </AppearanceProvider>
    </Provider>
  </SafeAreaProvider>
);

/**
 * The wait of 0 lets the mocked file arrive, so that tests begin with the guides rather than the
 * skeleton.
 */
async function show(data: Guide[], isFromSettings?: boolean) {
  jest.mocked(readPublishedFile).mockResolvedValue({ title: 'Start', data });
  const { rerender } = render(tree(isFromSettings));
  await wait(0);
  return (isFocused: boolean) => {
    mockIsFocused = isFocused;
    rerender(tree(isFromSettings));
  };
}

// jsdom does no layout and doesn't scroll, so the width is set by hand and announced by a resize,
// and `scroll` is replaced by a recorder.
beforeEach(() => {
  jest.useFakeTimers();
  mockIsFocused = true;
  scrolledTo.mockReset();
  Object.assign(HTMLElement.prototype, { scroll: scrolledTo });
  Object.defineProperty(document.documentElement, 'clientWidth', { value: 400, configurable: true });
  window.dispatchEvent(new Event('resize'));
});
afterEach(() => jest.useRealTimers());

// Five seconds make five steps: cards 1 to 4, then back to 0. A finger on the row and a lost focus
// each stop it, and the next step goes on from 0 to 1.
it('shows five cards that move on by themselves while nothing covers them', async () => {
  const focus = await show([1, 2, 3, 4, 5, 6, 7].map((number) => guide(`Guide ${number}`)));
  expect(cards()).toHaveLength(5);
  await wait(5000);
  expect(steps()).toEqual([1, 2, 3, 4, 0]);

  touch('touchstart');
  await wait(3000);
  touch('touchend');
  focus(false);
  await wait(3000);
  expect(steps()).toHaveLength(5);
  focus(true);
  await wait(1000);
  expect(steps()).toEqual([1, 2, 3, 4, 0, 1]);
});

// The pressed card is the second one though its guide is the fourth, so its place among the cards
// can't serve as its page.
it('opens the page of the pressed guide, whatever stands before it', async () => {
  await show([
    guide('Guide tour', { openGetStartedModal: true }),
    guide('Guide hidden', { hidden: true }),
    guide('Guide without a card', { thumbnailURL: undefined }),
    guide('Guide pressed'),
  ]);
  expect(cards()).toHaveLength(2);
  fireEvent.click(cards()[1]);
  await wait(0);
  expect(screen.getByRole('button', { name: 'Previous' })).toBeTruthy();
  fireEvent.click(screen.getAllByRole('button', { name: 'Close' })[1]);
  expect(store.getState().getStartedModal.isModalGuidesOpen).toBe(false);
});

// The toggle opens the sheet, and the carousel's effect toggles it back within the same `act`.
it('gives the sheet up when there is no guide for it', async () => {
  await show([guide('Guide hidden', { hidden: true })]);
  act(() => store.dispatch(toggleModalGuides()));
  expect(store.getState().getStartedModal.isModalGuidesOpen).toBe(false);
});

// Asking while out of focus leaves the flag set, since only a change of focus clears it. Hence the
// sheet appears on return, and leaving again closes it.
it('shows the sheet on the screen in front only', async () => {
  const sheet = () => screen.queryByText('Get started with Orvo Art');
  const focus = await show([guide('Guide')], true);
  expect(cards()).toHaveLength(0);
  focus(false);
  act(() => store.dispatch(toggleModalGuides()));
  expect(sheet()).toBeNull();
  focus(true);
  expect(sheet()).toBeTruthy();
  focus(false);
  expect(store.getState().getStartedModal.isModalGuidesOpen).toBe(false);
});
