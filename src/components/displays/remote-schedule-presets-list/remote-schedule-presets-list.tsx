import { View } from 'react-native';

import { useRunningPreset } from '@/hooks/use-running-preset';
import type { PlayerDeviceSettings } from '@/models/display';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { PresetCard } from './preset-card';
import { getShownPresets } from './shown-presets';

interface RemoteSchedulePresetsListProps {
  /** A display of a group follows its group's schedule. */
  isInGroup?: boolean;
  /** Only the preset that runs now. */
  activeOnly?: boolean;
}

/** The schedule presets of the steered older player or group that are switched on. */
export function RemoteSchedulePresetsList({ isInGroup, activeOnly }: RemoteSchedulePresetsListProps) {
  const presets = useAppSelector(
    ({ remote }) => (remote.current.settings as PlayerDeviceSettings | undefined)?.Schedule,
  );
  const running = useRunningPreset(presets);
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
