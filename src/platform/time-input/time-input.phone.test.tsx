/*
 * Checks the native `TimeInput` through the props of its mocked picker: the time that goes in and
 * the one that comes out both count in UTC. Android hands the props to `open` after a press, iOS
 * to the rendered component.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { TimeInput } from './index';

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: () => null,
  DateTimePickerAndroid: { open: jest.fn() },
}));

test('shows the time and hands on what was picked, whatever the time zones of phone and app', () => {
  const onPick = jest.fn();
  let input!: ReactTestRenderer;
  act(() => {
    input = create(
      <TimeInput hour={8} minute={5} label="" color="red" fontSize={9} isDark={false} onPick={onPick} />,
    );
  });
  if (Platform.OS === 'android') act(() => input.root.find(({ props }) => props.onPress).props.onPress());
  const { value, timeZoneName, onValueChange } =
    Platform.OS === 'android'
      ? jest.mocked(DateTimePickerAndroid.open).mock.calls[0][0]
      : input.root.findByType(DateTimePicker).props;
  // `toISOString` gives UTC, and its characters 11 to 15 are the hours and minutes.
  expect([value.toISOString().slice(11, 16), timeZoneName]).toEqual(['08:05', 'GMT']);
  onValueChange?.({} as never, new Date('2020-02-01T07:30Z'));
  expect(onPick).toHaveBeenCalledWith('07', '30');
});
