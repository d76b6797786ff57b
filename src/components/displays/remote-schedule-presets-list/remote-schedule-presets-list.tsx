import { View } from 'react-native';

import { useRunningPreset } from '@/hooks/use-running-preset';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { PresetCard } from './preset-card';
import { getShownPresets } from './shown-presets';

interface RemoteSchedulePresetsListProps {
  /** Renders nothing: a display in a group follows the group's schedule. */
  isInGroup?: boolean;
  /** Shows only the preset that is running now. */
  activeOnly?: boolean;
}

/** The enabled schedule presets of the controlled older player or group. */
export function RemoteSchedulePresetsList({ isInGroup, activeOnly }: RemoteSchedulePresetsListProps) {
  const settings = useAppSelector(selectPlayerSettings);
  const presets = settings?.Schedule;
  const running = useRunningPreset(settings);
  if (!presets || isInGroup) return null;
  if (activeOnly) return running && <PresetCard preset={running} isActive />;

  const { shown, hidden } = getShownPresets(presets, running);
  return (
    <View>
      {shown.map((preset, index) => (
        <PresetCard key={`${preset.Name}-${index}`} preset={preset} isActive={preset === running} />
      ))}
      {hidden > 0 && <PresetCard customText={`${hidden} ${translate('screens.remote').moreSchedules}`} />}
    </View>
  );
}
