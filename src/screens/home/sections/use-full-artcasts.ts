import { useEffect, useEffectEvent, useState } from 'react';

import { getChannelsData } from '@/api/content';
import { useRetries } from '@/hooks/retries';
import type { Channel } from '@/models/channel';
import { holdsAllWorks } from '@/models/channel-artworks';
import { updateDiscoverArtcasts } from '@/store/discover';
import { store } from '@/store/store';

/** Records that are whole, or on their way. Every load of Home brings new ones. */
const known = new WeakSet<Channel>();

/** Home holds the featured artcasts with a few of their works, or with none: this brings the rest. */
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
        // Whoever comes to the section next asks again.
        incomplete.forEach((artcast) => known.delete(artcast));
        note();
      }
      setLoads((held) => held - 1);
    };
    void complete();
  }, [artcasts, attempt]);

  return { isLoading: loads > 0 };
}
