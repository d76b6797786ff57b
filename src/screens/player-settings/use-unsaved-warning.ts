import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { hasEdits } from '@/models/settings-edits';
import { systemAlert } from '@/platform/system-alert';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { setTempDeviceContent } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { hasContentEdits } from './unsaved-settings';

/** Warns about unsaved edits of either tab on leaving the settings; opening a screen above them doesn't count. */
export function useUnsavedWarning() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        const state = store.getState();
        const { deviceContent } = state.remote;
        const unsaved = [
          hasContentEdits() && translate('alerts').notSaveSettings,
          hasEdits(selectPlayerSettings(state), selectPlayerSettings(state, 'tempSettings')) &&
            'You have not saved display settings',
        ].filter((text) => text !== false);
        if (unsaved.length) systemAlert(unsaved[0], unsaved[1]);
        // The next visit starts with the saved content, but still has the edited settings.
        store.dispatch(setTempDeviceContent(deviceContent));
      }),
    [navigation],
  );
}
