import { useEffect, useState } from 'react';

import { leaveDeleted } from '@/actions/display-events/list-events';
import { loadDisplays } from '@/actions/load-displays';
import { readDisplaySettings } from '@/actions/read-display-settings';
import { readForCurrent } from '@/actions/read-for-current';
import { getGroupContent } from '@/api/displays';
import { showShortToast } from '@/platform/short-toast';
import { useAppSelector } from '@/store/hooks';
import { setDeviceContent, setSettings, setTempSettings } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

async function readSettings(): Promise<boolean> {
  const settings = await readForCurrent(
    () => readDisplaySettings(store.getState().remote.current),
    ({ remote }) => remote.current.settings,
  );
  if (!settings) return false;
  store.dispatch(setSettings(settings));
  store.dispatch(setTempSettings(settings));
  return true;
}

async function readContent(): Promise<boolean> {
  const content = await readForCurrent(getGroupContent, ({ remote }) => remote.deviceContent);
  if (!content) return false;
  store.dispatch(setDeviceContent(content));
  return true;
}

async function readGroup(...more: Promise<unknown>[]) {
  const { id } = store.getState().remote.current;
  const answers = await Promise.all([readSettings(), readContent(), ...more]);
  // Once something else is steered, nothing is missed any more.
  const isSteered = store.getState().remote.current.id === id;
  if (isSteered && !answers.every(Boolean)) showShortToast(translate('alerts').oopsSomethingWrong);
}

/** Keeps what the remote of a group shows: its settings and its content; on a pull also who belongs to it. */
export function useSteeredGroup() {
  const id = useAppSelector(({ remote }) => remote.current.id);
  const [readId, setReadId] = useState<typeof id>();

  useEffect(() => {
    if (id !== undefined) void readGroup().then(() => setReadId(id));
  }, [id]);

  return {
    isLoaded: id !== undefined && readId === id,
    refresh: () => {
      setReadId(undefined);
      // The news that it was deleted can get lost.
      void readGroup(loadDisplays(leaveDeleted)).then(() => setReadId(id));
    },
  };
}
