import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';

import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import type { TourWork } from '@/models/art-tour-params';
import { isIOS } from '@/theme/metrics';
import { formatArtwork } from '@/view-models/artwork';

/** The work's picture, blurred. */
export function WorkBackground({ work }: { work: TourWork }) {
  const { image, hasCover } = formatArtwork(work);
  return (
    <View style={styles.background}>
      <RotatableImage
        source={image}
        displayGuidelines={work.display_guidelines}
        disableRotation={hasCover}
        contentFit="cover"
        blurRadius={isIOS ? 0 : 30}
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

const styles = StyleSheet.create({
  background: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
});
