import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilmPreview } from '@/components/media/film-preview';
import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import type { Artwork } from '@/models/artwork';
import { formatArtwork } from '@/view-models/artwork';
import { getPreviewFile, isImageFile } from '@/view-models/artwork-media';

import { CARD_ASPECT_RATIO } from './look';

/**
 * In seconds. A film counts as started after `BEGINNING`, except during the second at `SKIPPED_TO`, the point
 * that `FilmPreview` may start from.
 */
const BEGINNING = 1;
const SKIPPED_TO = 10;

interface ArtworkCardProps {
  data: Artwork;
  /** This is the story's current work, and on screen. */
  isViewable: boolean;
  isTimeRunning: boolean;
  /** Starts the timer for the next work; does nothing while it runs. */
  startTime: () => void;
}

/** One work of a story. A picture starts the timer when it appears, a film when it plays. */
export function ArtworkCard({ data, isViewable, isTimeRunning, startTime }: ArtworkCardProps) {
  const { image, displayGuidelines, hasCover, isRotated, file_metadata } = formatArtwork(data);
  const isCovered = useIsSensitive(data.restricted);
  const preview = getPreviewFile(data);
  const isStill = isCovered || !preview || isImageFile(preview);

  const start = useEffectEvent(startTime);
  useEffect(() => {
    if (isStill && isViewable && !isTimeRunning) start();
  }, [isStill, isViewable, isTimeRunning]);

  const follow = (seconds: number) => {
    if (seconds > BEGINNING && Math.floor(seconds) !== SKIPPED_TO) startTime();
  };

  if (isCovered) return <SensitiveContent source={image} contentRestricted={data.restricted} previewOnly />;
  // A turned work is fitted by its longer side, which wouldn't always cover the card.
  const turnedRatio = Number(file_metadata.height) / Number(file_metadata.width);
  const scale = isRotated ? Math.max(1, CARD_ASPECT_RATIO / turnedRatio || 1, turnedRatio || 1) : 1;
  const still = (
    <RotatableImage
      source={image}
      displayGuidelines={displayGuidelines}
      disableRotation={hasCover}
      contentFit="cover"
      style={styles.picture}
      // A cover is upright, and covers the card by itself.
      containerStyle={hasCover && { transform: [{ scale: 1 / scale }] }}
    />
  );
  return (
    <View style={[StyleSheet.absoluteFill, { transform: [{ scale }] }]}>
      {isStill ? (
        still
      ) : (
        <FilmPreview
          uri={preview}
          displayGuidelines={displayGuidelines}
          isInView={isViewable}
          retries={5}
          onProgress={follow}
          onError={startTime}
        >
          {still}
        </FilmPreview>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
