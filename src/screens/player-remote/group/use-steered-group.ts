import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { readDisplayContent, showContent } from '@/actions/displays/display-content';
import { leaveDeleted } from '@/actions/displays/display-events/list-events';
import { loadDisplays } from '@/actions/displays/load-displays';
import { loadPlayerSettings } from '@/actions/displays/load-player-settings';
import { getGroupContent } from '@/api/displays';
import { useReconnected } from '@/hooks/use-reconnected';
import { showShortToast } from '@/platform/short-toast';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

async function readContent(areSettingsOpen: () => boolean): Promise<boolean> {
  const content = await readDisplayContent(getGroupContent);
  // The settings have already loaded more than this.
  const isKnown = areSettingsOpen() && store.getState().remote.tempDeviceContent !== null;
  if (content && !isKnown) showContent(content);
  return content !== undefined || isKnown;
}

async function readGroup(areSettingsOpen: () => boolean, ...more: Promise<unknown>[]) {
  const { id } = store.getState().remote.current;
  const answers = await Promise.all([
    loadPlayerSettings(areSettingsOpen),
    readContent(areSettingsOpen),
    ...more,
  ]);
  // If something else is steered by now, a failure no longer matters.
  const isSteered = store.getState().remote.current.id === id;
  if (isSteered && !answers.every(Boolean)) showShortToast(translate('alerts').oopsSomethingWrong);
}

/** Loads the settings and content of the steered group; a pull to refresh also reloads its members. */
export function useSteeredGroup() {
  const id = useAppSelector(({ remote }) => remote.current.id);
  const [readId, setReadId] = useState<typeof id>();
  const navigation = useNavigation();
  const isCovered = () => !navigation.isFocused();

  const start = useEffectEvent(() => void readGroup(isCovered).then(() => setReadId(id)));
  useEffect(() => {
    if (id !== undefined) start();
  }, [id]);

  useReconnected(() => void readGroup(isCovered));

  return {
    isLoaded: id !== undefined && readId === id,
    refresh: () => {
      setReadId(undefined);
      // The message that the group was deleted can get lost.
      void readGroup(isCovered, loadDisplays(leaveDeleted)).then(() => setReadId(id));
    },
  };
}
