import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { pushNotificationHandler } from '@/messaging/notices/notice-taps';
import type { PushMessage } from '@/models/push-message';
import { showNotification } from '@/store/notification';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { NotificationToast } from './notification-toast';

jest.mock('@/messaging/notices/notice-taps', () => ({ pushNotificationHandler: jest.fn() }));

const FRAME = { x: 0, y: 0, width: 414, height: 896 };
const INSETS = { top: 0, left: 0, right: 0, bottom: 0 };

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const arrive = (title: string) => act(() => store.dispatch(showNotification({ title } as PushMessage)));
const shown = () => screen.queryByRole('alert')?.textContent;
const cross = () => screen.getByRole('button', { name: 'Close' });

beforeAll(() => {
  jest.useFakeTimers();
});
beforeEach(() => {
  render(
    <SafeAreaFrameContext value={FRAME}>
      <SafeAreaInsetsContext value={INSETS}>
        <Provider store={store}>
          <AppearanceProvider>
            <NotificationToast />
          </AppearanceProvider>
        </Provider>
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>,
  );
});

test('a notification that arrives while another one is being opened is neither held nor closed with it', async () => {
  let endOpening!: () => void;
  jest.mocked(pushNotificationHandler).mockReturnValue(new Promise((resolve) => (endOpening = resolve)));
  arrive('first');
  await wait(1000);
  fireEvent.click(screen.getByText('first'));
  arrive('second');
  await wait(1000);
  expect(cross().getAttribute('aria-disabled')).toBeNull();
  endOpening();
  await wait(1000);
  expect(shown()).toContain('second');
  fireEvent.click(cross());
  await wait(1000);
  expect(shown()).toBeUndefined();
});

test('a notification that arrives while another one is being closed is shown', async () => {
  arrive('third');
  await wait(1000);
  arrive('fourth');
  fireEvent.click(cross());
  await wait(1000);
  expect(shown()).toContain('fourth');
});
