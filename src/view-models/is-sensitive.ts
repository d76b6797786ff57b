import type { AgeRating } from '@/models/artwork';
import { userAgeRestrictedTypes } from '@/models/artwork-codes';
import type { UserData } from '@/store/user-data';

const START_LEVEL = 'T';

const orderOf = (id?: string) => userAgeRestrictedTypes.find((type) => type.id === id)?.order;

/** Whether a work's rating exceeds the person's filter, which is `START_LEVEL` where it is none of ours. */
export const isSensitive = (userLevel: UserData['restricted'], rating?: AgeRating | '') =>
  (orderOf(userLevel) ?? orderOf(START_LEVEL)!) < (orderOf(rating) ?? 0);
