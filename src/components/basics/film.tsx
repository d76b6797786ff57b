import { useRetries } from '@/hooks/retries';
import { Video, type VideoProps } from '@/platform/video';

/** Used for every film that doesn't retry by itself. A failed load is retried by mounting a new player. */
export function Film(film: VideoProps) {
  // A film from a second host keeps its player when the first one is retried.
  return <RetriedFilm key={film.uri} {...film} />;
}

function RetriedFilm({ onError, ...film }: VideoProps) {
  const [attempt, fail] = useRetries();
  return (
    <Video
      key={attempt}
      onError={() => {
        fail();
        onError?.();
      }}
      {...film}
    />
  );
}
