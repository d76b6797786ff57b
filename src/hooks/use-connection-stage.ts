import { getConnectionStage } from '@/models/display-contact';

import { useOverTime } from './use-over-time';

/** Whether an older player still listens, judged by the time since its last contact. */
export const useConnectionStage = (lastContact: Date | undefined) =>
  useOverTime(() => getConnectionStage(lastContact));
