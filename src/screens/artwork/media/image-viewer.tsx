import { StyleSheet } from 'react-native';

import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { useFailure } from '@/hooks/retries';
import { formatArtwork } from '@/view-models/artwork';
import { isShownByFile } from '@/view-models/artwork-media';

import { MediaFrame, type MediaProps } from './media-frame';

/** The picture of a work. In full screen it shows the large file, with pinch to zoom. */
export function ImageViewer(props: MediaProps) {
  const { artwork, isFullScreen } = props;
  const { image, previewFile, hasCover, isVideoPreview } = formatArtwork(artwork);
  const [hasFailed, setHasFailed] = useFailure(previewFile);
  // Other works keep their thumbnail in full screen, films in process, too.
  const isLarge = isFullScreen && isShownByFile(previewFile) && !isVideoPreview && !hasFailed;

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
