import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import type { PlayerDeviceSettings } from '@/models/display';
import { hasEdits } from '@/models/settings-edits';
import { systemAlert } from '@/platform/system-alert';
import { setTempDeviceContent, setTempSettings } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { hasContentEdits } from './unsaved-settings';

/** Says that edits of either tab were left unsaved. Screens that open above them belong to the settings, too. */
export function useUnsavedWarning() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        const { current, deviceContent } = store.getState().remote;
        const { settings, tempSettings } = current;
        const unsaved = [
          hasContentEdits() && translate('alerts').notSaveSettings,
          hasEdits(settings as PlayerDeviceSettings, tempSettings as PlayerDeviceSettings) &&
            'You have not saved display settings',
        ].filter((text) => text !== false);
        if (unsaved.length) systemAlert(unsaved[0], unsaved[1]);
        // The next visit begins with what the service holds.
        store.dispatch(setTempDeviceContent(deviceContent));
        store.dispatch(setTempSettings(settings));
      }),
    [navigation],
  );
}
