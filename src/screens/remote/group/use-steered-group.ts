import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { readDisplayContent, showContent } from '@/actions/display-content';
import { leaveDeleted } from '@/actions/display-events/list-events';
import { loadDisplays } from '@/actions/load-displays';
import { loadPlayerSettings } from '@/actions/load-player-settings';
import { getGroupContent } from '@/api/displays';
import { useReconnected } from '@/hooks/use-reconnected';
import { showShortToast } from '@/platform/short-toast';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

async function readContent(areSettingsOpen: () => boolean): Promise<boolean> {
  const content = await readDisplayContent(getGroupContent);
  // The settings have read more than this by themselves.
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
  // Once something else is steered, nothing is missed any more.
  const isSteered = store.getState().remote.current.id === id;
  if (isSteered && !answers.every(Boolean)) showShortToast(translate('alerts').oopsSomethingWrong);
}

/** Keeps what the remote of a group shows: its settings and its content; on a pull also who belongs to it. */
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
      // The news that it was deleted can get lost.
      void readGroup(isCovered, loadDisplays(leaveDeleted)).then(() => setReadId(id));
    },
  };
}
