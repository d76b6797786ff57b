import { StyleSheet } from 'react-native';

import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { useFailure } from '@/hooks/retries';
import { formatArtwork } from '@/view-models/artwork';

import { MediaFrame, type MediaProps } from './media-frame';

/** The picture of a work. In full screen it shows the large file, with pinch to zoom. */
export function ImageViewer(props: MediaProps) {
  const { artwork, isFullScreen } = props;
  const { image, previewFile, hasCover, isVideoPreview } = formatArtwork(artwork);
  const [hasFailed, setHasFailed] = useFailure(previewFile);
  // Websites and 3D models are zip files: these works keep their thumbnail in full screen, like films in process.
  const isPicture = previewFile !== '' && !isVideoPreview && !/zip$/i.test(previewFile);
  const isLarge = isFullScreen && isPicture && !hasFailed;

  return (
    <MediaFrame {...props}>
      <RotatableImage
        source={isLarge ? { uri: previewFile } : image}
        contentFit="contain"
        fullscreen={isFullScreen}
        displayGuidelines={artwork.display_guidelines}
        disableRotation={hasCover}
        onError={isLarge ? setHasFailed : undefined}
        style={styles.picture}
      />
    </MediaFrame>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
