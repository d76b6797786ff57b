import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import type { TvSchedulePreset } from '@/models/display';
import { formatScheduleTime } from '@/models/player-schedule';
import { NavigationService } from '@/routes/navigation-service';
import { selectTvSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface AATVScheduleListProps {
  containerStyles?: StyleProp<ViewStyle>;
  itemContainerStyles?: StyleProp<ViewStyle>;
  /** Inside the menu's row that leads to the presets. */
  isFromSettings?: boolean;
}

const timesOf = ({ startHour, startMinute, endHour, endMinute }: TvSchedulePreset) =>
  `${formatScheduleTime(startHour, startMinute)} - ${formatScheduleTime(endHour, endMinute)}`;

/** The steered TV's enabled presets, with the running one highlighted. */
export function AATVScheduleList({
  containerStyles,
  itemContainerStyles,
  isFromSettings = false,
}: AATVScheduleListProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const settings = useAppSelector(selectTvSettings);
  const runningId = useAppSelector(({ remote }) => remote.status.current_status?.currentSchedule?.id);
  const presets = settings?.schedule?.filter(({ enabled }) => enabled) ?? [];
  if (!presets.length) return null;

  const { schedule, scheduleIsActivated } = translate('appleTVRemote');
  const openPresets = () => NavigationService.navigate('SchedulePresets', {});

  return (
    <View style={containerStyles}>
      {presets.map((preset) => {
        const isRunning = preset.id === runningId;
        const color = isRunning && { color: accentColor };
        const time = <Text style={[styles.time, color]}>{timesOf(preset)}</Text>;
        if (isFromSettings) {
          return (
            <View key={preset.id} style={[styles.row, itemContainerStyles]}>
              <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.name, color]}>
                {preset.name}
              </Text>
              {time}
            </View>
          );
        }
        return (
          <PressableOpacity
            key={preset.id}
            onPress={openPresets}
            style={[styles.row, styles.card, itemContainerStyles]}
          >
            <Icon name="clock-1-" size={vs(18)} color={isRunning ? accentColor : colors.dark} />
            <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.name, color]}>
              {`"${preset.name}"  ${isRunning ? scheduleIsActivated : schedule}`}
            </Text>
            {time}
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: hs(8), paddingVertical: vs(5) },
    card: { marginHorizontal: hs(20), paddingVertical: vs(8) },
    name: {
      flexShrink: 1,
      flexGrow: 1,
      fontFamily: FONTS.medium,
      fontSize: vs(14),
      color: colors.text,
    },
    time: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.text },
  });
