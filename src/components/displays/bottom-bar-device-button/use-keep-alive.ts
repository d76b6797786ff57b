import { useEffect } from 'react';

import { registerAsRemote } from '@/actions/register-as-remote';

/** Keeps this phone the remote of an older player, which forgets those that it hears nothing of. */
export function useKeepAlive(displayId: number | undefined) {
  useEffect(() => {
    if (displayId === undefined) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const register = async () => {
      const seconds = await registerAsRemote(displayId);
      // Without a period there is nothing to repeat.
      if (!isOver && seconds) timer = setTimeout(() => void register(), seconds * 1000);
    };
    void register();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [displayId]);
}
