import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { followStatus } from '@/actions/displays/display-events/status-events';
import { loadDisplays } from '@/actions/displays/load-displays';
import { loadPlayerSettings } from '@/actions/displays/load-player-settings';
import { registerAsRemote } from '@/actions/displays/register-as-remote';
import { updateDevicesStatus } from '@/api/display-commands';
import { useKeepAlive } from '@/hooks/use-keep-alive';
import { useWheneverSeen } from '@/hooks/use-whenever-seen';
import type { DisplayDevice } from '@/models/display';
import { store } from '@/store/store';

import { isPlayerOutdated } from './is-player-outdated';

/** A player that has just started or been paired needs some seconds for its first list. */
const ATTEMPTS = 9;
const PAUSE = 3000;
/** The polling takes much longer than this if the service doesn't answer. */
const PATIENCE = 45_000;

const remote = () => store.getState().remote;

/**
 * Polls the steered player until it reports its list; later reports arrive by push message. Must be mounted anew for
 * another player.
 */
export function usePlayerReports(id: DisplayDevice['id'] | undefined) {
  const navigation = useNavigation();
  const newest = useRef(0);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isSilent, setIsSilent] = useState(false);
  const [isOutdated, setIsOutdated] = useState(false);
  useKeepAlive(id);

  const ask = async () => {
    const run = ++newest.current;
    if (id === undefined) return;
    setIsSilent(false);
    const isOver = () => run !== newest.current || remote().current.id !== id;
    const patience = setTimeout(() => {
      if (isOver()) return;
      setIsRefreshing(false);
      setIsSilent(true);
    }, PATIENCE);
    for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
      void registerAsRemote(id);
      await updateDevicesStatus(id);
      if (isOver()) return;
      const hasReported = await followStatus();
      if (isOver()) return;
      await loadPlayerSettings(() => !navigation.isFocused());
      if (isOver()) return;
      setIsRefreshing(false);
      void isPlayerOutdated().then((isOld) => isOld && !isOver() && setIsOutdated(true));
      if (hasReported) return clearTimeout(patience);
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      if (isOver()) return;
    }
    setIsSilent(true);
  };
  // Reports sent while the screen was hidden are lost.
  useWheneverSeen(() => {
    void loadDisplays(() => {});
    void ask();
  });
  useEffect(
    () => () => {
      newest.current++;
    },
    [],
  );

  const refresh = async () => {
    setIsRefreshing(true);
    await Promise.all([loadDisplays(() => {}), ask()]);
    setIsRefreshing(false);
  };

  return {
    isRefreshing,
    refresh,
    /** Polled until the limit without ever reporting its list. */
    isSilent,
    isOutdated,
  };
}
