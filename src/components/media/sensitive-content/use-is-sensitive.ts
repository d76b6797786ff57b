import type { AgeRating } from '@/models/artwork';
import { useAppSelector } from '@/store/hooks';
import { isSensitive } from '@/view-models/is-sensitive';

/** Whether a work is covered for this person. */
export const useIsSensitive = (rating?: AgeRating) =>
  useAppSelector(({ userData }) => isSensitive(userData.restricted, rating));
