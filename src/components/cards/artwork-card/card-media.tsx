import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { FilmPreview } from '@/components/media/film-preview';
import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import type { Artwork } from '@/models/artwork';
import { formatArtwork, getArtworkDuration } from '@/view-models/artwork';
import { getPreviewFile } from '@/view-models/artwork-media';

import { DurationFrame } from './duration-frame';

/** Skips titles and black openings. */
const startOf = (duration: number) => 0.2 * duration;

interface CardMediaProps {
  artwork: Artwork;
  /** Plays a film instead of showing its picture. */
  isPlaying: boolean;
}

/** The picture of a work in a vertical list, or its film while `isPlaying`. */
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
  // Left of the save button: the labels may reach into the other bottom corner. Dark behind the text, since upright
  // works leave the card's bright background free there.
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
