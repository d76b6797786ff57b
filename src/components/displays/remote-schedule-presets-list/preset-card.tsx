/*
 * Draws one pressable row with a clock icon, holding either a preset's name and its start and end
 * times, or a plain text. Both kinds lead to the same screen, so the row that counts the left-out
 * presets also opens the list. `isActive` colours the icon, the text and the times with the accent
 * colour and adds a word to the text.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import type { PlayerSchedulePreset } from '@/models/display';
import { formatScheduleTime } from '@/models/player-schedule';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface PresetCardProps {
  /**
   * Wins over `customText` when both are given.
   */
  preset?: PlayerSchedulePreset;
  /** Text shown instead of a preset. */
  customText?: string;
  /**
   * For a row with `customText` it colours only the icon.
   */
  isActive?: boolean;
}

/** A schedule preset on one line. A press opens the list of all presets. */
export function PresetCard({ preset, customText, isActive = false }: PresetCardProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { schedule, isActivated } = translate('screens.remote');
  // False when inactive, which React Native skips in a style array. Placed last, it overrides the
  // text colour of `styles.text` and `styles.time`.
  const accent = isActive && { color: accentColor };

  return (
    <PressableOpacity onPress={() => NavigationService.navigate('SchedulePresets', {})} style={styles.card}>
      <Icon name="clock-1-" size={26} color={isActive ? accentColor : colors.icon} />
      {preset ? (
        <>
          <Text numberOfLines={1} style={[styles.text, accent]}>
            <Text style={styles.name}>{preset.Name}</Text>
            {` ${schedule} ${isActive ? isActivated : ''}`}
          </Text>
          <Text style={[styles.time, accent]}>
            {formatScheduleTime(preset.StartHour, preset.StartMinute)} -{' '}
            {formatScheduleTime(preset.EndHour, preset.EndMinute)}
          </Text>
        </>
      ) : (
        <Text style={styles.text}>{customText}</Text>
      )}
    </PressableOpacity>
  );
}

/**
 * `text` takes the width left over, so a long name is cut while the times stay whole. `name` sets
 * its own colour, so the name stays red inside an active, accented line.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: 44,
      paddingHorizontal: 14,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    text: { flex: 1, fontFamily: FONTS.book, fontSize: 15, color: colors.text },
    name: { fontFamily: FONTS.bold, color: isDarkTheme ? colors.lightRed : colors.red },
    time: { fontFamily: FONTS.book, fontSize: 15, color: colors.text },
  });
