import { DeviceEventEmitter, Dimensions, Platform, TextInput } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { act, create } from 'react-test-renderer';

import { showFocusedField, useKeyboardHeight } from './index';

jest.useFakeTimers();

const isAndroid = Platform.OS === 'android';

/** Tells the app that a keyboard covers `shown` points of the window. */
const emit = (event: string, shown: number, height = shown) => {
  // Android measures from the navigation bar; iOS includes the home indicator.
  const reported = isAndroid ? height - 48 : height;
  const frame = {
    screenX: 0,
    screenY: Dimensions.get('window').height - shown,
    width: 400,
    height: reported,
  };
  act(() => DeviceEventEmitter.emit(event, { startCoordinates: frame, endCoordinates: frame }));
};

test('the keyboard’s height reaches down to the edge of the window', () => {
  const heights: number[] = [];
  const dismiss = jest.fn();
  function Form() {
    heights.push(useKeyboardHeight(dismiss));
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
  // The keyboard of the field before.
  emit('keyboardDidHide', 0);
  expect(dismiss).not.toHaveBeenCalled();
  emit('keyboardDidShow', 300);
  expect(heights.at(-1)).toBe(300);
  emit('keyboardDidHide', 0);
  expect(heights.at(-1)).toBe(0);
  expect(dismiss).toHaveBeenCalledTimes(1);
  if (isAndroid) return;
  // An iPad with keys attached.
  emit('keyboardDidShow', 55, 400);
  expect(heights.at(-1)).toBe(55);
});

/** A list from 100 to 400, scrolled by 50, with a field 40 high. */
function focusField(top: number, contentHeight: number, parent: object) {
  const list = {
    ...{ tagName: 'RN:ScrollView', scrollTop: 50, clientHeight: 300, scrollHeight: contentHeight },
    ...{ scrollTo: jest.fn(), getBoundingClientRect: () => ({ top: 100, bottom: 400 }) },
  };
  const field = {
    parentElement: { ...parent, parentElement: list },
    getBoundingClientRect: () => ({ top, bottom: top + 40 }),
  };
  emit('keyboardDidShow', 300);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  return list.scrollTo;
}

test.each([
  ['stays where it can be seen', 200, 2000, 0, undefined],
  ['comes clear of the lower edge', 380, 2000, 0, 50 + 90],
  ['comes with what has opened below it', 300, 2000, 100, 50 + 110],
  ['stays below the upper edge', 300, 2000, 290, 50 + 176],
  ['brings the end of its form', 250, 450, 0, 50 + 100],
])('a focused field %s', (_, top, contentHeight, heightBelow, offset) => {
  const scrollTo = focusField(top, contentHeight, { tagName: 'RN:View' });
  showFocusedField(heightBelow);
  expect(scrollTo.mock.lastCall?.[0].y).toBe(offset);

  scrollTo.mockClear();
  emit('keyboardDidHide', 0);
  showFocusedField(heightBelow);
  expect(scrollTo).not.toHaveBeenCalled();
});

test('a field in a window leaves the form below alone', () => {
  const scrollTo = focusField(380, 2000, { tagName: 'RN:ModalHostView' });
  showFocusedField();
  expect(scrollTo).not.toHaveBeenCalled();
});
