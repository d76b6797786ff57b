import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import type { PlayerDeviceSettings } from '@/models/display';
import { systemAlert } from '@/platform/system-alert';
import { store } from '@/store/store';

import { hasEdits } from './unsaved-settings';

/** Says that edits were left unsaved. Screens that open above the tabs belong to the settings, too. */
export function useUnsavedWarning() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        const { settings, tempSettings } = store.getState().remote.current;
        if (hasEdits(settings as PlayerDeviceSettings, tempSettings as PlayerDeviceSettings)) {
          systemAlert('You have not saved display settings');
        }
      }),
    [navigation],
  );
}
