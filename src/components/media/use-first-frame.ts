import { useState } from 'react';

/**
 * Whether a film shows its picture yet: until then, and if it fails, its cover stands in for it. `film` is the key of
 * the film that is mounted, if any; each load needs a new one. A large picture follows the same rule.
 */
export function useFirstFrame(film: string | undefined): [isThere: boolean, onFirstFrame: () => void] {
  const [shown, setShown] = useState<string>();
  // The same film can return later, and has to load again then.
  if (shown !== undefined && shown !== film) setShown(undefined);
  return [shown !== undefined && shown === film, () => setShown(film)];
}
