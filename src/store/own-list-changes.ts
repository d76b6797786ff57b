import type { Store } from 'redux';

import type { AppAction } from './build-slice';
import type { MyAreaState, OwnLists } from './my-area';
import type { RootState } from './root-reducer';

/** The lists that decide what shows as saved, added or followed. */
export type DecidingLists = OwnLists & Pick<MyAreaState, 'subscribedThemes'>;

const KEYS = [
  'wishlist',
  'subscribedArtcasts',
  'subscribedCatalogs',
  'subscribedMembers',
  'subscribedThemes',
] as const satisfies (keyof DecidingLists)[];

let clock = 0;
export const readListClock = () => clock;

/** When each record last entered or left a list. Comparing two states of the list would miss what was undone. */
const changes = new Map<string, number>();

export const hasMovedSince = (then: number, key: keyof DecidingLists, id: number) =>
  (changes.get(`${key} ${id}`) ?? 0) > then;

export function followOwnLists(store: Store<RootState, AppAction>) {
  let last = store.getState().myArea;
  store.subscribe(() => {
    const before = last;
    last = store.getState().myArea;
    for (const key of KEYS) {
      if (last[key] === before[key]) continue;
      clock += 1;
      const [idsBefore, idsNow] = [before, last].map((lists) => new Set(lists[key].map(({ id }) => id)));
      idsBefore.forEach((id) => idsNow.has(id) || changes.set(`${key} ${id}`, clock));
      idsNow.forEach((id) => idsBefore.has(id) || changes.set(`${key} ${id}`, clock));
    }
  });
}
