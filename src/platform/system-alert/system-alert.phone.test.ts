/*
 * Checks what reaches React Native's `Alert.alert`, which is stubbed: first its `cancelable`
 * option, then the moment of the call. The second test sets the app's state by hand and calls the
 * registered listener itself.
 */
import { Alert, AppState, Platform } from 'react-native';

import { systemAlert } from '.';

test("Android's back key closes notices, and answers no question", () => {
  const show = jest.spyOn(Alert, 'alert').mockReturnValue();
  systemAlert('Done');
  systemAlert('Done', '', [{ text: 'OK' }]);
  // A single button with an `onPress` is no mere notice: this call expects false, like the one
  // with two buttons.
  systemAlert('Outdated', '', [{ text: 'Update', style: 'cancel', onPress: jest.fn() }]);
  systemAlert('Oops', '', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Go on', onPress: jest.fn() },
  ]);
  expect(show.mock.calls.map(([, , , options]) => options?.cancelable)).toEqual([true, true, false, false]);
});

test('Android shows an alert of the background once the app is seen, as it would be lost', async () => {
  const show = jest.spyOn(Alert, 'alert').mockReset();
  const listen = jest.mocked(AppState.addEventListener);
  AppState.currentState = 'background';
  systemAlert('Done');
  const isAndroid = Platform.OS === 'android';
  expect(show).toHaveBeenCalledTimes(isAndroid ? 0 : 1);
  if (isAndroid) listen.mock.lastCall?.[1]('active');
  await Promise.resolve();
  expect(show).toHaveBeenCalledTimes(1);
});
