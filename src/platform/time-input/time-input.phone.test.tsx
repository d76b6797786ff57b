import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { TimeInput } from './index';

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: () => null,
  DateTimePickerAndroid: { open: jest.fn() },
}));

test('hands on the hour and minute that were picked, with two digits each', () => {
  const onPick = jest.fn();
  let input!: ReactTestRenderer;
  act(() => {
    input = create(
      <TimeInput hour={8} minute={5} label="" color="red" fontSize={9} isDark={false} onPick={onPick} />,
    );
  });
  if (Platform.OS === 'android') act(() => input.root.find(({ props }) => props.onPress).props.onPress());
  const { onValueChange } =
    Platform.OS === 'android'
      ? jest.mocked(DateTimePickerAndroid.open).mock.calls[0][0]
      : input.root.findByType(DateTimePicker).props;
  onValueChange?.({} as never, new Date(2020, 1, 1, 7, 30));
  expect(onPick).toHaveBeenCalledWith('07', '30');
});
