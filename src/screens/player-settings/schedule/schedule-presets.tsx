/*
 * Lists the presets of the schedule with a switch for each and a button to add one. Switching and
 * adding change the edited settings through editPresets, while a press on a row opens the editor
 * for the preset at that index. The index is a preset's only identity here, so it serves as the
 * key, the target of the switch and the navigation parameter.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteScheduleSwitcher } from '@/components/displays/setting-rows/schedule-switcher';
import type { PlayerSchedulePreset } from '@/models/display';
import { addPreset } from '@/models/player-preset';
import { easeLayout } from '@/platform/eased-layout';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { SettingsPage } from '../settings-page';
import { SCHEDULE } from '../settings-parts';
import { editSettings } from '../use-player-settings';
import { mayRun } from './may-run';

/**
 * Treats a missing schedule as empty, so that the edit function can rely on an array.
 */
const editPresets = (edit: (presets: PlayerSchedulePreset[]) => PlayerSchedulePreset[]) =>
  editSettings((settings) => ({ ...settings, Schedule: edit(settings.Schedule ?? []) }));

/** Daily schedule of an older player or group. */
export function SchedulePresets() {
  const [styles, accentColor] = useStyles(createStyles);

  // Looks the preset up in the list being edited, not the one last rendered, and flips the value
  // found there.
  const toggle = (place: number) =>
    editPresets((presets) => {
      const { IsChecked } = presets[place];
      // Only switching on is checked for overlaps; switching off is always allowed. On a refusal,
      // mayRun has already shown the toast, and the same array goes back unchanged.
      if (!IsChecked && !mayRun(presets, place)) return presets;
      // Copies just the preset that changes. With three presets and place 1, those at 0 and 2 stay
      // the same objects.
      return presets.map((preset, index) =>
        index === place ? { ...preset, IsChecked: !IsChecked } : preset,
      );
    });
  const add = () => {
    easeLayout();
    editPresets(addPreset);
  };

  return (
    <SettingsPage
      title={translate('screens.remote.settingsScreen.schedulePresets').schedulePresets}
      part={SCHEDULE}
    >
      {({ Schedule: presets = [] }) => (
        <>
          {presets.map((preset, place) => (
            <RemoteScheduleSwitcher
              // By index: presets have no id, and names can repeat.
              key={place}
              label={preset.Name}
              from={`${preset.StartHour}:${preset.StartMinute}`}
              to={`${preset.EndHour}:${preset.EndMinute}`}
              isEnabled={preset.IsChecked}
              toggleSwitcher={() => toggle(place)}
              onPress={() => NavigationService.navigate('EditSchedulePreset', { presetIndex: place })}
            />
          ))}
          <PressableOpacity onPress={add} style={styles.add}>
            <Icon name="plus" size={26} color={accentColor} />
            <Text style={styles.addText}>{translate('buttons').addnNewSchedulePreset}</Text>
          </PressableOpacity>
        </>
      )}
    </SettingsPage>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    add: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 20 },
    addText: { fontFamily: FONTS.bold, fontSize: 16, color: colors.accentColor },
  });
