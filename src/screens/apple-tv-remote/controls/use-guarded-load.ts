import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppSelector } from '@/store/hooks';

/** One load at a time: when the remote opens, and whenever the TV reports another work. */
export function useGuardedLoad(load: () => Promise<unknown>) {
  const place = useAppSelector(({ remote: { status } }) => {
    const { currentArtwork, currentChannel, originalArtworkChannelID } = status.current_status ?? {};
    return [currentArtwork, currentChannel, originalArtworkChannelID].join();
  });
  const isRunning = useRef(false);
  const [isLoading, setIsLoading] = useState(true);

  const run = async () => {
    // What the TV reports meanwhile, the running load takes in.
    if (isRunning.current) return;
    isRunning.current = true;
    setIsLoading(true);
    await load();
    isRunning.current = false;
    setIsLoading(false);
  };

  const onPlace = useEffectEvent(() => void run());
  useEffect(() => onPlace(), [place]);
  return { isLoading, load: run };
}
