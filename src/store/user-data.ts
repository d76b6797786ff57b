import type { User } from '@/models/member';
import { isWhole } from '@/platform/sent-json';

import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

/** The signed-in person's record as the service sends it; signed out, only the age rating. */
export type UserData = Partial<User>;

const initialState: UserData = { restricted: 'T' };

/** A field that came without its value, or a part of it, must not replace what is known: the next save sends it back. */
const withoutGaps = (fields: UserData): UserData =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null && isWhole(value)));

export const setUserData = createAction<UserData>('SET_USER_DATA');
export const setUserRestricted = createAction<UserData['restricted']>('SET_USER_RESTRICTED');

export const userDataReducer = createReducer(initialState, (on) => {
  on(setUserData, (state, fields) => ({ ...state, ...withoutGaps(fields) }));
  on(setUserRestricted, (state, restricted) => ({ ...state, restricted }));
  on(reset, () => initialState);
});
