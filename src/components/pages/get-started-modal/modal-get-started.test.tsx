import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { readPublishedFile } from '@/api/configuration-files';
import { logActOnGetStarted } from '@/messaging/analytics/account-events';
import { MODAL_KEYS, type ModalKey } from '@/models/modal-keys';
import { NavigationService } from '@/routes/navigation-service';
import { setDiscoverLayout } from '@/store/layouts';
import { openModal } from '@/store/modals';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';
import { AppearanceProvider } from '@/theme/appearance';

import { ModalGetStarted } from './modal-get-started';

jest.mock('@/api/configuration-files');
jest.mock('@/messaging/analytics/account-events');

const { FIRST_TIME_UX, UNAUTH_FIRST_TIME_UX, QR_READER } = MODAL_KEYS;
const TIP = { relatesToKey: 'menu', priority: 1 };
const METRICS = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const slides = (...titles: string[]) => titles.map((title) => ({ title, iconName: 'display' }));
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const openedModal = () => store.getState().modals.openedModal;
const areGuidesOpen = () => store.getState().getStartedModal.isModalGuidesOpen;
const told = () => jest.mocked(logActOnGetStarted).mock.calls.map(([step]) => Object.values(step));

/** Drags the slides past their end, which sends several scroll events. */
function pull(slideTitle: HTMLElement) {
  let list = slideTitle;
  while (!getComputedStyle(list).overflowX.includes('auto')) list = list.parentElement as HTMLElement;
  Object.defineProperties(list, { scrollWidth: { value: 800 }, offsetWidth: { value: 400 } });
  act(() => {
    for (const scrollLeft of [410, 430, 450]) {
      list.scrollLeft = scrollLeft;
      fireEvent.scroll(list);
      jest.advanceTimersByTime(20);
    }
  });
}

const standAt = (routeName: string) =>
  jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key: routeName, routeName });

async function start(routeName: string) {
  standAt(routeName);
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <Provider store={store}>
        <AppearanceProvider>
          <ModalGetStarted />
        </AppearanceProvider>
      </Provider>
    </SafeAreaProvider>,
  );
  await wait(0);
}

const open = (...keys: ModalKey[]) => act(() => keys.forEach((key) => store.dispatch(openModal(key))));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  localStorage.clear();
  store.dispatch(reset());
  store.dispatch(setUserData({ id: 7 }));
  jest
    .mocked(readPublishedFile)
    .mockResolvedValueOnce({ tooltips: [TIP], maxTooltipsToShowPerSession: 3 })
    .mockResolvedValueOnce({ slides: slides('One', 'Two'), landingPageSlides: slides('Welcome') });
});
afterEach(() => jest.useRealTimers());

it('leads a newcomer through the slides, remembers it and tells how far they got', async () => {
  await start('Landing');
  open(FIRST_TIME_UX, QR_READER);
  press('Next');
  press('Previous');
  press('Next');
  press('Done');

  expect(openedModal()).toBe(QR_READER);
  expect(localStorage.getItem('get_started_7')).toBe('true');
  expect(told()).toEqual([
    ['Next', 2, 100],
    ['Previous', 1, 100],
    ['Next', 2, 100],
    ['Close', 2, 100],
  ]);
  await wait(1000);
  expect(areGuidesOpen()).toBe(false);
  expect(store.getState().tooltips.tooltipsToShow).toEqual([TIP]);
});

it('goes over into the guides at Home, once for each pull past the end', async () => {
  store.dispatch(setDiscoverLayout([[{ type: 'how-to-carousel' }], {}]));
  await start('Landing');
  open(FIRST_TIME_UX);
  press('Close');
  standAt('Home');
  open(FIRST_TIME_UX, FIRST_TIME_UX, QR_READER);
  pull(screen.getByText('One'));
  await wait(100);
  expect(areGuidesOpen()).toBe(true);
  expect(localStorage.getItem('get_started_7')).toBeNull();
  expect(openedModal()).toBe(FIRST_TIME_UX);
  press('Close');
  expect(openedModal()).toBe(QR_READER);
});

it('has slides of its own for visitors', async () => {
  await start('Landing');
  open(UNAUTH_FIRST_TIME_UX);
  expect(screen.getByText('Welcome')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Previous' })).toBeNull();
  press('Done');
  expect(openedModal()).toBeNull();
});

it('makes way when its files do not arrive', async () => {
  jest.mocked(readPublishedFile).mockReset().mockRejectedValue(new Error('offline'));
  open(FIRST_TIME_UX, QR_READER);
  await start('Landing');
  expect(openedModal()).toBe(QR_READER);
});
