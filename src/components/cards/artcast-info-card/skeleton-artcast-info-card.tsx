import { Shimmer } from '@/components/basics/shimmer';
import { hs } from '@/theme/metrics';

export const INFO_CARD_RADIUS = 16;

/** Placeholder for an `ArtcastInfoCard`. */
export function SkeletonArtcastInfoCard({ cardWidth }: { cardWidth: number }) {
  return (
    <Shimmer
      style={{ width: cardWidth, aspectRatio: 0.71, marginRight: hs(20), borderRadius: INFO_CARD_RADIUS }}
    />
  );
}
