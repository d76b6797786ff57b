/*
 * Draws a schedule preset as a row with two separate targets: the texts, which open the preset,
 * and a switch, which turns it on or off. They are siblings, so a press on the switch doesn't open
 * the preset as well. The row keeps no state; it shows `isEnabled` and asks the owner for the
 * opposite through `toggleSwitcher`. The switch's press, role and state are carried by the lock
 * touchable around it.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Switcher } from '@/components/controls/switcher/switcher';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { SCHEDULE_PRESET_DAYS } from '@/models/tv-settings';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface RemoteScheduleSwitcherProps {
  label: string;
  /**
   * Shown as given, without parsing or ordering: "08:00" and "17:30" appear as "08:00 - 17:30".
   */
  from: string;
  to: string;
  isEnabled: boolean;
  /**
   * Gets the negation of the state that the touchable hands back: a press on an enabled preset
   * calls it with `false`.
   */
  toggleSwitcher: (isOn: boolean) => void;
  /** Opens the preset. */
  onPress?: () => void;
  /**
   * Keys from `SCHEDULE_PRESET_DAYS`. Empty or absent leaves out the line of days altogether.
   */
  selectedDaysOfWeek?: number[];
  /** When false, a display with locked settings asks for its code before the switch changes. */
  isButton?: boolean;
}

/** One preset of a display's schedule. */
export function RemoteScheduleSwitcher({
  label,
  from,
  to,
  isEnabled,
  toggleSwitcher,
  onPress,
  selectedDaysOfWeek = [],
  isButton = true,
}: RemoteScheduleSwitcherProps) {
  const [styles, , colors] = useStyles(createStyles);
  // Also part of the spoken label, which tells apart presets of the same name at different times.
  const times = `${from} - ${to}`;
  return (
    <View style={[styles.row, isEnabled && styles.enabled]}>
      <PressableOpacity
        aria-label={`${label}, ${times}`}
        disabled={!onPress}
        onPress={onPress}
        style={styles.preset}
      >
        <View style={styles.texts}>
          <Text numberOfLines={1} ellipsizeMode="middle" style={styles.label}>
            {label}
          </Text>
          <Text style={styles.times}>{times}</Text>
          {selectedDaysOfWeek.length > 0 && <DaysList selectedDaysOfWeek={selectedDaysOfWeek} />}
        </View>
        {onPress && (
          <View style={styles.edit}>
            <Icon name="edit-1" size={vs(18)} color={colors.text} />
          </View>
        )}
      </PressableOpacity>
      <RemoteLockTouchable
        setting={!isButton}
        role="switch"
        aria-label={`${translate('controls').turnOn}: ${label}`}
        aria-checked={isEnabled}
        state={isEnabled}
        onPress={(wasOn) => toggleSwitcher(!wasOn)}
      >
        <Switcher isButton={false} value={isEnabled} />
      </RemoteLockTouchable>
    </View>
  );
}

/**
 * Lists each day of `SCHEDULE_PRESET_DAYS` in that order and highlights the chosen ones. With `[3,
 * 1]` the days with keys 1 and 3 stand out, whatever their order in the array; duplicates change
 * nothing, and a number that is no day's key is ignored.
 */
function DaysList({ selectedDaysOfWeek }: { selectedDaysOfWeek: number[] }) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.days}>
      {SCHEDULE_PRESET_DAYS.map(({ key, label }) => (
        <Text key={key} style={[styles.day, selectedDaysOfWeek.includes(key) && styles.chosenDay]}>
          {label}
        </Text>
      ))}
    </View>
  );
}

/**
 * An enabled row gets an opaque grey in the dark theme. In the light one it gets a tint with an
 * alpha of 10 in hexadecimal, 16 of 255, so the background stays visible. The edit icon's box
 * takes its width, height and radius from `vs`, with the radius half the side, to stay round on
 * other screen sizes.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(14),
      paddingHorizontal: hs(20),
      paddingVertical: vs(14),
      borderTopWidth: 1,
      borderColor: colors.separator,
    },
    enabled: { backgroundColor: isDarkTheme ? '#2C2C2C' : '#FF526C10' },
    preset: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: hs(10) },
    texts: { flex: 1, gap: vs(4) },
    label: { fontFamily: FONTS.bold, fontSize: vs(17), color: colors.title },
    times: { fontFamily: FONTS.book, fontSize: vs(15), color: colors.text },
    days: { flexDirection: 'row', gap: hs(10) },
    day: { fontFamily: FONTS.medium, fontSize: vs(14), color: colors.brightGrey },
    chosenDay: { fontFamily: FONTS.bold, color: colors.accentColor },
    edit: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(34),
      height: vs(34),
      borderRadius: vs(17),
      backgroundColor: colors.componentBackground,
    },
  });
