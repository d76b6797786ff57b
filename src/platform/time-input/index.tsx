/** An input for a time of day. */
import { createElement, useState } from 'react';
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
  // While a part is missing, the browser reports no value. Writing the old time back would interrupt the typing.
  const [isIncomplete, setIsIncomplete] = useState(false);
  return createElement('input', {
    type: 'time',
    required: true,
    'aria-label': label,
    value: isIncomplete ? '' : `${twoDigits(hour)}:${twoDigits(minute)}`,
    onChange: ({ currentTarget }: React.ChangeEvent<HTMLInputElement>) => {
      const [newHour, newMinute] = currentTarget.value.split(':');
      setIsIncomplete(!newMinute);
      if (newMinute) onPick(newHour, newMinute);
    },
    onBlur: () => setIsIncomplete(false),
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
