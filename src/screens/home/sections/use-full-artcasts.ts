import { useEffect, useEffectEvent, useState } from 'react';

import { getChannelsData } from '@/api/content';
import { useRetries } from '@/hooks/retries';
import type { Channel } from '@/models/channel';
import { holdsAllWorks } from '@/models/channel-artworks';
import { updateDiscoverArtcasts } from '@/store/discover';
import { store } from '@/store/store';

/** Records that are complete or being loaded. Weak: every load of Home creates new records. */
const known = new WeakSet<Channel>();

/** Home's list has only a few works of each featured artcast, or none: this loads the rest. */
export function useFullArtcasts(artcasts: Channel[]) {
  const [loads, setLoads] = useState(0);
  const [attempt, fail] = useRetries();
  const note = useEffectEvent(fail);

  useEffect(() => {
    const incomplete = artcasts.filter((artcast) => !known.has(artcast) && !holdsAllWorks(artcast));
    if (!incomplete.length) return;
    const complete = async () => {
      setLoads((held) => held + 1);
      incomplete.forEach((artcast) => known.add(artcast));
      const full = await getChannelsData(
        incomplete.map(({ id }) => id),
        1,
      );
      full?.forEach((artcast) => known.add(artcast));
      if (full) store.dispatch(updateDiscoverArtcasts(full));
      else {
        // Allows another attempt.
        incomplete.forEach((artcast) => known.delete(artcast));
        note();
      }
      setLoads((held) => held - 1);
    };
    void complete();
  }, [artcasts, attempt]);

  return { isLoading: loads > 0 };
}
