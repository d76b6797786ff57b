import { useEffect } from 'react';

import { registerAsRemote } from '@/actions/displays/register-as-remote';
import type { DisplayDevice } from '@/models/display';
import { useAppSelector } from '@/store/hooks';

/** Keeps this phone registered as the remote of the steered player. The caller registers it first. */
export function useKeepAlive(id: DisplayDevice['id'] | undefined) {
  const seconds = useAppSelector(({ remote }) => remote.keepAliveIntervalInSeconds);
  useEffect(() => {
    if (id === undefined || !seconds) return;
    const timer = setInterval(() => void registerAsRemote(id), seconds * 1000);
    return () => clearInterval(timer);
  }, [id, seconds]);
}
