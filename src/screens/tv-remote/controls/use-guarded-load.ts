import { useEffect, useEffectEvent, useState } from 'react';

import { useOneRun } from '@/hooks/use-one-run';
import { useAppSelector } from '@/store/hooks';

/** Loads on mount and whenever the TV reports another work, one load at a time. */
export function useGuardedLoad(load: () => Promise<unknown>) {
  const place = useAppSelector(({ remote: { status } }) => {
    const { currentArtwork, currentChannel, originalArtworkChannelID } = status.current_status ?? {};
    return [currentArtwork, currentChannel, originalArtworkChannelID].join();
  });
  // Known at once when the place changes, which the start of the load isn't.
  const [loadedPlace, setLoadedPlace] = useState<string>();
  const { isRunning, run } = useOneRun();

  // Does nothing during a load, which reads the latest state anyway.
  const loadOnce = async () => {
    setLoadedPlace(place);
    await run(load);
  };

  const onPlace = useEffectEvent(() => void loadOnce());
  useEffect(() => queueMicrotask(onPlace), [place]);
  return { isLoading: isRunning || loadedPlace !== place, load: loadOnce };
}
