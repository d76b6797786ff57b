import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { FilmPreview } from '@/components/media/film-preview';
import type { Artwork } from '@/models/artwork';
import { getPreviewFile, isImageFile } from '@/view-models/artwork-media';
import { normilizeLink } from '@/view-models/media-links';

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
  const poster = normilizeLink(data.thumbnail_path);
  const preview = getPreviewFile(data);
  const isStill = !preview || isImageFile(preview);

  const start = useEffectEvent(startTime);
  useEffect(() => {
    if (isStill && isViewable && !isTimeRunning) start();
  }, [isStill, isViewable, isTimeRunning]);

  const follow = (seconds: number) => {
    if (seconds > BEGINNING && Math.floor(seconds) !== SKIPPED_TO) startTime();
  };

  return isStill ? (
    <Picture source={poster} contentFit="cover" style={StyleSheet.absoluteFill} />
  ) : (
    <FilmPreview
      uri={preview}
      poster={poster}
      isInView={isViewable}
      onProgress={follow}
      onError={startTime}
    />
  );
}
