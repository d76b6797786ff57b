/*
 * Picks the weekdays of a preset, with one switch for the whole week and a checkbox for each day.
 * It keeps no state: whether every day is on is worked out from the days passed in, and each press
 * hands a complete new selection to onChange. The checkboxes show only while at least one day is
 * missing, so choosing the last missing day turns the switch on and hides them.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { OnOffSwitcher } from '@/components/controls/switcher/on-off-switcher';
import { SCHEDULE_PRESET_DAYS } from '@/models/tv-settings';
import { easeLayout } from '@/platform/eased-layout';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface RemoteScheduleDaysPickerProps {
  /** 1 (Monday) to 7 (Sunday), in the order in which they were picked. */
  days: number[];
  onChange: (days: number[]) => void;
}

/**
 * The switch passes this same array to onChange, so a receiver must copy it before sorting or
 * changing it in place.
 */
const ALL_DAYS = SCHEDULE_PRESET_DAYS.map(({ key }) => key);

/** For screen readers: the one-letter labels are ambiguous. */
const nameOf = (day: number) =>
  // 1 January 2024 was a Monday.
  new Date(2024, 0, day).toLocaleDateString('en-US', { weekday: 'long' });

export function RemoteScheduleDaysPicker({ days, onChange }: RemoteScheduleDaysPickerProps) {
  const [styles] = useStyles(createStyles);
  const texts = translate('appleTVRemote').settingsScreen.schedulePresets;
  // Checks for membership only, so the order in which the days were picked doesn't matter: [7, 1,
  // 2, 3, 4, 5, 6] is every day too.
  const isEveryDay = ALL_DAYS.every((day) => days.includes(day));
  const toggleAll = () => {
    easeLayout();
    // Switching off keeps the first day. The earlier selection isn't remembered, and one day is
    // enough to make isEveryDay false and bring up the checkboxes without leaving the preset with
    // no day.
    onChange(isEveryDay ? ALL_DAYS.slice(0, 1) : ALL_DAYS);
  };
  return (
    <>
      <OnOffSwitcher title={texts.repeatEveryDay} value={isEveryDay} onChange={toggleAll} />
      {!isEveryDay && (
        <View style={styles.picker}>
          <Text style={styles.title}>{texts.selectSpecificDays}</Text>
          <View style={styles.days}>
            {SCHEDULE_PRESET_DAYS.map(({ key, label }) => {
              // A press builds a new array and leaves the given one as it is. With [1, 3],
              // pressing 2 gives [1, 3, 2], because new days go to the end, and pressing 1 gives
              // [3].
              const isChosen = days.includes(key);
              return (
                <PressableOpacity
                  key={key}
                  role="checkbox"
                  aria-checked={isChosen}
                  aria-label={nameOf(key)}
                  hitSlop={10}
                  onPress={() => onChange(isChosen ? days.filter((day) => day !== key) : [...days, key])}
                  style={[styles.day, isChosen && styles.chosen]}
                >
                  <Text style={[styles.letter, isChosen && styles.chosenLetter]}>{label}</Text>
                </PressableOpacity>
              );
            })}
          </View>
        </View>
      )}
    </>
  );
}

/**
 * The day circles have fixed sizes, not scaled ones. Each is 36 wide, and the hitSlop of 10 on
 * every side widens its touch area to 56.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    picker: { gap: vs(14), paddingHorizontal: hs(20), paddingBottom: vs(20) },
    title: { fontFamily: FONTS.medium, fontSize: vs(16), color: colors.text },
    days: { flexDirection: 'row', justifyContent: 'space-between', maxWidth: 400 },
    day: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 36,
      height: 36,
      borderRadius: 18,
      backgroundColor: colors.componentBackground,
    },
    chosen: { backgroundColor: colors.accentColor },
    letter: { fontFamily: FONTS.medium, fontSize: 16, color: colors.text },
    chosenLetter: { color: colors.whiteText },
  });
