/*
 * Chooses between the device's own time zone and a fixed offset. The two radio buttons set
 * IsChecked, and the list of offsets is shown only while it is true. Edits pass through
 * setTimeZone, which merges them into the edited settings, while the last saved settings are
 * needed just for going back to the device's zone.
 */
import { LabelValueDropDown } from '@/components/displays/setting-rows/label-value-drop-down';
import { SettingsRadioButton } from '@/components/displays/setting-rows/settings-radio-button';
import type { PlayerDeviceSettings } from '@/models/display';
import { translate } from '@/strings/translate';

import { SettingsPage } from '../settings-page';
import { TIME_ZONE } from '../settings-parts';
import { editSettings, usePlayerSettings } from '../use-player-settings';
import { TIME_ZONES } from './time-zones';

type TimeZone = PlayerDeviceSettings['DateAndTime']['TimeZone'];

/**
 * Merges into the zone read at the time of the edit, so that switching to a specific zone keeps
 * the offset already there.
 */
const setTimeZone = (fields: Partial<TimeZone>) =>
  editSettings((settings) =>
    TIME_ZONE.write(settings, { ...TIME_ZONE.read(settings), ...fields } as TimeZone),
  );

export function TimeZoneSettings() {
  const { saved } = usePlayerSettings();
  const texts = translate('screens.remote.settingsScreen.timeZoneSettings');
  // With '+01:00' saved and '+09:00' picked since, this puts '+01:00' back along with IsChecked
  // false. Without a saved zone, the edited offset stays as it is.
  const followDevice = () => {
    const zone = saved && TIME_ZONE.read(saved);
    // Restores the saved offset, which would otherwise count as an edit.
    setTimeZone({ IsChecked: false, ...(zone && { Offset: zone.Offset }) });
  };
  return (
    <SettingsPage title={texts.timeZoneSettings} part={TIME_ZONE}>
      {(edited) => {
        // Without a stored zone, the device's zone counts as chosen and the list stays hidden.
        const { IsChecked = false, Offset } = TIME_ZONE.read(edited) ?? {};
        return (
          <>
            <SettingsRadioButton
              label={texts.useDeviceTimeZone}
              isChecked={!IsChecked}
              onPress={followDevice}
            />
            <SettingsRadioButton
              label={texts.useSpecificTimeZone}
              isChecked={IsChecked}
              onPress={() => setTimeZone({ IsChecked: true })}
            />
            {IsChecked && (
              <LabelValueDropDown
                nested
                leftAlign
                aria-label={texts.useSpecificTimeZone}
                options={TIME_ZONES}
                selected={Offset}
                selectedText={TIME_ZONES.find(({ key }) => key === Offset)?.label}
                onChange={(key) => setTimeZone({ Offset: key })}
              />
            )}
          </>
        );
      }}
    </SettingsPage>
  );
}
