/** An input for a time of day. */
import { createElement } from 'react';
import type { ColorValue } from 'react-native';

import { FONTS } from '@/assets/fonts/families';

import { twoDigits } from './two-digits';

export interface TimeInputProps {
  hour: number | string;
  minute: number | string;
  label: string;
  color: ColorValue;
  fontSize: number;
  isDark: boolean;
  /** Two digits each: "07", "05". */
  onPick: (hour: string, minute: string) => void;
}

export function TimeInput({ hour, minute, label, color, fontSize, isDark, onPick }: TimeInputProps) {
  return createElement('input', {
    type: 'time',
    required: true,
    'aria-label': label,
    value: `${twoDigits(hour)}:${twoDigits(minute)}`,
    onChange: ({ currentTarget }: React.ChangeEvent<HTMLInputElement>) => {
      const [newHour, newMinute] = currentTarget.value.split(':');
      // The value is empty while the input is incomplete.
      if (newMinute) onPick(newHour, newMinute);
    },
    style: {
      padding: '6px 8px',
      border: 0,
      borderRadius: 6,
      background: 'transparent',
      color,
      colorScheme: isDark ? 'dark' : 'light',
      fontFamily: FONTS.medium,
      fontSize,
    },
  });
}
