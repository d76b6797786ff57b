import { useEffect, useState } from 'react';

import { getLandingTourURL, readPublishedFile } from '@/api/configuration-files';
import { type LandingTour, usablePages } from '@/models/landing-tour';
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';

const LAST_TOUR = 'LANDSCAPE_SLIDES_CONFIG';

/** The stored tour, replaced by the current one once that has loaded; undefined until either is there. */
export function useLandingTour(): LandingTour | undefined {
  const [tour, setTour] = useState<LandingTour>();

  useEffect(() => {
    let isOpen = true;
    /** Shows the file, unless it has no pages and another one is shown. Returns whether it has pages. */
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
