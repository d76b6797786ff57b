import { HorizontalSquareCard } from '@/components/cards/artwork-card/horizontal-square-card';
import type { Artwork } from '@/models/artwork';

import { ArtworkThumbnail } from '../artwork-thumbnail';

/** From this number on, works show as thumbnails. */
const MANY = 5;

interface SectionArtworkCardProps {
  artwork: Artwork;
  /** All works that the section shows. */
  artworks: Artwork[];
  context?: string;
  /** For analytics. */
  origin?: string;
}

/** A work of a section: large where there are few, small where there are many. */
export function SectionArtworkCard({ artwork, artworks, ...place }: SectionArtworkCardProps) {
  return artworks.length < MANY ? (
    <HorizontalSquareCard {...artwork} {...place} artworks={artworks} />
  ) : (
    <ArtworkThumbnail data={artwork} artworks={artworks} {...place} />
  );
}
