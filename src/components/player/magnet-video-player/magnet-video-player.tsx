import { latePart } from '@/components/basics/late-part';
import { useAppSelector } from '@/store/hooks';

import type { MagnetVideoPlayerProps } from './props';

const PlayerSheet = latePart(async () => (await import('./player-sheet')).PlayerSheet);

/** The phone's own player, a sheet above the tab bar. Its code is loaded with the first work to play. */
export function MagnetVideoPlayer(props: MagnetVideoPlayerProps) {
  const hasWork = useAppSelector(({ videoPlayer }) => Boolean(videoPlayer.currentArtwork));
  return hasWork ? <PlayerSheet {...props} /> : null;
}
