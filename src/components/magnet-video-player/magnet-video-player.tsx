import { type ComponentType, useEffect, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { useAppSelector } from '@/store/hooks';

export interface MagnetVideoPlayerProps {
  /** How far the sheet is open, from 0 to 1. The sheet moves it, the tab bar follows. */
  animationNode: SharedValue<number>;
  /** Out of sight, with all that it holds. */
  hide: boolean;
  /** There is no tab bar below the sheet. */
  artTourMode: boolean;
}

const RETRY_MS = 3000;

let Sheet: ComponentType<MagnetVideoPlayerProps> | undefined;
const loadSheet = async () => (Sheet ??= (await import('./player-sheet')).PlayerSheet);

/** The phone's own player, a sheet above the tab bar. Its code comes with the first work to play. */
export function MagnetVideoPlayer(props: MagnetVideoPlayerProps) {
  const hasWork = useAppSelector(({ videoPlayer }) => Boolean(videoPlayer.currentArtwork));
  const [LoadedSheet, setLoadedSheet] = useState(() => Sheet);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!hasWork || LoadedSheet) return;
    let retry: ReturnType<typeof setTimeout>;
    loadSheet().then(
      (component) => setLoadedSheet(() => component),
      () => {
        retry = setTimeout(() => setAttempt(attempt + 1), RETRY_MS);
      },
    );
    return () => clearTimeout(retry);
  }, [hasWork, LoadedSheet, attempt]);

  return hasWork && LoadedSheet ? <LoadedSheet {...props} /> : null;
}
