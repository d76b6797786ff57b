import { DeviceEventEmitter, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { act, create } from 'react-test-renderer';

import { useKeyboardHeight } from './index';

test('the keyboard’s height reaches down to the edge of the window', () => {
  const heights: number[] = [];
  function Form() {
    heights.push(useKeyboardHeight());
    return null;
  }
  const insets = { top: 24, right: 0, bottom: 48, left: 0 };
  act(
    () =>
      void create(
        <SafeAreaInsetsContext value={insets}>
          <Form />
        </SafeAreaInsetsContext>,
      ),
  );
  // Android measures from the navigation bar; iOS includes the home indicator.
  const height = Platform.OS === 'android' ? 252 : 300;
  const coordinates = { screenX: 0, screenY: 500, width: 400, height };
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: coordinates }));
  expect(heights.at(-1)).toBe(300);
  act(() => DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates: coordinates }));
  expect(heights.at(-1)).toBe(0);
});
