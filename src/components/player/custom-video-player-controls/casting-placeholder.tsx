/*
 * Lays the work's blurred thumbnail on black, under a faint white veil. It takes no touches
 * itself, so taps still reach the pressable surface that it is placed in.
 */
import { StyleSheet, View } from 'react-native';

import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import type { Artwork } from '@/models/artwork';
import { useAppSelector } from '@/store/hooks';
import { BASE_COLORS } from '@/theme/colors';
import { getArtworkImage } from '@/view-models/artwork-media';

/** Covers the player while the work plays on a TV. */
export function CastingPlaceholder({ artwork }: { artwork: Artwork }) {
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  // The veil comes after the picture and so lies on top of it, lightening the black areas that
  // `contain` leaves as well.
  return (
    <View style={styles.cover}>
      <RotatableImage
        source={getArtworkImage(artwork.thumbnail_path)}
        recyclingKey={String(artwork.id)}
        contentFit="contain"
        blurRadius={4}
        fullscreen={isFullscreen}
        displayGuidelines={artwork.display_guidelines}
        disableRotation={Boolean(artwork.cover_file)}
        containerStyle={StyleSheet.absoluteFill}
        style={styles.picture}
      />
      <View style={styles.veil} />
    </View>
  );
}

/**
 * With pointerEvents 'none' on the cover, its children can't take touches either, so the picture
 * and the veil need no setting of their own.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: BASE_COLORS.blackBackground, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.1)' },
});
