import { Shimmer } from '@/components/basics/shimmer';
import { hs, vs } from '@/theme/metrics';

export const INFO_CARD_RADIUS = 16;

/** Of a card with a description: the sum of its parts, which all have fixed heights. */
export const INFO_CARD_HEIGHT = 2 * hs(20) + vs(376) + Math.max(28, vs(28));

interface SkeletonArtcastInfoCardProps {
  cardWidth: number;
  /** By default it follows from the width. */
  height?: number;
}

/** Placeholder for an `ArtcastInfoCard`. */
export function SkeletonArtcastInfoCard({ cardWidth, height }: SkeletonArtcastInfoCardProps) {
  return (
    <Shimmer
      style={{
        width: cardWidth,
        ...(height ? { height } : { aspectRatio: 0.71 }),
        marginRight: hs(20),
        borderRadius: INFO_CARD_RADIUS,
      }}
    />
  );
}
