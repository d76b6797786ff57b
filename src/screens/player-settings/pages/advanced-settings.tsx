/*
 * Shows the power switches and, for a single player, one further action. The switches edit the
 * settings through POWER and wait for the page's save, while the action buttons act directly on
 * the player. Which action appears depends on the current entry: none for a group, rebootDevice
 * for a Tizen player, unpairing for the others.
 */
import { rebootDevice } from '@/api/display-commands';
import { OnOffSetting } from '@/components/displays/setting-rows/on-off-setting';
import { SubsectionTitle } from '@/components/displays/setting-rows/subsection-title';
import { isTizenPlayer } from '@/models/display-platforms';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { DeviceAction } from '../device/device-action';
import { orderPlayers, unpairPlayer } from '../device/orders';
import { SettingsPage } from '../settings-page';
import { POWER } from '../settings-parts';
import { editSettings } from '../use-player-settings';

/**
 * Returns a press handler for one field. The new value comes from the settings given to the
 * updater, not from the last render, and a field that was never set counts as off, so its first
 * press writes true.
 */
const toggle = (field: 'StartOnBoot' | 'AlwaysOnMode') => () =>
  editSettings((settings) => POWER.write(settings, { [field]: !settings.PlayerControls?.[field] }));

export function AdvancedSettings() {
  const texts = translate('screens.remote.settingsScreen');
  const isTizen = useAppSelector(({ remote }) => isTizenPlayer(remote.current));
  // An entry with a devices list is a group; the actions and their heading are hidden for it.
  const isGroup = useAppSelector(({ remote }) => Boolean(remote.current.devices));
  return (
    <SettingsPage title={texts.advancedSettings.advancedSettings} part={POWER}>
      {({ PlayerControls }) => (
        <>
          <SubsectionTitle label={texts.lockAndControls.controls} />
          <OnOffSetting
            embedded
            label={texts.lockAndControls.startOnBoot}
            value={PlayerControls?.StartOnBoot}
            onChange={toggle('StartOnBoot')}
          />
          <OnOffSetting
            embedded
            label={texts.lockAndControls.alwaysOn}
            value={PlayerControls?.AlwaysOnMode}
            onChange={toggle('AlwaysOnMode')}
          />
          {!isGroup && <SubsectionTitle label={texts.advancedSettings.advancedActions} />}
          {!isGroup && isTizen && (
            <DeviceAction label={translate('buttons').exitApp} run={() => orderPlayers(rebootDevice)} />
          )}
          {!isGroup && !isTizen && <DeviceAction label={texts.forgetAccount} run={unpairPlayer} />}
        </>
      )}
    </SettingsPage>
  );
}
