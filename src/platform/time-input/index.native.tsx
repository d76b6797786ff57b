import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform, Pressable, Text } from 'react-native';

import { FONTS } from '@/assets/fonts/families';

import type { TimeInputProps } from './index';
import { twoDigits } from './two-digits';

export type { TimeInputProps };

export function TimeInput({ hour, minute, label, color, fontSize, isDark, onPick }: TimeInputProps) {
  // In UTC, since after a journey the app's own time zone can differ from the picker's until the app restarts. With the
  // current date, as iOS ignores the moment 0.
  const value = new Date();
  value.setUTCHours(Number(hour), Number(minute), 0, 0);
  const picker = {
    value,
    mode: 'time' as const,
    timeZoneName: 'GMT',
    onValueChange: (_event: unknown, picked: Date) =>
      onPick(twoDigits(picked.getUTCHours()), twoDigits(picked.getUTCMinutes())),
  };
  if (Platform.OS === 'ios') {
    return (
      <DateTimePicker
        {...picker}
        display="compact"
        // Shows 24 hours, as schedules do everywhere else, also on phones set to 12.
        locale="en_GB"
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
