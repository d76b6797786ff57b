import { Alert } from 'react-native';

import { systemAlert } from '.';

test("Android's back key closes notices, and answers no question", () => {
  const show = jest.spyOn(Alert, 'alert').mockReturnValue();
  systemAlert('Done');
  systemAlert('Done', '', [{ text: 'OK' }]);
  systemAlert('Outdated', '', [{ text: 'Update', style: 'cancel', onPress: jest.fn() }]);
  systemAlert('Oops', '', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Go on', onPress: jest.fn() },
  ]);
  expect(show.mock.calls.map(([, , , options]) => options?.cancelable)).toEqual([true, true, false, false]);
});
