import { useAppSelector } from '@/store/hooks';
import type { Viewer } from '@/view-models/label-chip';

/** The person who looks at a work or a channel; up to date on every screen. */
export function useViewer(isHolder: boolean): Viewer {
  const id = useAppSelector(({ userData }) => userData.id);
  const role_id = useAppSelector(({ userData }) => userData.role_id);
  return { id, role_id, isHolder };
}
