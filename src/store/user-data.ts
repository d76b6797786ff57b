import type { User } from '@/models/member';

import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

/** The signed-in person's record as the service sends it; signed out, only the age rating. */
export type UserData = Partial<User>;

const initialState: UserData = { restricted: 'T' };

export const setUserData = createAction<UserData>('SET_USER_DATA');
export const setUserRestricted = createAction<UserData['restricted']>('SET_USER_RESTRICTED');

export const userDataReducer = createReducer(initialState, (on) => {
  on(setUserData, (state, fields) => ({ ...state, ...fields }));
  on(setUserRestricted, (state, restricted) => ({ ...state, restricted }));
  on(reset, () => initialState);
});
