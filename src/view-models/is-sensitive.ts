import type { AgeRating } from '@/models/artwork';
import { userAgeRestrictedTypes } from '@/models/artwork-codes';
import { store } from '@/store/store';
import { setUserRestricted, type UserData } from '@/store/user-data';

const START_LEVEL = 'T';

const orderOf = (id?: string) => userAgeRestrictedTypes.find((type) => type.id === id)?.order;

/** Whether a work's rating exceeds the person's filter. A person without a filter gets `START_LEVEL`. */
export function isSensitive(userLevel: UserData['restricted'], rating?: AgeRating | ''): boolean {
  if (!userLevel) {
    store.dispatch(setUserRestricted(START_LEVEL));
    return false;
  }
  return (orderOf(userLevel) ?? orderOf(START_LEVEL)!) < (orderOf(rating) ?? 0);
}
