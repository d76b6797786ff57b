import type { DisplayGroup } from '@/models/display';
import { findGroupOf } from '@/models/display-groups';
import { useAppSelector } from '@/store/hooks';

/** The group that the steered display belongs to now: it decides much of what its members do. */
export const useGroupOfSteered = (): DisplayGroup | undefined =>
  useAppSelector(({ remote: { devices, current } }) =>
    typeof current.id === 'number' ? findGroupOf(devices, current.id) : undefined,
  );
