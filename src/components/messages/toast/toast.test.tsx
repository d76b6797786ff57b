import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { TOAST_TYPES } from '@/alerts/toast-types';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { showNextToast, showToast } from '@/store/toast';
import { AppearanceProvider } from '@/theme/appearance';
import { createChannel } from '@/view-models/testing/records';

import { Toast } from './toast';

const METRICS = {
  frame: { x: 0, y: 0, width: 414, height: 896 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** Nothing renders before the end. */
const waitBusy = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const wait = (ms: number) => {
  for (let passed = 0; passed < ms; passed += 50) waitBusy(50);
};
const shown = () => store.getState().toast.currentToast?.text;

beforeEach(() => {
  jest.useFakeTimers();
  while (store.getState().toast.currentToast) store.dispatch(showNextToast());
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <Provider store={store}>
        <AppearanceProvider>
          <Toast />
        </AppearanceProvider>
      </Provider>
    </SafeAreaProvider>,
  );
});
afterEach(() => jest.useRealTimers());

const raise = (text: string, options = {}) => act(() => store.dispatch(showToast({ text, ...options })));

it('leaves by itself after its time, unless it must stay', () => {
  raise('short');
  wait(5000);
  expect(shown()).toBe('short');
  wait(450);
  expect(shown()).toBeUndefined();

  raise('stays', { disableAutoHide: true });
  wait(60_000);
  expect(shown()).toBe('stays');
});

it('is pushed out by a newer one; of a burst the last stays', () => {
  ['one', 'two', 'three'].forEach((text) => raise(text));
  expect(shown()).toBe('one');
  wait(1200);
  expect(shown()).toBe('three');
  wait(2000);
  expect(shown()).toBe('three');
});

it('leaves at its cross', () => {
  raise('first');
  wait(1000);
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(shown()).toBe('first');
  wait(450);
  expect(shown()).toBeUndefined();
});

it('loses no new one to the slides of a closed one that end while the app is busy', () => {
  raise('first');
  wait(1000);
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  wait(100);
  raise('second');
  waitBusy(1000);
  expect(shown()).toBe('second');
});

it.each([
  ['AC', 'Devozor'],
  ['CT', 'Catalog'],
] as const)('opens the page for a channel of the type %s', (type, route) => {
  const push = jest.spyOn(NavigationService, 'push').mockReturnValue(undefined);
  raise('Blue', { type: TOAST_TYPES.ART_TOUR, artcast: createChannel({ type }) });
  wait(1000);
  fireEvent.click(screen.getByText('Blue'));
  expect(push).toHaveBeenCalledWith(route, expect.anything());
});
