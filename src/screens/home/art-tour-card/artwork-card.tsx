import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { FilmPreview } from '@/components/media/film-preview';
import type { Artwork } from '@/models/artwork';
import { getPreviewFile, isImageFile } from '@/view-models/artwork-media';
import { normilizeLink } from '@/view-models/media-links';

/** A film has begun once it plays past this, or past this much of what `FilmPreview` skips to. In seconds. */
const BEGINNING = 1;
const SKIPPED_TO = 10;

interface ArtworkCardProps {
  data: Artwork;
  /** It is the work that people see now. */
  isViewable: boolean;
  isTimeRunning: boolean;
  /** The next work follows a while after this; it does nothing while the time runs already. */
  startTime: () => void;
}

/** One work of a story. A picture's time starts when it appears, a film's when it plays. */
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
