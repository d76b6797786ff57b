import type { DisplayGroup } from '@/models/display';
import { findGroupOf } from '@/models/display-groups';
import { useAppSelector } from '@/store/hooks';

/** The group that the steered display belongs to now; much of a display's behaviour depends on it. */
export const useGroupOfSteered = (): DisplayGroup | undefined =>
  useAppSelector(({ remote: { devices, current } }) =>
    typeof current.id === 'number' ? findGroupOf(devices, current.id) : undefined,
  );
