import type { User } from '@/models/member';
import { isWhole } from '@/platform/sent-json';

import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

/** The signed-in person's record as the service sends it; signed out, only the age rating. */
export type UserData = Partial<User>;

const initialState: UserData = { restricted: 'T' };

type Field = keyof User;
type Fields = Partial<Record<Field, unknown>>;

/** Fields that can change, but never become empty. */
const ESSENTIAL: Field[] = ['id', 'email', 'url', 'first_name'];
/** Optional fields that are never removed either. */
const LASTING: Field[] = ['token', 'display_name', 'title', 'titles', 'visible', 'credits_balance'];

/** The record as the service knows it, without the app's own fields. */
export const withoutOwnFields = ({ isFilterKnown: _, ...user }: UserData) => user;

const isNone = (value: unknown) => value === null || value === '';

/** Whether a received record lacks an essential field. Then its other empty fields can't be trusted either. */
export const isCut = (fields: object, held: UserData) =>
  ESSENTIAL.some((name) => isNone((fields as Fields)[name]) && held[name]);

/** Merges a received record: null removes a field; fields that are missing or incomplete keep their value. */
function update(held: UserData, fields: UserData): UserData {
  const isReliable = !isCut(fields, held);
  const updated: Fields = { ...held };
  for (const [name, value] of Object.entries(fields) as [Field, unknown][]) {
    // Without a filter, nothing could say which works to cover.
    const isNeverEmpty = ESSENTIAL.includes(name) || name === 'restricted';
    const isGap = isNeverEmpty ? isNone(value) : value === null && LASTING.includes(name);
    if (value === undefined || isGap || !isWhole(value)) continue;
    if (value !== null) updated[name] = value;
    else if (isReliable) delete updated[name];
  }
  return updated as UserData;
}

export const setUserData = createAction<UserData>('SET_USER_DATA');
export const setUserRestricted = createAction<NonNullable<UserData['restricted']>>('SET_USER_RESTRICTED');

export const userDataReducer = createReducer(initialState, (on) => {
  on(setUserData, update);
  on(setUserRestricted, (state, restricted) => ({ ...state, restricted, isFilterKnown: false }));
  on(reset, () => initialState);
});
