/*
 * Renders a form with its title, sends it keyboard events and checks both whether the title is
 * shown and which animation was asked for last. The steps build on each other: the keyboard opens,
 * closes, and opens again while the page is out of focus.
 */
import { DeviceEventEmitter, Dimensions, Keyboard } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { act, create } from 'react-test-renderer';

import { FormScreen } from '@/components/forms/form/form-screen';
import * as easedLayout from '@/platform/eased-layout';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { AuthTitle } from './auth-title';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Reads the variable on each call, so the test can change the focus halfway.
  useIsFocused: () => mockIsFocused,
}));

const screen = { width: 390, height: 844, scale: 2, fontScale: 1 };

test('a form’s title gives way to the keyboard smoothly, but not behind another page, and is back at once', async () => {
  Dimensions.set({ window: screen, screen });
  // Both spies write here, so the last request wins and an empty string means none since the
  // reset.
  let eased = '';
  jest
    .spyOn(Keyboard, 'scheduleLayoutAnimation')
    .mockImplementation(() => void (eased = 'with the keyboard'));
  jest.spyOn(easedLayout, 'easeLayout').mockImplementation(() => void (eased = 'by itself'));
  const page = (
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <AppearanceProvider>
          <FormScreen header={null}>
            <AuthTitle text="Your address" />
          </FormScreen>
        </AppearanceProvider>
      </SafeAreaInsetsContext>
    </Provider>
  );
  let form!: ReturnType<typeof create>;
  await act(async () => {
    form = create(page);
  });
  const isShown = () => JSON.stringify(form.toJSON()).includes('Your address');
  const move = (event: string, height: number) => {
    // The keyboard's top edge: 844 - 300 = 544 when open, and 844, the bottom of the screen, when
    // closed.
    const endCoordinates = { screenX: 0, screenY: 844 - height, width: 390, height };
    act(() => DeviceEventEmitter.emit(event, { duration: 250, easing: 'keyboard', endCoordinates }));
  };

  move('keyboardDidShow', 300);
  expect(isShown()).toBe(false);
  // The form follows the keyboard, too, but only one animation can run.
  expect(eased).toBe('by itself');
  eased = '';
  move('keyboardDidHide', 0);
  expect(isShown()).toBe(true);
  // The fields would slide over it.
  expect(eased).toBe('');

  // Renders nothing by itself; the next keyboard event does, and that render reads the new value.
  mockIsFocused = false;
  move('keyboardDidShow', 300);
  expect(isShown()).toBe(true);
  expect(eased).toBe('with the keyboard');
  await act(async () => form.unmount());
});
