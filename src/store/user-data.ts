import type { User } from '@/models/member';

import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

/** The signed-in person's record as the service sends it; signed out, only the age rating. */
export type UserData = Partial<User>;

const initialState: UserData = { restricted: 'T' };

/** A field that comes without a value says nothing about the one that is known, which the next save sends back. */
const withoutNulls = (fields: UserData): UserData =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null));

export const setUserData = createAction<UserData>('SET_USER_DATA');
export const setUserRestricted = createAction<UserData['restricted']>('SET_USER_RESTRICTED');

export const userDataReducer = createReducer(initialState, (on) => {
  on(setUserData, (state, fields) => ({ ...state, ...withoutNulls(fields) }));
  on(setUserRestricted, (state, restricted) => ({ ...state, restricted }));
  on(reset, () => initialState);
});
