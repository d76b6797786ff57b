import { useEffect } from 'react';

import { registerRemoteForUser } from '@/api/displays';
import { getItem } from '@/platform/storage';

/** Keeps this phone the remote of an older player, which forgets those that it hears nothing of. */
export function useKeepAlive(displayId: number | undefined) {
  useEffect(() => {
    if (displayId === undefined) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const register = async () => {
      const token = await getItem('pushyToken').catch(() => null);
      const reply = await registerRemoteForUser(token, displayId);
      const seconds = Number(reply?.data?.RemoteKeepAliveIntervalInSeconds);
      // Without a period there is nothing to repeat.
      if (!isOver && seconds > 0) timer = setTimeout(() => void register(), seconds * 1000);
    };
    void register();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [displayId]);
}
