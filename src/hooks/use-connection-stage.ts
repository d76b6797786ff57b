import { useSyncExternalStore } from 'react';

import { getConnectionStage } from '@/models/display-contact';

const MOMENT = 5000;

function everyMoment(judge: () => void) {
  const timer = setInterval(judge, MOMENT);
  return () => clearInterval(timer);
}

/** How sure it is that an older player listens. Silence alone changes that, so the clock is followed. */
export const useConnectionStage = (lastContact: Date | undefined) =>
  useSyncExternalStore(everyMoment, () => getConnectionStage(lastContact));
