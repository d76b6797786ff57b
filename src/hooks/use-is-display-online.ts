import { parseToUTCDate } from '@/models/display-contact';
import { detectTVType } from '@/models/display-platforms';
import { useAppSelector } from '@/store/hooks';
import type { CurrentDisplay } from '@/store/remote';

import { useConnectionStage } from './use-connection-stage';

/**
 * Whether a display can be reached: TV apps report it, older players must have been in contact lately. Unknown for
 * groups, which count as online.
 */
export function useIsDisplayOnline({
  id,
  platform,
  is_online,
  last_accessed,
  devices,
}: CurrentDisplay): boolean {
  const reported = useAppSelector(({ remote }) =>
    remote.current.id === id ? remote.status.last_accessed : undefined,
  );
  const stage = useConnectionStage(parseToUTCDate(reported ?? last_accessed));
  if (devices) return true;
  return detectTVType(platform).isNewTVPlatform ? Boolean(is_online) : stage !== 4;
}
