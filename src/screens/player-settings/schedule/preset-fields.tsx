/*
 * Shows the inputs of a preset and turns each interaction into a partial change of the parent's
 * draft. Most inputs pass one field on directly. Times, volume and channel need more: a time also
 * updates its combined moment, a volume may ask to turn on the volume switch, and the channel
 * button depends on which channels exist. Nothing is saved here.
 */
import { LockedSwitch } from '@/components/displays/setting-rows/locked-switch';
import { PercentSlider } from '@/components/displays/setting-rows/percent-slider';
import { RemoteScheduleNameInput } from '@/components/displays/setting-rows/schedule-name-input';
import { RemoteScheduleTimePicker } from '@/components/displays/setting-rows/schedule-time-picker';
import { SettingsRadioButton } from '@/components/displays/setting-rows/settings-radio-button';
import type { ContentFolder, PlayerSchedulePreset } from '@/models/display';
import { getPresetChannel, toggleChannel, toMoment } from '@/models/player-preset';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';

import { ChannelsHeader } from './channels-header';

interface PresetFieldsProps {
  preset: PlayerSchedulePreset;
  /**
   * The preset without the draft's edits; its volume is what cancelling the volume question
   * returns to.
   */
  stored: PlayerSchedulePreset;
  change: (fields: Partial<PlayerSchedulePreset>) => void;
  /** The channels to choose from. */
  channels: ContentFolder[];
  /**
   * Whether the volume switch is on or was turned on in this editor.
   */
  isVolumeOn: boolean;
  turnVolumeOn: () => void;
  isListOpen: boolean;
  setIsListOpen: (isOpen: boolean) => void;
}

/** All fields of a preset; the list of channels follows below. */
export function PresetFields({
  preset,
  stored,
  change,
  channels,
  isVolumeOn,
  turnVolumeOn,
  isListOpen,
  setIsListOpen,
}: PresetFieldsProps) {
  const texts = translate('screens.remote.settingsScreen.schedulePresets').editSchedule;
  const { Name, IsChecked, HdmiOff, ChannelsAreChecked } = preset;
  const channel = getPresetChannel(preset);

  // Keeps StartTime or EndTime in step with the hour and minute fields. For a preset from 8:30, a
  // change to StartHour 9 alone gives toMoment(9, 30), as the minute comes from the preset. A
  // change of the start must contain StartHour, since its presence decides which moment is
  // rebuilt.
  const setTime = (times: Partial<PlayerSchedulePreset>) => {
    const { StartHour, StartMinute, EndHour, EndMinute } = { ...preset, ...times };
    const moment =
      'StartHour' in times
        ? { StartTime: toMoment(StartHour, StartMinute) }
        : { EndTime: toMoment(EndHour, EndMinute) };
    change({ ...times, ...moment });
  };
  // The draft takes the volume before the question is asked. With 40 stored and 70 chosen,
  // cancelling returns to 40, while turning the volume on keeps 70 and stops further questions.
  const setVolume = (Volume: number) => {
    change({ Volume });
    if (isVolumeOn) return;
    const { oops, volumeIsOff } = translate('alerts');
    const { cancel, turnOn } = translate('buttons');
    systemAlert(oops, volumeIsOff, [
      { text: cancel, style: 'destructive', onPress: () => change({ Volume: stored.Volume }) },
      { text: turnOn, onPress: turnVolumeOn },
    ]);
  };
  // The first channel is offered as the default, or undefined if there is none. An empty result
  // means that nothing can change, so the user gets a toast instead of a press without effect.
  const pressChannel = () => {
    const fields = toggleChannel(preset, channels[0]?.id);
    if (Object.keys(fields).length) change(fields);
    else showShortToast(translate('alerts').nothingFound);
  };

  return (
    <>
      <RemoteScheduleNameInput value={Name} onChangeText={(text) => change({ Name: text })} />
      <LockedSwitch
        title={texts.enabled}
        value={IsChecked}
        onChange={(isOn) => change({ IsChecked: isOn })}
      />
      <RemoteScheduleTimePicker data={preset} onChange={setTime} />
      <PercentSlider
        label={texts.brightness}
        value={preset.Brightness}
        onChange={(Brightness) => change({ Brightness })}
      />
      <PercentSlider label={texts.volume} value={preset.Volume} onChange={setVolume} />
      <SettingsRadioButton
        label={texts.sleepMode}
        isChecked={HdmiOff}
        onPress={() => change({ HdmiOff: !HdmiOff })}
      />
      <SettingsRadioButton
        label={ChannelsAreChecked ? texts.scheduledChannelOrSet : texts.playChannelOrSet}
        isChecked={ChannelsAreChecked && channel !== undefined}
        onPress={pressChannel}
      />
      {ChannelsAreChecked && (
        <ChannelsHeader
          selected={channel === undefined ? null : channels.find(({ id }) => id === channel)}
          isOpen={isListOpen}
          setIsOpen={setIsListOpen}
        />
      )}
    </>
  );
}
