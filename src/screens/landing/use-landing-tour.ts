import { useEffect, useState } from 'react';

import { getLandingTourURL, readPublishedFile } from '@/api/configuration-files';
import type { LandingTour } from '@/models/landing-tour';
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';

const LAST_TOUR = 'LANDSCAPE_SLIDES_CONFIG';

const isTour = (file: LandingTour | null): file is LandingTour => Array.isArray(file?.data);

/** The last tour that arrived shows at once, and gives way to today's. Nothing before the first one. */
export function useLandingTour(): LandingTour | undefined {
  const [tour, setTour] = useState<LandingTour>();

  useEffect(() => {
    let isOpen = true;
    const show = (file: LandingTour | null) => {
      if (isOpen && isTour(file)) setTour(file);
    };
    const load = async () => {
      show(await getFromAsyncStorage<LandingTour>(LAST_TOUR));
      const fresh = await readPublishedFile<LandingTour>(getLandingTourURL());
      show(fresh);
      if (isTour(fresh)) await saveToAsyncStorage(LAST_TOUR, fresh);
    };
    load().catch(() => undefined);
    return () => {
      isOpen = false;
    };
  }, []);

  return tour;
}
