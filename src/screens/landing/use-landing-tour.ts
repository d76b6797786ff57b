import { useEffect, useState } from 'react';

import { getLandingTourURL, readPublishedFile } from '@/api/configuration-files';
import { type LandingTour, usablePages } from '@/models/landing-tour';
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';

const LAST_TOUR = 'LANDSCAPE_SLIDES_CONFIG';

/** The last tour that arrived shows at once, and gives way to today's. Nothing before the first one. */
export function useLandingTour(): LandingTour | undefined {
  const [tour, setTour] = useState<LandingTour>();

  useEffect(() => {
    let isOpen = true;
    /** A file without pages takes the place of no other. Whether it has some. */
    const show = (file: LandingTour | null) => {
      const data = usablePages(file);
      if (isOpen && file) setTour((shown) => (data.length || !shown ? { ...file, data } : shown));
      return data.length > 0;
    };
    const load = async () => {
      show(await getFromAsyncStorage<LandingTour>(LAST_TOUR));
      const fresh = await readPublishedFile<LandingTour>(getLandingTourURL());
      if (show(fresh)) await saveToAsyncStorage(LAST_TOUR, fresh);
    };
    load().catch(() => undefined);
    return () => {
      isOpen = false;
    };
  }, []);

  return tour;
}
