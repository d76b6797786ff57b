import { Shimmer } from '@/components/basics/shimmer';

import { CARD_ASPECT_RATIO, CARD_RADIUS, SEPARATOR_WIDTH } from './look';

/** Placeholder of a story card while its artcast loads. */
export function SkeletonArtTourCard({ cardWidth }: { cardWidth: number }) {
  return (
    <Shimmer
      style={{
        width: cardWidth,
        aspectRatio: CARD_ASPECT_RATIO,
        marginRight: SEPARATOR_WIDTH,
        borderRadius: CARD_RADIUS,
      }}
    />
  );
}
