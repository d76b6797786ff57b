import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform, Pressable, Text } from 'react-native';

import { FONTS } from '@/assets/fonts/families';

import type { TimeInputProps } from './index';
import { twoDigits } from './two-digits';

export type { TimeInputProps };

export function TimeInput({ hour, minute, label, color, fontSize, isDark, onPick }: TimeInputProps) {
  const value = new Date();
  value.setHours(Number(hour), Number(minute), 0, 0);
  const picker = {
    value,
    mode: 'time' as const,
    onValueChange: (_event: unknown, picked: Date) =>
      onPick(twoDigits(picked.getHours()), twoDigits(picked.getMinutes())),
  };
  if (Platform.OS === 'ios') {
    return (
      <DateTimePicker
        {...picker}
        display="compact"
        themeVariant={isDark ? 'dark' : 'light'}
        accessibilityLabel={label}
      />
    );
  }
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={10}
      onPress={() => DateTimePickerAndroid.open({ ...picker, is24Hour: true })}
    >
      <Text maxFontSizeMultiplier={1.25} style={{ color, fontSize, fontFamily: FONTS.medium }}>
        {`${twoDigits(hour)}:${twoDigits(minute)}`}
      </Text>
    </Pressable>
  );
}
