import { use, useState } from 'react';

import { useRetries } from '@/hooks/retries';
import { Video, type VideoProps } from '@/platform/video';

import { IsLeftBehind } from './left-behind';

export interface FilmProps extends VideoProps {
  /** How often a failed load is repeated by itself before `onError` is called. */
  retries?: number;
  /** A load has failed and is about to be repeated. */
  onRetry?: () => void;
}

const PAUSE_MS = 1000;

/** Used for every film that doesn't retry by itself. A failed load is retried by mounting a new player. */
export function Film(film: FilmProps) {
  if (use(IsLeftBehind)) return null;
  // A film from a second host keeps its player when the first one is retried.
  return <RetriedFilm key={film.uri} {...film} />;
}

function RetriedFilm({ retries = 0, onRetry, onError, ...film }: FilmProps) {
  const [attempt, fail] = useRetries();
  const [retried, setRetried] = useState(0);
  return (
    <Video
      key={`${attempt}-${retried}`}
      onError={() => {
        if (retried < retries) {
          setTimeout(() => setRetried(retried + 1), PAUSE_MS);
          onRetry?.();
          return;
        }
        fail();
        onError?.();
      }}
      {...film}
    />
  );
}
