import type { SharedValue } from 'react-native-reanimated';

import { latePart } from '@/components/basics/late-part';
import { useAppSelector } from '@/store/hooks';

export interface MagnetVideoPlayerProps {
  /** How far the sheet is open, from 0 to 1. The sheet moves it, the tab bar follows. */
  animationNode: SharedValue<number>;
  /** Out of sight, with all that it holds. */
  hide: boolean;
  /** There is no tab bar below the sheet. */
  artTourMode: boolean;
}

const PlayerSheet = latePart(async () => (await import('./player-sheet')).PlayerSheet);

/** The phone's own player, a sheet above the tab bar. Its code comes with the first work to play. */
export function MagnetVideoPlayer(props: MagnetVideoPlayerProps) {
  const hasWork = useAppSelector(({ videoPlayer }) => Boolean(videoPlayer.currentArtwork));
  return hasWork ? <PlayerSheet {...props} /> : null;
}
