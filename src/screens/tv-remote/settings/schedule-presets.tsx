/*
 * Lists the presets of the TV's schedule, each with a switch, and adds new ones. Changes are
 * handed to save as functions that turn one list of presets into another, not as finished lists,
 * so they can be applied to a newer list than the one on screen. Switching is first tried on the
 * shown list, while a press on a preset opens its edit page by id.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { RemoteScheduleSwitcher } from '@/components/displays/setting-rows/schedule-switcher';
import type { TvSchedulePreset } from '@/models/display';
import { formatScheduleTime } from '@/models/player-schedule';
import { easeLayout } from '@/platform/eased-layout';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { addingPreset, changingPreset, isPresetForSaveValid } from './preset-rules';
import { TvSettingsPage } from './settings-page';
import { useSaveSetting, useTvSettings } from './use-settings';

/** The TV's weekly schedule. */
export function SchedulePresets() {
  const [styles, accentColor] = useStyles(createStyles);
  // Without settings or a schedule there are no rows, and the add button still shows.
  const presets = useTvSettings()?.schedule ?? [];
  const { isSaving, save } = useSaveSetting();

  const toggle = (id: TvSchedulePreset['id'], enabled: boolean) => {
    // No opened preset is passed, so the edit compares with the list's own entry and writes just
    // the switch and the time of the change.
    const edit = changingPreset(id, { enabled });
    // The edit returns a new list, so trying it here doesn't touch the presets on screen. If the
    // result has a fault, the check shows a toast and nothing is saved. The time of the change was
    // fixed when the edit was created, so applying it again gives the same one.
    if (isPresetForSaveValid(edit(presets), id)) void save('schedule', edit);
  };
  const add = () => {
    easeLayout();
    // Needs no check beforehand: the new preset runs from 0:00 to 1:00 every day, and the edit
    // itself turns it off if that overlaps another.
    void save('schedule', addingPreset());
  };

  return (
    <TvSettingsPage
      title={translate('appleTVRemote').settingsScreen.schedulePresets.title}
      loading={isSaving}
    >
      {presets.map((preset) => (
        <RemoteScheduleSwitcher
          key={`schedule-${preset.id}`}
          isButton={false}
          label={preset.name}
          from={formatScheduleTime(preset.startHour, preset.startMinute)}
          to={formatScheduleTime(preset.endHour, preset.endMinute)}
          selectedDaysOfWeek={preset.daysOfWeek}
          isEnabled={preset.enabled}
          toggleSwitcher={(isOn) => toggle(preset.id, isOn)}
          onPress={() => NavigationService.navigate('EditSchedulePreset', { presetID: preset.id })}
        />
      ))}
      <RemoteLockTouchable setting onPress={add} style={styles.add}>
        <Icon name="plus" size={vs(20)} color={accentColor} />
        <Text style={styles.addText}>{translate('buttons').addnNewSchedulePreset}</Text>
      </RemoteLockTouchable>
    </TvSettingsPage>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    add: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: hs(8),
      padding: hs(20),
      borderTopWidth: 1,
      borderColor: colors.separator,
    },
    addText: { fontFamily: FONTS.bold, fontSize: vs(16), color: colors.accentColor },
  });
