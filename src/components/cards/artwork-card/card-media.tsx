import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { FilmPreview } from '@/components/media/film-preview';
import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import type { Artwork } from '@/models/artwork';
import { formatArtwork, getArtworkDuration } from '@/view-models/artwork';
import { getPreviewFile } from '@/view-models/artwork-media';

import { DurationFrame } from './duration-frame';

/** Titles and black openings lie behind a film by then. */
const startOf = (duration: number) => 0.2 * duration;

interface CardMediaProps {
  artwork: Artwork;
  /** Films run in place of their picture. */
  isPlaying: boolean;
}

/** The picture of a work in a vertical list, which comes alive when the list says so. */
export function CardMedia({ artwork, isPlaying }: CardMediaProps) {
  const isFocused = useIsFocused();
  const { image, isRotated, isPortrait, hasCover, isVideoPreview } = formatArtwork(artwork);
  const fit = isRotated || isPortrait ? 'contain' : 'cover';

  const still = (
    <>
      <RotatableImage
        source={image}
        recyclingKey={String(artwork.id)}
        contentFit={fit}
        displayGuidelines={artwork.display_guidelines}
        disableRotation={hasCover}
        style={styles.picture}
      />
      <DurationFrame duration={getArtworkDuration(artwork)} style={styles.duration} />
    </>
  );
  if (!isVideoPreview) return still;
  return (
    <FilmPreview
      uri={getPreviewFile(artwork, true)}
      displayGuidelines={artwork.display_guidelines}
      fit={fit}
      startOf={startOf}
      isInView={isPlaying && isFocused}
    >
      {still}
    </FilmPreview>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  // Beside the button that saves the work; labels can reach down to the other corner. Upright works leave the card's own
  // bright ground free there.
  duration: {
    position: 'absolute',
    right: 64,
    bottom: 10,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
