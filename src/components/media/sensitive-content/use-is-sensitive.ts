import type { AgeRating } from '@/models/artwork';
import { useAppSelector } from '@/store/hooks';
import { isSensitive } from '@/view-models/is-sensitive';

/** Whether a work is covered for this person; false until they have a level. */
export const useIsSensitive = (rating?: AgeRating) =>
  useAppSelector(({ userData: { restricted } }) =>
    Boolean(restricted && rating && isSensitive(restricted, rating)),
  );
