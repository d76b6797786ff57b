import { getConnectionStage } from '@/models/display-contact';

import { useOverTime } from './use-over-time';

/** How sure it is that an older player listens: silence alone changes that. */
export const useConnectionStage = (lastContact: Date | undefined) =>
  useOverTime(() => getConnectionStage(lastContact));
