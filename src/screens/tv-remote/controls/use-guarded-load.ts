import { useEffect, useEffectEvent, useState } from 'react';

import { useOneRun } from '@/hooks/use-one-run';
import { useAppSelector } from '@/store/hooks';

/** Loads on mount and whenever the TV reports another work, one load at a time. */
export function useGuardedLoad(load: () => Promise<unknown>) {
  const place = useAppSelector(({ remote: { status } }) => {
    const { currentArtwork, currentChannel, originalArtworkChannelID } = status.current_status ?? {};
    return [currentArtwork, currentChannel, originalArtworkChannelID].join();
  });
  /** Of the last load. `isRunning` comes only after the render with a new place. */
  const [startedPlace, setStartedPlace] = useState<string>();
  const { isRunning, run } = useOneRun();

  // Does nothing during a load, which reads the latest state anyway.
  const loadOnce = async () => {
    setStartedPlace(place);
    await run(load);
  };

  const onPlace = useEffectEvent(() => void loadOnce());
  useEffect(() => queueMicrotask(onPlace), [place]);
  return { isLoading: isRunning || startedPlace !== place, load: loadOnce };
}
