/*
 * Draws one row with a start and an end time and reports each pick as a pair of strings. The row
 * holds no times itself: `renderTime` reads them from `data` under the keys that `isAATV` selects
 * and sends a pick to `onChange` under the same keys. The owner therefore has to merge what it
 * gets into the `data` it passes in.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { TimeInput } from '@/platform/time-input';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

type Part = number | string;

/** TV apps and older players use different keys. */
const KEYS = {
  tv: { start: ['startHour', 'startMinute'], end: ['endHour', 'endMinute'] },
  player: { start: ['StartHour', 'StartMinute'], end: ['EndHour', 'EndMinute'] },
} as const;

/**
 * Union of all eight key names. It lets `data` and `onChange` carry either spelling, and the
 * compiler doesn't check that the spelling fits `isAATV`.
 */
type TimeKeys = (typeof KEYS)['tv' | 'player']['start' | 'end'][number];

interface RemoteScheduleTimePickerProps {
  data: Partial<Record<TimeKeys, Part>>;
  /** Gets the start or the end, with two digits for hour and minute. */
  onChange: (times: Partial<Record<TimeKeys, string>>) => void;
  /** A TV app's preset. */
  isAATV?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Start and end time of a preset. */
export function RemoteScheduleTimePicker({
  data,
  onChange,
  isAATV = false,
  containerStyles,
}: RemoteScheduleTimePickerProps) {
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  const { start, end } = KEYS[isAATV ? 'tv' : 'player'];
  const { startTime, endTime } = translate('controls');

  // Reports only the time that was picked: for a TV preset, 7:05 as the end arrives as `{ endHour:
  // '07', endMinute: '05' }`, without the start. A missing hour or minute counts as 0, so an unset
  // time is passed on as midnight.
  const renderTime = ([hour, minute]: readonly [TimeKeys, TimeKeys], label: string) => (
    <TimeInput
      hour={data[hour] ?? 0}
      minute={data[minute] ?? 0}
      label={label}
      color={colors.text}
      fontSize={vs(18)}
      isDark={isDarkTheme}
      onPick={(newHour, newMinute) => onChange({ [hour]: newHour, [minute]: newMinute })}
    />
  );
  return (
    <View style={[styles.row, containerStyles]}>
      <Text style={styles.title}>{translate('titles').time}</Text>
      {renderTime(start, startTime)}
      <Text style={styles.dash}> - </Text>
      {renderTime(end, endTime)}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: vs(66),
      paddingHorizontal: hs(20),
      borderTopWidth: 1,
      borderColor: colors.separator,
    },
    title: { flex: 1, fontFamily: FONTS.medium, fontSize: vs(18), color: colors.text },
    dash: { fontFamily: FONTS.medium, fontSize: vs(18), color: colors.text },
  });
