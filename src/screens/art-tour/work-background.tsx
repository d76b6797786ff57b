/*
 * Fills the area behind a work with its own picture, blurred and darkened. On iOS a dark
 * `BlurView` lies over the sharp picture; elsewhere the image is blurred itself and a black veil
 * darkens it.
 */
import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';

import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import type { TourWork } from '@/models/art-tour-params';
import { isIOS } from '@/theme/metrics';
import { formatArtwork } from '@/view-models/artwork';
import { isAwRotated } from '@/view-models/artwork-rotation';

import { coveringScale } from './layout';

interface WorkBackgroundProps {
  work: TourWork;
  /**
   * The area to cover, which the scale of a turned picture is calculated from.
   */
  place: { width: number; height: number };
}

/** The work's picture, blurred. */
export function WorkBackground({ work, place }: WorkBackgroundProps) {
  // With a cover, rotation is switched off below, so the scale isn't needed either.
  const { image, hasCover } = formatArtwork(work);
  // A picture that is turned by 90 degrees is always fitted into its place.
  const isFitted = !hasCover && isAwRotated(work.display_guidelines);
  // `contentFit` alone doesn't make a turned picture cover the area, so its container is scaled up
  // until it does.
  return (
    <View style={styles.background}>
      <RotatableImage
        source={image}
        displayGuidelines={work.display_guidelines}
        disableRotation={hasCover}
        contentFit="cover"
        blurRadius={isIOS ? 0 : 30}
        containerStyle={isFitted && { transform: [{ scale: coveringScale(work, place) }] }}
        style={styles.picture}
      />
      {isIOS ? (
        <BlurView tint="dark" intensity={90} style={StyleSheet.absoluteFill} />
      ) : (
        <View style={styles.veil} />
      )}
    </View>
  );
}

/**
 * The background takes no touches, and it clips whatever the scaled picture has beyond its edges.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
});
